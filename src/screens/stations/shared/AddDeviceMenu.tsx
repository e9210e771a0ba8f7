import { HeaderMenu } from '@/components/header/HeaderMenu';
import { HeaderMenuItem } from '@/components/header/HeaderMenuItem';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { AddDeviceParams } from '@/core/navigation/params/station';
import type { RouteName } from '@/core/navigation/RouteParams';
import { navigate } from '@/core/navigation/rootNavigation';
import type { TextKey } from '@/i18n/dictionary';
import { has } from '@/theme/has';

interface AddDeviceMenuProps {
  stationId: string;
  /** How many devices the station has. */
  deviceNum?: number;
  /** The route to which the pages of the menu return. */
  from: AddDeviceParams['from'];
  visible: boolean;
  onClose: () => void;
}

const entries: { text: TextKey; route: RouteName; isOffered?: boolean }[] = [
  { text: 'captureRods.scanToAdd', route: '/station/device/scanDevice' },
  { text: 'overView.addEquipment', route: '/station/device/scanCaptureRods' },
  {
    text: 'device.thirdPartyDevices',
    route: '/station/device/selectDeviceType',
    isOffered: has('dieselGenerator'),
  },
];

/** The ways to add a device to a station. */
export function AddDeviceMenu({ stationId, deviceNum = 0, from, visible, onClose }: AddDeviceMenuProps) {
  const { t } = useI18nFormat();
  return (
    <HeaderMenu visible={visible} onClose={onClose} side="right">
      {entries
        .filter(({ isOffered = true }) => isOffered)
        .map(({ text, route }, place) => (
          <HeaderMenuItem
            key={route}
            text={t(text)}
            hasLine={place > 0}
            onPress={() => {
              onClose();
              navigate(route, { stationId, deviceNum, from });
            }}
          />
        ))}
    </HeaderMenu>
  );
}
