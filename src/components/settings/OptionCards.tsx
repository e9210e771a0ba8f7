import { type ReactNode, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { PressArea } from '@/components/kit/PressArea';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SettingOption } from '@/device/settings/settingTypes';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { shortened } from './shortened';

interface CardOption<Value> extends Omit<SettingOption, 'value'> {
  value: Value;
  /** Stands below the texts. */
  picture?: ReactNode;
}

interface OptionCardsProps<Value> {
  options: readonly CardOption<Value>[];
  value: Value | undefined;
  onChoose: (value: NoInfer<Value>) => void;
}

/** Options that need a word of explanation: one card each. */
export function OptionCards<Value extends string | number>({ options, value, onChoose }: OptionCardsProps<Value>) {
  return (
    <View role="radiogroup" style={styles.cards}>
      {options.map((option) => (
        <OptionCard
          key={option.value}
          option={option}
          isChosen={String(option.value) === String(value)}
          onChoose={() => onChoose(option.value)}
        />
      ))}
    </View>
  );
}

interface OptionCardProps {
  option: CardOption<string | number>;
  isChosen: boolean;
  onChoose: () => void;
}

function OptionCard({ option, isChosen, onChoose }: OptionCardProps) {
  const { t } = useI18nFormat();
  const { width } = useWindowDimensions();
  const [isOpen, setOpen] = useState(false);
  const title = t(textKey(option.text));
  const description = option.desc ? t(option.desc) : '';
  const start = shortened(description, width);

  return (
    <Card contentStyle={styles.content}>
      <PressArea
        role="radio"
        aria-checked={isChosen}
        aria-label={title}
        shade="area"
        onPress={onChoose}
        style={[styles.option, isChosen && styles.chosen]}
      >
        <View style={styles.titleLine}>
          <Text style={[styles.title, isChosen && styles.chosenText]}>{title}</Text>
          {isChosen && <CustomIcon name="icon_app_check_16" size={16} color={chosenColor} />}
        </View>
        {!!description && (
          <Text style={[styles.description, isChosen && styles.chosenText]}>{(!isOpen && start) || description}</Text>
        )}
        {start && (
          <PressArea
            aria-label={`${t('setting.more')}: ${title}`}
            aria-expanded={isOpen}
            shade="icon"
            onPress={() => setOpen(!isOpen)}
            hitSlop={14}
            style={styles.toggle}
          >
            <CustomIcon name={isOpen ? 'icon_app_arrow-up_16' : 'icon_app_arrow-down_16'} size={16} color={ink.weak} />
          </PressArea>
        )}
        {option.picture}
      </PressArea>
    </Card>
  );
}

const chosenColor = appTheme.chosenTextColor ?? appTheme.buttonColor;

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  content: { padding: 0, overflow: 'hidden' },
  option: { padding: 16 },
  chosen: { backgroundColor: appTheme.selectSiteBgColor },
  chosenText: { color: chosenColor },
  titleLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: ink.strong },
  description: { marginTop: 6, fontSize: 14, lineHeight: 20, color: ink.weak },
  toggle: { alignSelf: 'flex-end', marginTop: 4 },
});
