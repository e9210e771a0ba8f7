import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { TouchView } from '../kit/TouchView';

interface ScannerButtonProps {
  icon: ReactNode;
  text: string;
  onPress: () => void;
  /** For a button that switches something on and off. */
  isOn?: boolean;
}

/** An icon in a circle over the picture of a camera, with its text below. */
export const ScannerButton = ({ icon, text, onPress, isOn }: ScannerButtonProps) => (
  <TouchView
    role={isOn === undefined ? 'button' : 'switch'}
    aria-checked={isOn}
    aria-label={text}
    onPress={onPress}
    preQuickClick={false}
    contentStyle={styles.button}
    style={styles.content}
  >
    <View style={[styles.circle, isOn && styles.lit]}>{icon}</View>
    <Text style={styles.text}>{text}</Text>
  </TouchView>
);

const styles = myStyleSheet.create({
  button: { width: '33%', outlineColor: ink.paper },
  content: { alignItems: 'center', gap: 8 },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '#FFFFFF33',
  },
  lit: { backgroundColor: '#FFFFFF80' },
  text: { fontSize: 12, lineHeight: 18, color: ink.paper, textAlign: 'center' },
});
