import { UserRole } from '@/api/apiConstants';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { TextKey } from '@/i18n/dictionary';

interface Shortcut {
  title: TextKey;
  icon: CustomIconName;
  route: RouteName;
  params?: object;
}

const { owner, visitor, demo } = UserRole;

const shortcuts: (Shortcut & { notFor?: string[]; onlyFor?: string })[] = [
  { title: 'setting.orgManager', icon: 'app_org', route: 'org/management', notFor: [owner] },
  { title: 'login.localConfig', icon: 'app-device-directConnection', route: 'directConnection/login' },
  {
    title: 'overView.plantManagement',
    icon: 'icon_app_plantsmanage_24',
    route: 'owner/station/manage',
    onlyFor: owner,
  },
  {
    title: 'device.upgrade',
    icon: 'icon_app_firmware_24',
    route: 'firmware',
    params: { screen: '/firmware/firmwareList' },
    notFor: [owner, visitor, demo],
  },
  {
    title: 'export.records',
    icon: 'icon_app_export-records_24',
    route: '/setting/export-record',
    notFor: [owner, visitor],
  },
  { title: 'manage.notice', icon: 'icon_app_settings-messagecenter_24', route: 'message/center', notFor: [demo] },
  { title: 'setting.more', icon: 'app-more', route: '/setting/more', notFor: [demo] },
];

/** What the settings tab offers to a user of this role. */
export const settingShortcuts = (role = ''): Shortcut[] =>
  shortcuts.filter(({ notFor, onlyFor }) => !notFor?.includes(role) && (!onlyFor || onlyFor === role));
