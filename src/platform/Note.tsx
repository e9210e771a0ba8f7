import { Pressable, StyleSheet, Text, View } from 'react-native';

interface NoteProps {
  text: string;
  action?: { text: string; onPress: () => void };
  /** On a dark ground. */
  isDark?: boolean;
}

/** Fills the place of something that cannot be shown and tells why. */
export function Note({ text, action, isDark = false }: NoteProps) {
  return (
    <View style={[styles.place, isDark && styles.darkPlace]}>
      <Text style={[styles.text, isDark && styles.darkText]}>{text}</Text>
      {action && (
        <Pressable
          role="button"
          onPress={action.onPress}
          style={({ pressed }) => [styles.button, isDark && styles.darkButton, pressed && styles.pressed]}
        >
          <Text style={[styles.buttonText, isDark && styles.darkText]}>{action.text}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: '#F3F5F7',
  },
  darkPlace: { backgroundColor: '#1B1F24' },
  text: { maxWidth: 320, fontSize: 14, lineHeight: 20, color: '#444B55', textAlign: 'center' },
  darkText: { color: '#FFFFFF' },
  button: {
    minHeight: 44,
    paddingHorizontal: 24,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#B4BAC3',
    borderRadius: 22,
  },
  darkButton: { borderColor: '#FFFFFF99' },
  pressed: { opacity: 0.6 },
  buttonText: { fontSize: 14, fontWeight: '600', color: '#111111' },
});
