import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getVornOwnerDevices, getVornTopic, vornActiveCheck } from '@/api/accountApi';
import { BackButton } from '@/components/header/BackButton';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { StateView } from '@/components/state/StateView';
import { settings } from '@/core/config/settings';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { setText } from '@/platform/clipboard';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Landscape } from '@/theme/pictures/Landscape';
import { NoDevicePicture } from '../pictures/EmptyPictures';

/** With which the partner's own app is entered first; without one the page shows the topic alone. */
const { PARTNER_SERVICE_PASSWORD: partnerServicePassword } = settings;

/** Connects an owner's devices to a partner's energy service: the service is told the topic that this page creates. */
export default function PartnerTopicPage() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const check = useFetched('topic', vornActiveCheck);
  const devices = useFetched('devices', getVornOwnerDevices);
  const [created, setCreated] = useState('');
  const [isCreating, run] = useSubmit();
  const topic = created || check.value?.topic;
  const isBusy = check.isAsking || isCreating;

  const reload = async () => {
    await Promise.all([check.reload(), devices.reload()]);
  };

  const create = () => void run(async () => setCreated(await getVornTopic()));

  return (
    <View style={styles.page}>
      <Landscape color={appTheme.buttonColor} hill={appTheme.bgColor} style={styles.picture} />
      <View style={[styles.back, { top: top + 2 }]}>
        <BackButton onPress={() => navigation.goBack()} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.body} contentContainerStyle={styles.content}>
        {topic ? (
          <Card contentStyle={styles.topic}>
            <Text style={styles.label}>{t('clever.topicTit')}</Text>
            <Copyable text={topic} color={appTheme.buttonColor} />
            {partnerServicePassword !== '' && (
              <>
                <Text style={[styles.label, styles.password]}>{t('login.password')}</Text>
                <Copyable text={partnerServicePassword} color={ink.strong} />
              </>
            )}
          </Card>
        ) : (
          <>
            <StateView
              isCard
              of={{ ...devices, hasFailed: devices.hasFailed || check.hasFailed, reload }}
              empty={
                <Card contentStyle={styles.empty}>
                  <NoDevicePicture />
                  <Text style={styles.tip}>{t('clever.tip')}</Text>
                </Card>
              }
            >
              {(known) =>
                known.map(({ deviceName, deviceSN }) => (
                  <Card key={deviceSN} contentStyle={styles.device}>
                    <Row label={t('device.deviceName')}>{deviceName || '--'}</Row>
                    <Row label="SN">{deviceSN || '--'}</Row>
                  </Card>
                ))
              }
            </StateView>
            <Button
              title={t('clever.topic')}
              disabled={isBusy || !check.value?.needActive}
              onPress={create}
              containerStyle={styles.create}
              buttonStyle={styles.pill}
            />
          </>
        )}
      </ScrollView>
    </View>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.rowLabel}>{label}</Text>
    <Text numberOfLines={2} style={styles.rowValue}>
      {children}
    </Text>
  </View>
);

function Copyable({ text, color }: { text: string; color: string }) {
  const { t } = useI18nFormat();
  const copy = async () => {
    if (await setText(text)) {
      showToast({ title: t('base.copySuccess'), type: 'success', duration: 2000 });
    }
  };
  return (
    <View style={styles.copyable}>
      <Text selectable style={[styles.secret, { color }]}>
        {text}
      </Text>
      <CustomIcon
        name="icon_app_copy_20"
        size={20}
        color={appTheme.grayIconColor}
        aria-label={`${t('base.copy')} ${text}`}
        onPress={() => void copy()}
      />
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: 234 },
  back: { position: 'absolute', left: 0, zIndex: 1 },
  body: { flex: 1, width: '100%', maxWidth: 640, alignSelf: 'center', marginTop: 194 },
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 80 },
  topic: { alignItems: 'center', paddingVertical: 24 },
  label: { fontSize: 14, lineHeight: 20, color: ink.strong, textAlign: 'center' },
  password: { marginTop: 36 },
  copyable: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10, marginTop: 12 },
  secret: { flexShrink: 1, fontSize: 18, lineHeight: 32, fontWeight: 'bold' },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 27, paddingHorizontal: 32 },
  tip: { fontSize: 12, lineHeight: 16, color: ink.normal, textAlign: 'center' },
  device: { paddingVertical: 8 },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    borderBottomWidth: 1,
    borderBottomColor: ink.line,
  },
  rowLabel: { fontSize: 14, lineHeight: 42, color: ink.normal },
  rowValue: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 42, color: ink.strong },
  create: { alignSelf: 'center', marginTop: 20 },
  pill: { paddingHorizontal: 32, borderRadius: 30 },
});
