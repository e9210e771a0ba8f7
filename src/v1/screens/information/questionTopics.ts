import type { CustomIconName } from '@/components/icons/CustomIcon';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';

interface Topic {
  key: string;
  title: TextKey;
  icon: CustomIconName;
  /** Stands in the keys of its texts. */
  letter: string;
  /** How many steps the answer to each of its questions has; none for a question that this edition leaves out. */
  steps: number[];
}

/** Where partners hand out the accounts, owners can't register. */
const ownRegistration = has('partnerRegistration') ? 0 : 2;

/** What the frequent questions are about. */
export const questionTopics: Topic[] = [
  {
    key: 'register',
    title: 'forgetPasswordAndRegister',
    icon: 'icon_app_lock_22',
    letter: 'A',
    steps: [2, ownRegistration, 1],
  },
  {
    key: 'stationMonitor',
    title: 'viewStationAndDevice',
    icon: 'icon_app_station-machine_24',
    letter: 'B',
    steps: [2, 1],
  },
  { key: 'siteWizard', title: 'addStationAndDevice', icon: 'icon_app_add-device_18', letter: 'C', steps: [3] },
  { key: 'account', title: 'accountRelatedSettings', icon: 'icon_app_manage_24', letter: 'D', steps: [2, 2, 2] },
  { key: 'income', title: 'PriceSubsidySetup', icon: 'icon_app_tariff_24', letter: 'E', steps: [2, 1] },
];
