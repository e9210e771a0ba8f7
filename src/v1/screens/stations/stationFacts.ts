import type { Fact } from '@/components/cards/FactRows';
import { quantityText } from '@/core/format/formatHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import type { TextKey } from '@/i18n/dictionary';

/** Nothing recorded is 0 or empty. */
const shown = (value: unknown): string => (value && value !== '0' ? String(value) : '');
const figure = (value: unknown): string => shown(value) && quantityText(value);

/** What is recorded of a station. Owners know whose it is. */
export function stationFacts(station: Partial<StationRecordV1>, isOwner: boolean): Fact[] {
  const { componentCapacityUnit: unit, income, currency } = station;
  const fact = (key: TextKey, value: unknown, of?: string | null): Fact => ({
    label: i18nFormat(key) + (of ? ` (${of})` : ''),
    value: shown(value),
  });
  return [
    ...(isOwner ? [] : [fact('ownedMailbox', station.email)]),
    fact('distributorCode', station.distributorCode),
    fact('powerStationName', station.name),
    fact('stationType', station.powerstationTypeName),
    fact('installTime', station.installTime),
    fact('totalCapacity', figure(station.componentCapacityValue), unit),
    fact('componentNum', station.totalNumberOfComponents, i18nFormat('piece')),
    fact('countryOrRegion', station.countryName),
    fact('timeZone', station.timeZoneName),
    fact('detailAddress', station.address),
    fact('incomeSetting', `${figure(income) || '--'} ${shown(currency) || '--'} / kWh`),
  ];
}
