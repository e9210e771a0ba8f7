import type { CustomIconName } from '@/components/icons/CustomIcon';
import type { TextKey } from '@/i18n/dictionary';

interface Topic {
  key: string;
  title: TextKey;
  icon: CustomIconName;
  /** Stands in the keys of its texts. */
  letter: string;
  /** How many steps the answer to each of its questions has. */
  steps: number[];
  /** Explains what builds that only show data offer too. */
  isForAll?: boolean;
}

/** What the frequent questions are about. */
export const questionTopics: Topic[] = [
  { key: 'register', title: 'forgetPasswordAndRegister', icon: 'icon_app_lock_22', letter: 'A', steps: [2, 2, 1] },
  {
    key: 'stationMonitor',
    title: 'viewStationAndDevice',
    icon: 'icon_app_station-machine_24',
    letter: 'B',
    steps: [2, 1],
    isForAll: true,
  },
  { key: 'siteWizard', title: 'addStationAndDevice', icon: 'icon_app_add-device_18', letter: 'C', steps: [3] },
  { key: 'account', title: 'accountRelatedSettings', icon: 'icon_app_manage_24', letter: 'D', steps: [2, 2, 2] },
  { key: 'income', title: 'PriceSubsidySetup', icon: 'icon_app_tariff_24', letter: 'E', steps: [2, 1] },
];
