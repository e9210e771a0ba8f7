import type { RefObject } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ModalWindow } from '@/components/kit/ModalWindow';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { themeV1 } from '../brand/themeV1';
import { showLayerV1 } from './questions';
import { TButtonV1 } from './TButtonV1';

interface TourStep {
  part: RefObject<View | null>;
  text: string;
}

interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

const frameOf = (part: View) =>
  new Promise<Frame>((resolve) => {
    part.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }));
  });

/** Leads through a page: lights up its parts one after the other, with a word on each. */
export async function showTour(steps: readonly TourStep[]): Promise<void> {
  for (const { part, text } of steps) {
    if (!part.current) return;
    const frame = await frameOf(part.current);
    const goesOn = await showLayerV1<boolean>((answer, isOpen) => (
      <Spotlight frame={frame} text={text} isLast={text === steps.at(-1)?.text} isOpen={isOpen} answer={answer} />
    ));
    if (!goesOn) return;
  }
}

interface SpotlightProps {
  frame: Frame;
  text: string;
  isLast: boolean;
  isOpen: boolean;
  answer: (goesOn: boolean) => void;
}

function Spotlight({ frame: { x, y, width, height }, text, isLast, isOpen, answer }: SpotlightProps) {
  const { t } = useI18nFormat();
  const screen = useWindowDimensions();
  const isAbove = y + height / 2 > screen.height / 2;
  const shade = `M0 0H${screen.width}V${screen.height}H0ZM${x - 4} ${y - 4}h${width + 8}v${height + 8}h${-width - 8}Z`;
  return (
    <ModalWindow visible={isOpen} onBack={() => answer(false)}>
      <Svg width={screen.width} height={screen.height} style={styles.shade}>
        <Path d={shade} fill={ink.shade} fillRule="evenodd" />
      </Svg>
      <View style={[styles.bubble, isAbove ? { bottom: screen.height - y + 16 } : { top: y + height + 16 }]}>
        <Text style={styles.text}>{text}</Text>
        <View style={styles.buttons}>
          {!isLast && (
            <TButtonV1
              title={t('skip')}
              isBorder
              height={44}
              containerStyle={styles.button}
              onPress={() => answer(false)}
            />
          )}
          <TButtonV1
            title={t(isLast ? 'complete' : 'nextStep')}
            height={44}
            containerStyle={styles.button}
            onPress={() => answer(true)}
          />
        </View>
      </View>
    </ModalWindow>
  );
}

const styles = myStyleSheet.create({
  shade: { position: 'absolute', pointerEvents: 'none' },
  bubble: {
    position: 'absolute',
    left: 16,
    right: 16,
    gap: 16,
    padding: themeV1.contentPadding,
    borderRadius: 8,
    backgroundColor: themeV1.whiteColor,
  },
  text: { fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
