import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { DeviceValues } from '@/device/capabilities/DeviceValues';
import type { RegisterAccess } from '@/device/settings/source';
import { AskedSwitch } from './AskedSwitch';

interface ResumeCardProps {
  to: RegisterAccess;
  device: Fetched<DeviceValues>;
  check?: () => Promise<boolean>;
}

/** Whether the datalogger makes up for interrupted uploads. */
export function ResumeCard({ to, device, check }: ResumeCardProps) {
  const { t } = useI18nFormat();
  return (
    <Card contentStyle={styles.card}>
      <StateView of={device} isCard height={52}>
        {() => (
          <AskedSwitch
            to={to}
            field="breakPoint"
            title={t('device.breakpoint')}
            Icon={<OdmIcon name="icon_app_breakpoint_24" size={20} style={styles.icon} />}
            device={device}
            questions={{ on: 'device.breakpoint.confirm', off: 'device.breakpoint.confirm.off' }}
            check={check}
          />
        )}
      </StateView>
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { paddingVertical: 0 }, icon: { marginRight: 12 } });
