import { type ReactNode, useRef } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { exchange } from '@/api/exchange';
import { APP, type ChartHandle } from '@/components/charts/APP';
import { CheckRing } from '@/components/checks/CheckRing';
import connection from '@/components/kit/animations/connectionLost.json';
import gears from '@/components/kit/animations/gears.json';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { StateView } from '@/components/state/StateView';
import { settings } from '@/core/config/settings';
import { useFetched } from '@/core/fetch/useFetched';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Animation } from '@/platform/Animation';
import { themeV1 } from '@/v1/brand/themeV1';
import { exampleChart, zoomedChart } from './exampleChart';

const { EXAMPLE_ANIMATION } = settings;

async function loadAnimation(signal: AbortSignal): Promise<object> {
  const { status, body, message } = await exchange(EXAMPLE_ANIMATION, {
    method: 'GET',
    headers: {},
    timeout: 10_000,
    signal,
  });
  if (status !== 200 || !body?.layers) throw new Error(message);
  return body;
}

/** For developers: thin lines, what scrolls sideways, and animations. */
export default function Example() {
  const { top, bottom } = useSafeAreaInsets();
  const chart = useRef<ChartHandle>(null);
  return (
    <ScrollView
      tabIndex={0}
      contentContainerStyle={[styles.page, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}
    >
      <Text style={[styles.pill, { borderWidth: 1 }]}>1px box</Text>
      <Text style={[styles.pill, { borderWidth: 0.5 }]}>0.5px box</Text>
      <Sample title="图表横向滚动：测试 1">
        <ScrollView horizontal tabIndex={0}>
          <APP option={exampleChart} width={1200} height={300} isTouchable={false} />
        </ScrollView>
      </Sample>
      <Sample title="图表横向滚动：测试 2">
        <View onTouchMove={() => chart.current?.dispatchAction({ type: 'hideTip' })}>
          <APP ref={chart} option={zoomedChart} height={300} />
        </View>
      </Sample>
      <Sample title="Text 横向滚动：">
        <ScrollView horizontal tabIndex={0}>
          <Text style={styles.text}>{'一行很长的文字，用来测试横向滚动。'.repeat(6)}</Text>
        </ScrollView>
      </Sample>
      <View style={styles.outer}>
        <Text style={styles.inner}>123</Text>
      </View>
      <Sample title="由图片组成的动画：">
        <View style={styles.stage}>
          <CheckRing size={243} isTurning />
        </View>
      </Sample>
      <Sample title="不引用外部图片的动画：">
        <View style={styles.stage}>
          <Animation source={gears} style={styles.animation} />
          <Animation source={connection} style={styles.animation} />
        </View>
      </Sample>
      {!!EXAMPLE_ANIMATION && <LoadedAnimation />}
      <View style={[styles.stage, styles.plain]}>
        <LoadingAnimation loadStyle={styles.loader} />
      </View>
    </ScrollView>
  );
}

const Sample = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <Text style={styles.text}>{title}</Text>
    {children}
  </View>
);

function LoadedAnimation() {
  const animation = useFetched(EXAMPLE_ANIMATION, loadAnimation);
  return (
    <View style={[styles.stage, styles.plain]}>
      <StateView of={animation}>{(source) => <Animation source={source} style={styles.animation} />}</StateView>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16 },
  pill: {
    height: 36,
    borderRadius: 18,
    borderColor: themeV1.fontPrimary,
    lineHeight: 34,
    fontSize: 14,
    textAlign: 'center',
    color: themeV1.fontPrimary,
  },
  sample: { gap: 12 },
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
  outer: { padding: 16, backgroundColor: themeV1.fontBtnDisabled },
  inner: { width: 100, height: 130, color: themeV1.fontPrimary, backgroundColor: themeV1.whiteColor },
  stage: {
    height: 300,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeV1.buttonColor,
  },
  plain: { backgroundColor: themeV1.whiteColor },
  animation: { width: 140, height: 140 },
  loader: { width: 100, height: 100 },
});
