import { Button, type ButtonProps } from '@/components/kit/Button';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';

/** The button of the legacy pages. Every press counts: whatever it sends keeps it busy by `loading`. */
export const TButtonV1 = ({ textStyle, ...others }: ButtonProps) => (
  <Button
    preQuickClick={false}
    height={themeV1.baseHeight}
    disabledColor={themeV1.buttonDisabledColor}
    textStyle={[styles.title, textStyle]}
    {...others}
  />
);

const styles = myStyleSheet.create({
  title: { fontSize: themeV1.lFontSize, fontWeight: 'bold' },
});
