import { StyleSheet } from 'react-native';
import Card from '@/components/kit/Card';
import { Figures, type FiguresProps } from './Figures';

/** A card of figures on a station's page. */
export const FigureCard = (props: FiguresProps) => (
  <Card containerStyle={styles.card}>
    <Figures {...props} />
  </Card>
);

const styles = StyleSheet.create({ card: { marginTop: 16, marginHorizontal: 16 } });
