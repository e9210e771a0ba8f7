import { ScrollView, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuCards } from '@/components/kit/MenuCards';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { signOut } from '@/v1/core/signOut';
import { MarkedText } from '@/v1/kit/MarkedText';
import { askConsent } from '@/v1/kit/questions';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

const deviceInfo = { id: 0, deviceSn: 'A907345762915346' };

const pages = [
  { title: '常见问题', open: () => navigate('/pages/FAQs/index') },
  { title: '示例 ovk', open: () => navigate('/pages/example/ovk') },
  { title: 'CT 检测', open: () => navigate('/pages/controller/meterDetectStep', { deviceInfo }) },
  { title: '已添加的设备', open: () => navigate('/pages/siteWizard/deviceListAdded') },
  { title: '固件升级提醒', open: () => navigate('/pages/siteWizard/firmwareRemind') },
  { title: '设备自检', open: () => navigate('/pages/controller/autoTest', { deviceInfo }) },
];

/** For developers: pages that otherwise take a way to reach. */
export default function JumpList() {
  const { t } = useI18nFormat();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <Text role="heading" style={styles.title}>
        本页列出页面入口，方便快速跳转
      </Text>
      <MenuCards cards={[pages.map((page) => ({ key: page.title, ...page }))]} />
      <MarkedText text={t('agreeTermsText2')} style={styles.text} />
      <TButtonV1 title={t('privacyPolicy')} onPress={() => askConsent()} />
      <TButtonV1 title={t('signOut')} isBorder onPress={signOut} />
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 12, paddingHorizontal: themeV1.contentPadding },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: themeV1.fontPrimary },
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
});
