import { CameraView } from 'expo-camera';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { onReturn } from './appState';
import { type CodeType, codeTypes } from './codeReader';
import { openAppSettings } from './links';
import { Note } from './Note';
import { ask, check } from './permissions';
import type { PermissionAnswer } from './permissions.types';
import { loadReaderCore } from './readerCore';

interface CodeCameraProps {
  types?: CodeType[];
  torch?: boolean;
  /** The camera runs only while this is true: pages pass whether they have the focus. */
  active: boolean;
  /** Called again and again while a code is in view; without it the camera only shows its picture. */
  onCode?: (text: string) => void;
  /** Called when the user refuses the camera. */
  onRefused?: () => void;
  texts: { noPermission: string; noCamera: string; openSettings: string };
  style?: StyleProp<ViewStyle>;
  /** Lies over the camera's picture, if there is one. */
  children?: ReactNode;
}

type State = 'asking' | 'ready' | 'noPermission' | 'noCamera';

export function CodeCamera({
  types = codeTypes,
  torch = false,
  active,
  onCode,
  onRefused,
  texts,
  style,
  children,
}: CodeCameraProps) {
  const [state, setState] = useState<State>('asking');
  const report = useRef(onCode);

  // The browser's reader keeps the first function that it was given, and may still call it after the end.
  useEffect(() => {
    report.current = active ? onCode : undefined;
    return () => {
      report.current = undefined;
    };
  });

  const refuse = () => {
    setState('noPermission');
    onRefused?.();
  };

  const settle = useEffectEvent((answer: PermissionAnswer) => {
    if (answer === 'granted') setState('ready');
    else if (answer === 'unavailable') setState('noCamera');
    else refuse();
  });

  useEffect(() => {
    let isGone = false;
    Promise.all([ask('camera'), loadReaderCore()])
      .then(([answer]) => !isGone && settle(answer))
      .catch(() => !isGone && setState('noCamera'));
    return () => {
      isGone = true;
    };
  }, []);

  // The user may come back from the settings with the permission given.
  useEffect(() => {
    if (state !== 'noPermission' || Platform.OS === 'web') return;
    return onReturn(() => {
      void check('camera').then((answer) => answer === 'granted' && setState('ready'));
    });
  }, [state]);

  return (
    <View style={[styles.ground, style]}>
      {state === 'ready' && active && (
        <CameraView
          style={StyleSheet.absoluteFill}
          enableTorch={torch}
          barcodeScannerSettings={{ barcodeTypes: types }}
          onBarcodeScanned={onCode && (({ data }) => report.current?.(data))}
          // A browser asks for its camera only now.
          onMountError={(error) =>
            'name' in error && error.name === 'NotAllowedError' ? refuse() : setState('noCamera')
          }
        />
      )}
      {state === 'ready' && children}
      {state === 'noCamera' && <Note isDark text={texts.noCamera} />}
      {state === 'noPermission' && (
        <Note
          isDark
          text={texts.noPermission}
          action={Platform.OS === 'web' ? undefined : { text: texts.openSettings, onPress: openAppSettings }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: '#1B1F24' },
});
