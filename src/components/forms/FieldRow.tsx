import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { useAccent } from '../kit/accent';
import { LiveText } from '../kit/LiveText';
import { PressArea, type PressAreaProps } from '../kit/PressArea';
import { FieldTitle } from './FieldTitle';
import type { FieldProps } from './formFieldOption';
import { MessagePressable } from './MessagePressable';

type SharedProps =
  | 'title'
  | 'error'
  | 'isRequired'
  | 'showRequired'
  | 'requiredWidth'
  | 'message'
  | 'messageTitle'
  | 'onHelp'
  | 'textAlign'
  | 'layout'
  | 'isLast'
  | 'onLayout';

interface FieldRowProps extends Pick<FieldProps, SharedProps> {
  /** The title makes room for a value beneath it. */
  isOpen?: boolean;
  isFocused?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  showTitle?: boolean;
  /** Makes the whole row pressable. */
  press?: PressAreaProps;
  /** At the right end. */
  end?: ReactNode;
  /** `end` is higher than a line of text. */
  isTall?: boolean;
  /** The value. */
  children?: ReactNode;
}

/** The frame that all fields share: star, title, help, value, what stands at the right end, line and error. */
export function FieldRow({
  title,
  isRequired = false,
  showRequired = true,
  requiredWidth = 7.3,
  message,
  messageTitle,
  onHelp,
  textAlign,
  layout,
  isLast = false,
  onLayout,
  error,
  isOpen = false,
  isFocused = false,
  titleStyle,
  showTitle = true,
  press,
  end,
  isTall = false,
  children,
}: FieldRowProps) {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const isCompact = layout === 'compact';
  const isSetting = layout === 'setting';
  const helpLabel = `${t('base.tip')}: ${title}`;
  const helpIcon = <CustomIcon name="icon_app_info_18" size={18} color={appTheme.infoIconColor} />;
  const titleLook = [
    styles.title,
    isOpen && styles.smallTitle,
    (layout === 'dark-label' || (isSetting && !isOpen)) && styles.darkTitle,
    isCompact && styles.compactTitle,
    isFocused && { color: buttonColor },
    titleStyle,
  ];

  // A button around the help would keep it from keyboards and screen readers: it lies beneath, and the texts let presses through.
  const isBeneath = !!press?.['aria-label'] && (!!message || !!onHelp);
  const still = isBeneath && styles.still;

  const content = (
    <>
      <View style={[styles.star, { width: requiredWidth }, still]}>
        {isRequired && showRequired && (
          <Text
            aria-hidden
            allowFontScaling={false}
            style={[styles.starText, isOpen && !isCompact && styles.smallStar]}
          >
            *
          </Text>
        )}
      </View>
      <View style={[styles.content, isCompact && styles.line, isBeneath && styles.open]}>
        {showTitle && (
          <View style={styles.titleLine}>
            <View aria-hidden={isBeneath} style={[styles.titleFrame, still]}>
              <FieldTitle isSmall={isOpen && !isCompact} style={titleLook}>
                {title}
              </FieldTitle>
            </View>
            {onHelp && (
              <PressArea aria-label={helpLabel} onPress={onHelp} style={styles.help}>
                {helpIcon}
              </PressArea>
            )}
            {!!message && (
              <MessagePressable
                aria-label={helpLabel}
                style={styles.help}
                title={messageTitle ?? title}
                message={message}
                textAlign={textAlign}
                hideConfirm
                cancelText={t('message.close')}
              >
                {helpIcon}
              </MessagePressable>
            )}
          </View>
        )}
        {isBeneath ? (
          <View aria-hidden style={[isCompact && styles.content, still]}>
            {children}
          </View>
        ) : (
          children
        )}
      </View>
      {!!end && (
        <View aria-hidden={isBeneath} style={[styles.end, still]}>
          {end}
        </View>
      )}
    </>
  );
  const rowStyle = [
    styles.row,
    isOpen && styles.openRow,
    (isCompact || isTall) && styles.compactRow,
    isSetting && !isOpen && styles.settingRow,
  ];

  return (
    <View onLayout={onLayout}>
      {press && !isBeneath ? (
        <PressArea {...press} style={rowStyle}>
          {content}
        </PressArea>
      ) : (
        <View style={rowStyle}>
          {isBeneath && <PressArea {...press} style={myStyleSheet.absoluteFillObject} />}
          {content}
        </View>
      )}
      {(!isLast || !!error) && (
        <View style={[styles.divider, isFocused && { backgroundColor: buttonColor }, !!error && styles.wrongDivider]} />
      )}
      {!!error && (
        <LiveText role="alert" style={[styles.error, { marginLeft: requiredWidth }]}>
          {error}
        </LiveText>
      )}
    </View>
  );
}

const red = ink.error;

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingTop: 29, paddingBottom: 15 },
  openRow: { paddingTop: 18, paddingBottom: 8 },
  compactRow: { alignItems: 'center', paddingTop: 13, paddingBottom: 13 },
  settingRow: { alignItems: 'center', minHeight: 68, paddingTop: 12, paddingBottom: 12 },
  // A width of its own keeps the titles of all fields on one line.
  star: { alignSelf: 'flex-start' },
  starText: { width: 12, fontSize: 16, lineHeight: 24, color: red },
  smallStar: { lineHeight: 18 },
  content: { flex: 1 },
  still: { pointerEvents: 'none' },
  open: { pointerEvents: 'box-none' },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // Above an input that still fills the field, so that the help can be pressed.
  titleLine: {
    zIndex: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    pointerEvents: 'box-none',
  },
  // Is pressed above and beside the icon: whoever presses the middle of the row means the row.
  help: { marginTop: -18, marginHorizontal: -13, paddingTop: 18, paddingHorizontal: 13 },
  titleFrame: { flexShrink: 1 },
  title: { fontSize: 16, lineHeight: 24, color: ink.normal },
  smallTitle: { fontSize: 12, lineHeight: 18 },
  darkTitle: { color: ink.strong },
  compactTitle: { fontSize: 14, lineHeight: 24, color: ink.strong },
  end: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 24, marginLeft: 8 },
  divider: { height: 1, backgroundColor: ink.line },
  wrongDivider: { backgroundColor: red },
  error: { marginTop: 4, marginBottom: 4, fontSize: 12, lineHeight: 18, color: red },
});
