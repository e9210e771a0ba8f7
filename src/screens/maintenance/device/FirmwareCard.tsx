import { OdmIcon } from '@/components/icons/OdmIcon';
import { Card } from '@/components/kit/Card';
import { TouchRow } from '@/components/kit/TouchRow';
import type { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';

interface FirmwareCardProps {
  sn: string;
  deviceName?: string | null;
  /** Unknown while nobody has told. */
  hasNew: boolean | undefined;
  ask: () => Promise<boolean>;
  run: ReturnType<typeof useSubmit>[1];
  notify: (text: TextKey) => void;
}

/** The way to newer firmware, where there is any. */
export function FirmwareCard({ sn, deviceName, hasNew, ask, run, notify }: FirmwareCardProps) {
  const { t } = useI18nFormat();

  const open = async () => {
    let isWaiting = hasNew;
    const isKnown =
      isWaiting ||
      (await run(async () => {
        isWaiting = await ask();
      }));
    if (!isKnown) return;
    if (isWaiting) navigate('/screens/paramsController/firmwareUpdate', { sn, deviceName });
    else notify('directConnection.quickSetting.alreadyTheLatestVersion');
  };

  return (
    <Card contentStyle={styles.card}>
      <TouchRow
        title={t('device.upgrade')}
        Icon={<OdmIcon name="wode-gujianshengji" size={20} style={styles.icon} />}
        number={Number(hasNew ?? false)}
        showNext={hasNew ?? false}
        onPress={() => void open()}
      />
    </Card>
  );
}

const styles = myStyleSheet.create({ card: { paddingVertical: 0 }, icon: { marginRight: 12 } });
