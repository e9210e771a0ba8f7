import { Text, View } from 'react-native';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { PressArea } from '@/components/kit/PressArea';
import { RefreshView } from '@/components/kit/RefreshView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { openForResult } from '@/core/navigation/answers';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getRatedPower } from '@/device/capabilities/ratedPower';
import { MOST_SLOTS, type ToUSlot } from '@/device/settings/timePlan';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { linkColor } from '@/theme/linkColor';
import { DayCard } from './DayCard';
import { SlotCard } from './SlotCard';
import type { SlotAnswer } from './ToUPeriodEdit';
import { useTimePlan } from './useTimePlan';

/** The slots of the day in which a storage inverter works otherwise than in the general mode. */
export default function ToUManager() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { sn, ratedPower, submitDisabled = false } = usePageParams('/screens/paramsController/toUManager');
  const { fetched, slots, interval, change, canConfirm, confirm, sheet } = useTimePlan(sn);
  const isKnown = fetched.state === 'value';
  const canAdd = isKnown && !submitDisabled && slots.length < MOST_SLOTS;

  const edit = async (curItem?: ToUSlot) => {
    const others = slots.filter((slot) => slot !== curItem);
    const answer = await openForResult<SlotAnswer>('/screens/paramsController/toUManager/edit', {
      curItem,
      others,
      intervalMinutes: interval,
      ratedPower: getRatedPower(sn, ratedPower),
    });
    if (!answer) return;
    const id = curItem?.id ?? Math.max(0, ...slots.map((slot) => slot.id)) + 1;
    change({ slots: answer === 'deleted' ? others : [...others, { ...answer, id }] });
  };
  const manage = async () => {
    const left = await openForResult<readonly ToUSlot[]>('/screens/paramsController/toUManager/list', { slots });
    if (left) change({ slots: left });
  };

  const add = () => void edit();
  useHeader({ right: canAdd && <HeaderButton icon="icon_app_add_24" label={t('toU.addPeriod')} onPress={add} /> });

  return (
    <>
      <RefreshView isLoading={fetched.isAsking && fetched.state !== 'loading'} onRefresh={fetched.reload}>
        <StateView of={fetched}>
          {() => (
            <View style={styles.page}>
              <DayCard
                slots={slots}
                interval={interval}
                onChooseInterval={(minutes) => change({ interval: minutes })}
              />
              {slots.length > 0 && (
                <View style={styles.count}>
                  <Text style={styles.added}>{`${t('toU.added')} ${slots.length} / ${MOST_SLOTS}`}</Text>
                  {!submitDisabled && (
                    <PressArea shade="row" hitSlop={10} onPress={manage} style={styles.manage}>
                      <CustomIcon name="icon_app_edit-primary_18" size={18} color={appTheme.buttonColor} />
                      <Text style={styles.link}>{t('manage.title')}</Text>
                    </PressArea>
                  )}
                </View>
              )}
              {slots.map((slot) => (
                <SlotCard key={slot.id} slot={slot} onPress={submitDisabled ? undefined : () => void edit(slot)} />
              ))}
            </View>
          )}
        </StateView>
      </RefreshView>
      {isKnown && (
        <Button
          title={t('base.affirm')}
          disabled={!canConfirm || submitDisabled}
          onPress={() => void confirm()}
          containerStyle={[styles.foot, { paddingBottom }]}
        />
      )}
      {sheet}
    </>
  );
}

const styles = myStyleSheet.create({
  page: { gap: 16, padding: 16 },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  added: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.normal },
  manage: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { fontSize: 14, lineHeight: 20, color: linkColor },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
