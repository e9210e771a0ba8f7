import { useState } from 'react';
import { UserRole, UserType } from '@/api/apiConstants';
import { DeviceLine } from '@/components/devices/DeviceLine';
import { OdmIcon } from '@/components/icons/OdmIcon';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { MenuCards } from '@/components/kit/MenuCards';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSendGuard } from '@/components/role/useSendGuard';
import { useCommandSheet } from '@/components/settings/useCommandSheet';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { cloudSource } from '@/device/cloudSettings/cloudSource';

const wakeUp = { title: 'battery.wakeUp', icon: 'icon_app_Battery-reawaken_24', value: 2 } as const;
const relays = [
  { title: 'battery.closeChargingRelay', icon: 'icon_app_closing_24', value: 256 },
  { title: 'battery.closeDischargingRelay', icon: 'icon_app_closing_24', value: 512 },
] as const;

type BatteryMaintainAction = typeof wakeUp | (typeof relays)[number];

/** Commands to the battery of a storage inverter. Only those who run the plant may close its relays. */
export default function BatteryMaintain() {
  const { t } = useI18nFormat();
  const { sn } = usePageParams('/screens/paramsController/batteryList');
  const mayCloseRelays = useStore(({ app: { appUserInfo } }) => {
    const { roleType, userType } = appUserInfo;
    return userType === UserType.plant && (roleType === UserRole.admin || roleType === UserRole.superAdmin);
  });
  const { maySend } = useSendGuard();
  const { send, sheet } = useCommandSheet(cloudSource(sn));
  const [chosen, choose] = useState<BatteryMaintainAction>(wakeUp);
  const [isAsking, setAsking] = useState(false);

  const press = (action: BatteryMaintainAction) => {
    if (!maySend()) return;
    choose(action);
    setAsking(true);
  };

  const confirm = () => {
    setAsking(false);
    const field = 'BMSClearFault';
    void send([{ field, value: chosen.value, lines: [{ code: field, title: t(chosen.title) }] }]);
  };

  const cards: (readonly BatteryMaintainAction[])[] = mayCloseRelays ? [[wakeUp], relays] : [[wakeUp]];
  return (
    <RefreshView hasPullRefresh={false}>
      <DeviceLine sn={sn} style={styles.device} />
      <MenuCards
        cards={cards.map((actions) =>
          actions.map((action) => ({
            key: action.title,
            title: t(action.title),
            icon: <OdmIcon name={action.icon} size={20} />,
            open: () => press(action),
          })),
        )}
      />
      <ConfirmModal
        visible={isAsking}
        title={t('remind')}
        content={t(`${chosen.title}Tip`)}
        cancel={() => setAsking(false)}
        confirm={confirm}
      />
      {sheet}
    </RefreshView>
  );
}

const styles = myStyleSheet.create({ device: { paddingTop: 16, paddingHorizontal: 16 } });
