import { ScrollView, useWindowDimensions, View } from 'react-native';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { BottomPop } from '../BottomPop';
import { ChoiceRow } from './ChoiceRow';
import { type ChoiceLook, choiceLook } from './choiceLook';
import { SheetTitle } from './SheetTitle';

interface SinglePickOption {
  key: string | number;
  /** Already translated. */
  header: string;
  /** A translation key. */
  desc?: string;
}

interface SinglePickProps<Option> {
  visible: boolean;
  options: readonly Option[];
  value?: Pick<SinglePickOption, 'key'> | null;
  handleSelect?: (option: Option) => void;
  /** Called by the backdrop and the back key. */
  onClose?: () => void;
  title?: string;
}

const look: ChoiceLook = { ...choiceLook, textColor: ink.black };

/** Options with descriptions in a pop-up; a tap chooses one. The page hides it. */
export function SinglePick<Option extends SinglePickOption>({
  visible,
  options,
  value,
  handleSelect,
  onClose,
  title,
}: SinglePickProps<Option>) {
  const { t } = useI18nFormat();
  const { height } = useWindowDimensions();
  return (
    <BottomPop visible={visible} onClose={onClose}>
      <ScrollView style={{ maxHeight: height * 0.8 }} contentContainerStyle={styles.content} nestedScrollEnabled>
        {title && <SheetTitle title={title} height={50} look={look} />}
        <View role="radiogroup" aria-label={title}>
          {options.map((option) => (
            <ChoiceRow
              key={option.key}
              text={option.header}
              description={option.desc && t(textKey(option.desc))}
              isMarked={option.key === value?.key}
              onPress={() => handleSelect?.(option)}
              look={look}
            />
          ))}
        </View>
      </ScrollView>
    </BottomPop>
  );
}

const styles = myStyleSheet.create({ content: { paddingBottom: 30 } });
