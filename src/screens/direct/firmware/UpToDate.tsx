import { ScrollView, Text } from 'react-native';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Drawing } from '@/platform/Drawing';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

const picture = [
  { d: 'M60 0a60 60 0 1 0 .1 0Z', fill: appTheme.buttonColor, opacity: 0.08 },
  { d: 'M60 16a44 44 0 1 0 .1 0Z', fill: appTheme.buttonColor },
  { d: 'M42 61l12 12 24-25', stroke: ink.paper, strokeWidth: 6 },
];

export function UpToDate({ currentVersion }: { currentVersion: string }) {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <Drawing width={120} height={120} paths={picture} style={styles.picture} />
        <Text
          style={styles.text}
        >{`${t('directConnection.quickSetting.alreadyTheLatestVersion')}\n${currentVersion}`}</Text>
      </ScrollView>
      <Button
        title={t('base.okTxt')}
        onPress={() => navigate('directConnection/quickSetting/stepByStep')}
        containerStyle={[styles.foot, { paddingBottom }]}
      />
    </>
  );
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  picture: { width: 120, height: 120 },
  text: { fontSize: 16, lineHeight: 24, color: ink.strong, textAlign: 'center' },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
