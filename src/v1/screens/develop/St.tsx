import { useState } from 'react';
import { Switch, Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showAlert } from '@/platform/alert';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

const ask = () =>
  showAlert({
    title: 'please confirm',
    text: '......',
    buttons: [
      { text: 'ok', answer: true },
      { text: 'cancel', answer: false },
    ],
  });

/** For developers: controls of the platform. */
export default function St() {
  const [isOn, setOn] = useState(false);
  return (
    <View style={styles.page}>
      <Text style={styles.text}>sttest</Text>
      <TButtonV1 title="button" buttonStyle={styles.red} onPress={ask} />
      <Switch
        value={isOn}
        onValueChange={setOn}
        trackColor={{ true: 'red', false: 'blue' }}
        thumbColor="yellow"
        aria-label="switch"
      />
    </View>
  );
}

const red = '#d00000';
const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16, alignItems: 'flex-start' },
  text: { padding: 8, fontSize: 14, color: '#ffffff', backgroundColor: red },
  red: { paddingHorizontal: 24, backgroundColor: red },
});
