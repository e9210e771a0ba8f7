import { View } from 'react-native';
import { LoadingAnimation } from '@/components/kit/LoadingAnimation';
import { myStyleSheet } from '@/core/style/myStyleSheet';

/** Fills the room of a document that is being drawn. */
export const Loader = () => (
  <View style={styles.view}>
    <LoadingAnimation />
  </View>
);

const styles = myStyleSheet.create({ view: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
