import { useRef, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LiveText } from '@/components/kit/LiveText';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { ModeName } from '@/components/settings/ModeName';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { ink } from '@/theme/ink';
import { generateTimeIntervals, isInRun, overlaps, type Run, rangeText, runAfterPress, runOf } from './timeCells';

/** The day in steps, of which a slot takes one run that no other slot touches. */
export default function ToUTimeRange() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { defaultValue, others, intervalMinutes } = usePageParams('/screens/paramsController/toUManager/timeRange');
  const answer = useResult<string>();
  const cells = generateTimeIntervals(intervalMinutes).map((cell) => ({
    ...cell,
    taken: others.find((slot) => overlaps(cell, slot)),
  }));
  const isFree = (run: Run | undefined) => !cells.some(({ taken }, index) => taken && isInRun(run, index));
  const held = runOf(cells, defaultValue.value);
  // Until a cell is pressed the slot keeps its time, which may run past midnight or begin between two steps.
  const [changed, setChanged] = useState<{ run?: Run }>();
  const run = changed ? changed.run : isFree(held) ? held : undefined;
  const range = changed ? rangeText(cells, run) : (defaultValue.value ?? '--');
  const marks = cells.map(
    (cell, index) => !!cell.taken || (changed ? isInRun(run, index) : overlaps(cell, { timeRange: range })),
  );
  const list = useRef<ScrollView>(null);

  const press = (index: number) => {
    const next = runAfterPress(run, index);
    if (isFree(next)) setChanged({ run: next });
    else showToast({ title: t('toU.selectedTimeTip'), type: 'error', duration: 3000 });
  };

  return (
    <>
      <ScrollView ref={list} tabIndex={0} contentContainerStyle={styles.page}>
        <Card contentStyle={styles.card}>
          {cells.map(({ start, end, taken }, index) => (
            <PressArea
              key={start}
              role="checkbox"
              aria-checked={marks[index]}
              shade="row"
              disabled={!!taken}
              onPress={() => press(index)}
              onLayout={
                index === held?.from
                  ? ({ nativeEvent: { layout } }) =>
                      list.current?.scrollTo({ y: layout.y - 2 * layout.height, animated: false })
                  : undefined
              }
              style={[styles.row, index > 0 && styles.next]}
            >
              <View style={!!taken && styles.taken}>
                <TickBox isChecked={marks[index]} />
              </View>
              <Text style={[styles.time, !!taken && styles.takenTime]}>{`${start}-${end}`}</Text>
              {taken && <ModeName mode={taken.toUWorkMode} />}
            </PressArea>
          ))}
        </Card>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom }]}>
        <View style={styles.chosen}>
          <Text style={styles.label}>{t('toU.seletedSlot')}</Text>
          <LiveText role="status" style={styles.range}>
            {range}
          </LiveText>
        </View>
        <Button title={t('base.affirm')} onPress={() => answer(range)} />
      </View>
    </>
  );
}

const styles = myStyleSheet.create({
  page: { padding: 16 },
  card: { paddingVertical: 0 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    columnGap: 12,
    minHeight: 48,
    paddingVertical: 8,
  },
  next: { borderTopWidth: 1, borderColor: ink.line },
  taken: { opacity: 0.6 },
  time: { flexGrow: 1, flexShrink: 0, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
  takenTime: { color: ink.weak },
  foot: { gap: 12, paddingTop: 12, paddingHorizontal: 16 },
  chosen: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  range: {
    flexShrink: 0,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: ink.strong,
  },
});
