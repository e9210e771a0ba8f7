import { TextInput, View } from 'react-native';

/** What the start of the client is measured against: the same tools, nothing in it but a field. */
export const EmptyApp = () => (
  <View>
    <TextInput aria-label="Field" />
  </View>
);
