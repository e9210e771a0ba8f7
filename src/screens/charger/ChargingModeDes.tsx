import { useState } from 'react';
import { Text, useWindowDimensions } from 'react-native';
import { getH5Url } from '@/api/apiConstants';
import { Card } from '@/components/kit/Card';
import { LoadProblem } from '@/components/kit/LoadProblem';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { PressArea } from '@/components/kit/PressArea';
import { RefreshView } from '@/components/kit/RefreshView';
import { TurnedScreen } from '@/components/kit/TurnedScreen';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { WebPicture } from '@/platform/WebPicture';
import { ink } from '@/theme/ink';

const descriptions = {
  Green: { title: 'charging.des.greenTitle', text: 'charging.des.greenDes1Optimize', file: 'app-green-mode' },
  Fast: { title: 'charging.des.fastTitleOptimize', text: 'charging.des.fastDes1Optimize', file: 'app-fast-eco' },
} as const;

/** Of the pictures. */
const SHAPE = 696 / 262;

/** What one of the charging modes does. */
export default function ChargingModeDes() {
  const { mode } = usePageParams('/charging/modedes');
  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={layoutStyles.root} contentStyle={styles.content}>
        {Object.hasOwn(descriptions, mode) && <Description mode={mode} />}
      </Card>
    </RefreshView>
  );
}

function Description({ mode }: { mode: keyof typeof descriptions }) {
  const { t } = useI18nFormat();
  const window = useWindowDimensions();
  const { defaultSite, locale } = useStore(({ app }) => app);
  const [isFull, setFull] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  const { title, text, file } = descriptions[mode];
  const picture = {
    uri: getH5Url(`/charging/${locale}/${file}.svg`, defaultSite ? defaultSite.area : 'EU'),
    label: t(title),
    onProblem: () => setFailed(true),
  };
  const width = Math.min(window.width - 64, 560);

  return (
    <>
      <Text role="heading" style={styles.title}>
        {t(title)}
      </Text>
      <Text style={styles.text}>{t(text)}</Text>
      {hasFailed ? (
        <LoadProblem onRetry={() => setFailed(false)} />
      ) : (
        <PressArea aria-label={t('base.fullScreen')} onPress={() => setFull(true)}>
          <WebPicture {...picture} width={width} height={width / SHAPE} />
        </PressArea>
      )}
      {isFull && (
        <TurnedScreen onClose={() => setFull(false)}>
          {(room) => (
            <PressArea aria-label={t('base.close')} onPress={() => setFull(false)}>
              <WebPicture {...picture} {...room} />
            </PressArea>
          )}
        </TurnedScreen>
      )}
    </>
  );
}

const styles = myStyleSheet.create({
  content: { gap: 12 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  text: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
