import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { Platform, Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { showAlert } from '@/platform/alert';
import { CodeCamera } from '@/platform/CodeCamera';
import { readCodes } from '@/platform/codeReader';
import { Drawing } from '@/platform/Drawing';
import { createLog } from '@/platform/log';
import { fromLibrary } from '@/platform/pictures';
import { ink } from '@/theme/ink';
import { CustomIcon, type CustomIconName } from '../icons/CustomIcon';
import { ScanFrame, scanWindow } from './ScanFrame';
import { ScannerButton } from './ScannerButton';

interface CodeScannerProps {
  /** Judges a code from the camera or from a chosen picture. true: it is taken, and nothing more is read. */
  onCode: (text: string, isPicture: boolean) => boolean;
  /** Called when the user refuses the camera; without it he is told how to allow it. */
  onRefused?: () => void;
  tips?: readonly string[];
  /** Beside the album and the torch. */
  actions?: readonly { icon: CustomIconName; text: string; onPress: () => void }[];
  /** Stands above the buttons. */
  children?: ReactNode;
}

const log = createLog('scanner');

/** So long a code that was not taken may stay in view without being judged again. */
const restTime = 2000;

const pen = { stroke: ink.paper, strokeWidth: 1.8 };
const torch = [{ ...pen, d: 'M13 2 5 13.5h6L10 22l9-12.5h-6.5L13 2Z' }];
const album = [{ ...pen, d: 'M4 5h16v14H4Zm0 11 5-5 4 4 3-3 4 4M15.5 9h.01' }];

const Sign = ({ paths }: { paths: typeof torch }) => (
  <Drawing width={24} height={24} paths={paths} style={styles.sign} />
);

/** Reads a code with the camera or, but for iPhones, from a picture; fills its page. */
export function CodeScanner({ onCode, onRefused, tips = [], actions = [], children }: CodeScannerProps) {
  const { t } = useI18nFormat();
  const isFocused = useIsFocused();
  const [isLit, light] = useState(false);
  const [isDone, finish] = useState(false);
  const last = useRef({ text: '', until: 0, isTaken: false });

  const judge = (text: string, isPicture = false) => {
    const { current } = last;
    const isResting = !isPicture && text === current.text && performance.now() < current.until;
    // Several codes may be in view, and a picture may still be read while the camera finds one.
    if (current.isTaken || isResting) return;
    const isTaken = onCode(text, isPicture);
    last.current = { text, until: performance.now() + restTime, isTaken };
    if (isTaken) finish(true);
  };

  const readPicture = async () => {
    const picture = await fromLibrary({ crop: true });
    if (!picture) return;
    const [text] = await readCodes(picture.uri).catch((error) => {
      log.warn(`picture not read: ${error.message}`);
      return [];
    });
    if (text) judge(text, true);
    else showToast({ title: t('device.scanFailed'), type: 'error', duration: 2000 });
  };

  const tellRefusal = () =>
    void showAlert({
      title: t('base.tip'),
      text: t('tip.permission.camera'),
      buttons: [{ text: t('base.affirm'), answer: true }],
    });

  const others = actions.map(({ icon, ...action }) => (
    <ScannerButton key={icon} icon={<CustomIcon name={icon} size={24} color={ink.paper} />} {...action} />
  ));
  if (Platform.OS !== 'ios') {
    others.push(
      <ScannerButton key="album" icon={<Sign paths={album} />} text={t('picture.album')} onPress={readPicture} />,
    );
  }

  return (
    <View style={styles.page}>
      <CodeCamera
        active={isFocused && !isDone}
        torch={isLit}
        onCode={judge}
        onRefused={onRefused ?? tellRefusal}
        texts={{
          noPermission: t('tip.permission.camera'),
          noCamera: t('tip.noCamera'),
          openSettings: t('tip.openSettings'),
        }}
      >
        <ScanFrame />
      </CodeCamera>
      <View style={styles.below}>
        <View style={styles.tips}>
          {tips.map((tip) => (
            <Text key={tip} style={styles.tip}>{`· ${tip}`}</Text>
          ))}
        </View>
        <View style={styles.foot}>
          {children}
          <View style={[styles.buttons, !others.length && styles.alone]}>
            {others.slice(0, 1)}
            <ScannerButton
              icon={<Sign paths={torch} />}
              text={t('addDevice.touchToLight')}
              isOn={isLit}
              onPress={() => light(!isLit)}
            />
            {others.slice(1)}
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, backgroundColor: ink.black },
  sign: { width: 24, height: 24 },
  // The half of the page below the window.
  below: {
    position: 'absolute',
    top: '50%',
    bottom: 0,
    left: 0,
    right: 0,
    justifyContent: 'space-between',
    paddingTop: scanWindow / 2 + 8,
    paddingBottom: 16,
    paddingHorizontal: 24,
    pointerEvents: 'box-none',
  },
  tips: { alignItems: 'center', gap: 4 },
  tip: { fontSize: 14, lineHeight: 20, color: ink.paper, textAlign: 'center' },
  foot: { gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  alone: { justifyContent: 'center' },
});
