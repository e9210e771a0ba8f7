import { Card } from '@/components/kit/Card';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Figures, type FiguresProps } from './Figures';

/** A card of figures on a station's page. */
export const FigureCard = (props: FiguresProps) => (
  <Card containerStyle={styles.card}>
    <Figures {...props} />
  </Card>
);

const styles = myStyleSheet.create({ card: { marginTop: 16, marginHorizontal: 16 } });
