import type { FilterChoiceV1, IdV1 } from './records';

/** What each legacy page gives to the one that opened it for a result. */
export interface AnswersV1 {
  '/pages/settings/languageSetting': { locale: string };
  '/pages/settings/countrySelect': { countryId: IdV1; countryName: string };
  '/pages/settings/timeZoneSetting': { timeZoneId: IdV1; timeZoneName: string };
  '/pages/settings/incomeSetting': { income: string; currencyId: IdV1; currencyName: string };
  /** Without a map there is no point. */
  '/pages/settings/addressSelect': { longitude?: number; latitude?: number; placeText: string };
  'pages/station/components/OrgListSelect': { distributorCode: string; distributorName: string };
  '/pages/siteWizard/stationSelect': { stationId: IdV1; stationName: string };
  '/pages/siteWizard/qrcode': { scanResult: string };
  '/pages/filter/index': { selectIds: FilterChoiceV1; isReset: boolean };
}
