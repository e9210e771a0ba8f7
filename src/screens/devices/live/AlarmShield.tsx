import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { editAlarmFilter, queryAlarmFilter } from '@/api/alarmFilterApi';
import { wholeList } from '@/api/wholeList';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Badge } from '@/components/kit/Badge';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { LoadingOverlay } from '@/components/kit/LoadingOverlay';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

/** Chooses which alarms the cloud keeps back for one device. */
export default function AlarmShield() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const bottomHeight = useSafeBottomHeight();
  const { sn } = usePageParams('/alarm/shield');
  const alarms = useFetched(sn, async () => wholeList((await queryAlarmFilter(sn))?.errors), {
    asksOnce: true,
    isEmpty: () => false,
  });
  const [isOpen, setOpen] = useState(true);
  const [changed, setChanged] = useState<string[]>();
  const [isBusy, run] = useSubmit();

  const all = (alarms.value ?? []).map(({ alarmId }) => alarmId);
  const chosen = changed ?? (alarms.value ?? []).filter(({ hide }) => hide).map(({ alarmId }) => alarmId);
  const hasAll = chosen.length === all.length;
  const press = (id: string) =>
    setChanged(chosen.includes(id) ? chosen.filter((each) => each !== id) : [...chosen, id]);

  const save = async () => {
    if (await run(() => editAlarmFilter({ sn, errorIds: chosen }))) navigation.goBack();
  };

  return (
    <BodyWithFooter
      footer={
        <View style={[styles.footer, { marginBottom: bottomHeight }]}>
          <Button title={t('base.cancelTxt')} isBorder onPress={navigation.goBack} containerStyle={styles.button} />
          <Button
            title={t('base.okTxt')}
            // Without the list, an empty choice would show every hidden alarm again.
            disabled={all.length === 0}
            loading={isBusy}
            onPress={() => void save()}
            containerStyle={styles.button}
          />
        </View>
      }
    >
      <StateView of={alarms}>
        {(rows) => (
          <Card containerStyle={layoutStyles.root} contentStyle={layoutStyles.content}>
            <View style={styles.head}>
              <PressArea aria-expanded={isOpen} shade="row" onPress={() => setOpen(!isOpen)} style={styles.group}>
                <CustomIcon name="icon_app_alarmtype_error_20" size={20} color={ink.error} />
                <Text style={styles.title}>{t('warn.alarmTypeError')}</Text>
                <CustomIcon name={isOpen ? 'icon_app_arrow-down_16' : 'icon_app_arrow-up_16'} size={16} />
              </PressArea>
              <PressArea
                role="checkbox"
                aria-label={t('base.all')}
                aria-checked={hasAll || (chosen.length > 0 && 'mixed')}
                shade="icon"
                onPress={() => setChanged(hasAll ? [] : all)}
                style={styles.box}
              >
                <TickBox isChecked={hasAll || 'mixed'} />
              </PressArea>
            </View>
            {isOpen &&
              rows.map(({ alarmId, alarmName }) => (
                <PressArea
                  key={alarmId}
                  role="checkbox"
                  aria-checked={chosen.includes(alarmId)}
                  shade="row"
                  onPress={() => press(alarmId)}
                  style={styles.row}
                >
                  <Text style={styles.name}>{alarmName}</Text>
                  <Badge text={alarmId} />
                  <View style={styles.box}>
                    <TickBox isChecked={chosen.includes(alarmId)} />
                  </View>
                </PressArea>
              ))}
          </Card>
        )}
      </StateView>
      <LoadingOverlay visible={isBusy} />
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 52 },
  group: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: ink.strong },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    borderTopWidth: 1,
    borderColor: ink.line,
  },
  name: { flex: 1, paddingVertical: 8, fontSize: 14, lineHeight: 20, color: ink.strong },
  box: { width: 44, height: 44, marginRight: -14, alignItems: 'center', justifyContent: 'center' },
  footer: { flexDirection: 'row', gap: 12, margin: 16 },
  button: { flex: 1 },
});
