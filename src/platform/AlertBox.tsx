import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ModalLayer } from './ModalLayer';

export interface AlertRequest<Answer> {
  title?: string;
  text?: string;
  /** From left to right, the suggested one last. The back key and Escape count as the first. */
  buttons: readonly { text: string; answer: Answer }[];
  /** Still to be read when the login expires meanwhile. Its answer must lead nowhere. */
  outlivesSession?: boolean;
}

export interface OpenAlert extends AlertRequest<unknown> {
  answer(value: unknown): void;
}

/** One question with its buttons, over everything. */
export function AlertBox({ title, text, buttons, answer, isOpen }: OpenAlert & { isOpen: boolean }) {
  const isColumn = buttons.length > 2;
  return (
    <ModalLayer visible={isOpen} onBack={() => answer(buttons[0].answer)}>
      <View style={styles.mask}>
        <View style={styles.box} role="alertdialog" aria-label={title ?? text}>
          <View style={styles.body}>
            {!!title && (
              <Text style={styles.title} role="heading">
                {title}
              </Text>
            )}
            {!!text && <Text style={styles.text}>{text}</Text>}
          </View>
          <View style={!isColumn && styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => answer(button.answer)}
                style={({ pressed }) => [
                  styles.button,
                  !isColumn && styles.buttonInRow,
                  !isColumn && index > 0 && styles.buttonBeside,
                  pressed && styles.pressed,
                ]}
              >
                <Text style={[styles.buttonText, index === buttons.length - 1 && styles.suggested]}>{button.text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </ModalLayer>
  );
}

const line = '#E3E6EA';

const styles = StyleSheet.create({
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: '#00000066' },
  box: { width: '100%', maxWidth: 320, borderRadius: 12, backgroundColor: '#FFFFFF', overflow: 'hidden' },
  body: { padding: 24, gap: 8 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#111111', textAlign: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: '#444B55', textAlign: 'center' },
  row: { flexDirection: 'row' },
  button: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 12,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: line,
  },
  buttonInRow: { flex: 1 },
  buttonBeside: { borderLeftWidth: 1 },
  pressed: { backgroundColor: '#F3F5F7' },
  buttonText: { fontSize: 16, color: '#444B55', textAlign: 'center' },
  suggested: { color: '#111111', fontWeight: '600' },
});
