import dayjs from 'dayjs';
import { Fragment, useState } from 'react';
import { Text, View } from 'react-native';
import { CheckPanel } from '@/components/filters/CheckPanel';
import { NormalTextInput } from '@/components/filters/NormalTextInput';
import { ValueBox } from '@/components/filters/ValueBox';
import { Card } from '@/components/kit/Card';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import type { FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '../brand/themeV1';
import { customTimeFormatV1 } from '../core/customTimeFormatV1';
import { FormPageV1 } from '../kit/FormPageV1';
import { choose, chooseTime, tell } from '../kit/questions';
import { TButtonV1 } from '../kit/TButtonV1';
import { isChosen, startingChoice, toggled } from './filterChoice';

type Value = FilterChoiceV1[string];
type Item = NonNullable<FilterGroupV1['dataList']>[number];

interface FilterGroupsProps {
  groups: readonly FilterGroupV1[];
  choice?: FilterChoiceV1;
  /** Why this cannot be chosen too. */
  refuse?: (choice: FilterChoiceV1, item: Item) => string | undefined;
  onEnd: (choice: FilterChoiceV1, isReset: boolean) => void;
}

/** What a list can be narrowed by, a card for each group, with the ways to reset and to confirm it all. */
export function FilterGroups({ groups, choice, refuse, onEnd }: FilterGroupsProps) {
  const { t } = useI18nFormat();
  const [values, setValues] = useState(() => startingChoice(groups, choice));

  const press = (group: FilterGroupV1, item: Item) => {
    const { value, isAdded } = toggled(group, values[group.typeId], item.id);
    const reason = isAdded && refuse?.(values, item);
    if (reason) void tell(t('remind'), reason);
    else setValues({ ...values, [group.typeId]: value });
  };

  const foot = (
    <View style={styles.foot}>
      <TButtonV1
        title={t('reset')}
        isBorder
        containerStyle={styles.button}
        onPress={() => onEnd(startingChoice(groups), true)}
      />
      <TButtonV1 title={t('sure')} containerStyle={styles.button} onPress={() => onEnd(values, false)} />
    </View>
  );

  return (
    <FormPageV1 foot={foot}>
      {groups.map((group) => (
        <Card key={group.typeId} contentStyle={styles.card}>
          {!!group.typeName && (
            <Text role="heading" style={styles.title}>
              {group.typeName}
            </Text>
          )}
          <Group
            group={group}
            value={values[group.typeId]}
            onPress={(item) => press(group, item)}
            onChange={(value) => setValues((before) => ({ ...before, [group.typeId]: value }))}
          />
        </Card>
      ))}
    </FormPageV1>
  );
}

interface GroupProps {
  group: FilterGroupV1;
  value: Value;
  onPress: (item: Item) => void;
  onChange: (value: Value) => void;
}

function Group({ group, value, onPress, onChange }: GroupProps) {
  const { t } = useI18nFormat();
  const { type, dataList: items = [], placeholder = [t('selectPlease')], timeMode = 'YYYY-MM-DD' } = group;
  // One for each place, also where another one is still free.
  const dates = placeholder.map((_, place) => (Array.isArray(value) ? value[place] : undefined));

  const pickItem = async () => {
    const item = await choose(items, ({ id }) => isChosen(value, id));
    if (item) onChange([item.id].flat());
  };
  const pickDate = async (place: number) => {
    const today = dayjs();
    const date = await chooseTime(timeMode, {
      now: dates[place],
      earliest: dates[place - 1] || today.subtract(3, 'month').format('YYYY-MM-DD'),
      latest: dates[place + 1] || today.format('YYYY-MM-DD'),
    });
    if (date) onChange(dates.map((other, at) => (at === place ? date : other)));
  };

  switch (type) {
    case 'radio':
    case 'checkbox':
      return (
        <CheckPanel
          isMulti={type === 'checkbox'}
          options={items.map(({ name }, place) => ({ value: place, text: name || '--' }))}
          value={items.flatMap(({ id }, place) => (isChosen(value, id) ? place : []))}
          onPress={(place) => onPress(items[Number(place)])}
        />
      );
    case 'select':
      return (
        <View style={styles.boxes}>
          <ValueBox
            value={items.find(({ id }) => isChosen(value, id))?.name ?? ''}
            placeholder={placeholder[0]}
            onPress={pickItem}
          />
        </View>
      );
    case 'timeSelect':
      return (
        <View style={styles.boxes}>
          {placeholder.map((hint, place) => (
            <Fragment key={hint}>
              {place > 0 && <Text style={styles.dash}>–</Text>}
              <ValueBox
                value={customTimeFormatV1(dates[place], 'day')}
                placeholder={hint}
                onPress={() => pickDate(place)}
              />
            </Fragment>
          ))}
        </View>
      );
    case 'input':
      return (
        <NormalTextInput value={String(value ?? '')} placeholder={group.placeholder?.[0]} onChangeText={onChange} />
      );
    case 'custom':
      return group.getCustomComponents?.();
  }
}

const styles = myStyleSheet.create({
  card: { gap: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: themeV1.fontPrimary },
  boxes: { flexDirection: 'row', alignItems: 'center' },
  dash: { width: 24, textAlign: 'center', color: themeV1.fontSecondary },
  foot: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
