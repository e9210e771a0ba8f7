import { Text } from 'react-native';
import { ValueRows } from '@/components/cards/ValueRows';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { versionLabel } from './versionLabel';

interface VersionCardProps {
  current?: string | null;
  latest?: string | null;
}

/** The firmware that a device runs and the one that waits for it. */
export function VersionCard({ current, latest }: VersionCardProps) {
  const { t } = useI18nFormat();
  return (
    <Card contentStyle={styles.card}>
      <ValueRows
        rows={[
          { label: versionLabel(t('directConnection.quickSetting.currentVersion')), value: current || '--' },
          {
            label: versionLabel(t('directConnection.quickSetting.latestVersion')),
            value: <Text style={styles.latest}>{latest || '--'}</Text>,
          },
        ]}
      />
    </Card>
  );
}

const styles = myStyleSheet.create({
  card: { paddingVertical: 0 },
  latest: {
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: appTheme.buttonColor,
    textAlign: 'right',
  },
});
