import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { ToUSlot } from '@/device/settings/timePlan';
import { ink } from '@/theme/ink';
import { SlotCard } from './SlotCard';

/** The slots of a plan, to delete several at once. */
export default function ToUPeriodList() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const paddingBottom = useSafeBottomHeight();
  const slots = usePageParams('/screens/paramsController/toUManager/list').slots as readonly ToUSlot[];
  const answer = useResult<readonly ToUSlot[]>();
  const [chosen, setChosen] = useState<readonly number[]>([]);
  const isWhole = chosen.length === slots.length;

  const toggle = (id: number) =>
    setChosen(chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]);

  return (
    <>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        {slots.map((slot) => (
          <PressArea
            key={slot.id}
            role="checkbox"
            aria-checked={chosen.includes(slot.id)}
            onPress={() => toggle(slot.id)}
            style={styles.row}
          >
            <TickBox isChecked={chosen.includes(slot.id)} />
            <View style={styles.slot}>
              <SlotCard slot={slot} />
            </View>
          </PressArea>
        ))}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom }]}>
        <PressArea
          role="checkbox"
          aria-checked={isWhole}
          shade="row"
          onPress={() => setChosen(chosen.length ? [] : slots.map(({ id }) => id))}
          style={styles.all}
        >
          <TickBox isChecked={isWhole} />
          <Text style={styles.label}>{t('base.checkAll')}</Text>
        </PressArea>
        <View style={styles.buttons}>
          <Button title={t('base.cancelTxt')} isBorder onPress={navigation.goBack} containerStyle={styles.button} />
          <Button
            title={t('base.del')}
            onPress={() => answer(slots.filter(({ id }) => !chosen.includes(id)))}
            containerStyle={styles.button}
          />
        </View>
      </View>
    </>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  slot: { flex: 1 },
  foot: { gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  all: { alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { fontSize: 14, lineHeight: 20, color: ink.strong },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
