import { memo, type ReactNode } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { Button } from './Button';
import { Card } from './Card';
import { LiveText } from './LiveText';
import { EmptyPicture } from './pictures/EmptyPicture';

interface EmptyProps {
  text?: string;
  img?: ImageSourcePropType;
  /** Stands in place of the picture. */
  children?: ReactNode;
  buttonText?: string;
  onPress?: () => void;
  isCard?: boolean;
  /** The text tells a problem. */
  hasFailed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a page or a card shows when there is nothing to show. */
export const Empty = memo(function Empty({
  text,
  img,
  children,
  buttonText,
  onPress,
  isCard = false,
  hasFailed = false,
  style,
}: EmptyProps) {
  const { t } = useI18nFormat();
  const picture = (
    <View style={styles.picture} aria-hidden>
      {img ? <Image source={img} style={styles.picture} /> : <EmptyPicture />}
    </View>
  );
  const content = (
    <>
      {children || picture}
      {hasFailed ? (
        <LiveText role="alert" style={styles.text}>
          {text}
        </LiveText>
      ) : (
        <Text style={styles.text}>{text || t('noData')}</Text>
      )}
      {buttonText && (
        <Button title={buttonText} containerStyle={styles.button} buttonStyle={styles.wide} onPress={onPress} />
      )}
    </>
  );

  if (!isCard) return <View style={[styles.view, style]}>{content}</View>;
  return (
    <Card containerStyle={[styles.view, styles.card, style]} contentStyle={styles.cardContent}>
      {content}
    </Card>
  );
});

const styles = myStyleSheet.create({
  // Fills the page but keeps the height of its content in a scrolling one.
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 16 },
  card: { margin: 16, borderRadius: 8, backgroundColor: ink.paper },
  cardContent: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 150, height: 150 },
  text: {
    marginTop: 16,
    paddingHorizontal: 16,
    fontSize: appTheme.sFontSize,
    color: appTheme.labelColor,
    textAlign: 'center',
  },
  button: { marginTop: 25 },
  // Long titles keep their distance from its edges.
  wide: { minWidth: 190, paddingHorizontal: 16 },
});
