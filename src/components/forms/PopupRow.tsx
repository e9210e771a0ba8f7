import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { getStatusIcon, getStatusIconColor } from '../icons/alarmLevel';
import { useAccent } from '../kit/accent';
import { PressArea } from '../kit/PressArea';
import type { PopupOption } from './popupOptions';

interface PopupRowProps {
  option: PopupOption;
  description?: string;
  isMarked: boolean;
  /** Only one row can be marked. */
  isSingle: boolean;
  onPress: () => void;
  minHeight?: number;
}

/** An option with a mark to tick. */
export function PopupRow({ option, description, isMarked, isSingle, onPress, minHeight = 48 }: PopupRowProps) {
  const { buttonColor } = useAccent();
  return (
    <PressArea
      role={isSingle ? 'radio' : 'checkbox'}
      aria-checked={isMarked}
      aria-label={option.header}
      onPress={onPress}
      style={[styles.row, { minHeight }]}
    >
      {option.icon && (
        <CustomIcon name={getStatusIcon(option.value)} size={16} color={getStatusIconColor(option.value)} />
      )}
      <View style={styles.texts}>
        <Text style={[styles.text, isMarked && { color: buttonColor }]}>{option.header}</Text>
        {description && <Text style={[styles.description, isMarked && { color: buttonColor }]}>{description}</Text>}
      </View>
      {isMarked ? (
        <CustomIcon name="icon_app_checked-circle_24" size={24} color={buttonColor} />
      ) : (
        <View style={styles.unmarked} />
      )}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  texts: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: ink.strong },
  description: { marginTop: 4, fontSize: 12, lineHeight: 18, color: ink.weak },
  unmarked: { width: 20, height: 20, margin: 2, borderWidth: 1, borderRadius: 10, borderColor: '#C8C8C8' },
});
