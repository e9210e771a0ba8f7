import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { BodyWithFooter } from '@/components/forms/BodyWithFooter';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useDatePattern } from '@/components/history/useDatePattern';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { ConfirmModal } from '@/components/kit/dialogs/ConfirmModal';
import { Empty } from '@/components/kit/Empty';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { stationInComeVOList as income } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { withoutLatest } from './editPeriods';

/** What a kWh brings and costs, period by period. */
export default function ProfitSet() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const bottomHeight = useSafeBottomHeight();
  const pattern = useDatePattern();
  const { newList: periods = income.stationInComeVOList } = usePageParams('/common/profitSet');
  const [isAsking, setAsking] = useState(false);
  const canEdit = income.type === 'edit';

  const add = () => navigate('/common/profitSet/edit', { type: 'add' });
  useHeader({ right: canEdit && <HeaderButton icon="icon_app_add_24" label={t('base.add')} onPress={add} /> });

  const remove = () => {
    setAsking(false);
    income.stationInComeVOList = withoutLatest(periods);
    navigation.setParams({ newList: income.stationInComeVOList } as never);
  };

  const dateText = (date: string) => (date ? dayjs(date).format(pattern) : t('overView.untilNow'));
  const amount = (price: number) => `${decimalFormatter(String(price))} ${income.currency}`;

  if (!periods.length && !canEdit) return <Empty />;
  return (
    <BodyWithFooter
      footer={
        canEdit && (
          <Button
            title={t('base.affirm')}
            onPress={navigation.goBack}
            containerStyle={{ marginHorizontal: 16, marginBottom: bottomHeight }}
          />
        )
      }
    >
      <Card containerStyle={styles.card} contentStyle={styles.content}>
        {periods.map(({ beginTime, endTime, eleValence, elePrice }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: only the latest comes and goes
          <View key={index} style={[styles.row, index > 0 && styles.line]}>
            <View style={styles.texts}>
              <Text style={styles.dates}>{`${dateText(beginTime)}-${dateText(endTime)}`}</Text>
              <Text style={styles.price}>{`${t('overView.unitProfit')}: ${amount(eleValence)}`}</Text>
              <Text style={styles.price}>{`${t('overView.kWhPrice')}: ${amount(elePrice)}`}</Text>
            </View>
            {canEdit && index === periods.length - 1 && (
              <>
                <CustomIcon
                  name="bianji"
                  size={24}
                  color={appTheme.buttonColor}
                  aria-label={t('orgDetail.editBtnName')}
                  onPress={() => navigate('/common/profitSet/edit', { type: 'edit' })}
                />
                {index > 0 && (
                  <CustomIcon
                    name="icon_app_delete_24"
                    size={24}
                    color={appTheme.buttonColor}
                    aria-label={t('base.del')}
                    onPress={() => setAsking(true)}
                  />
                )}
              </>
            )}
          </View>
        ))}
      </Card>
      <ConfirmModal
        visible={isAsking}
        title={t('base.tip')}
        content={t('overView.deleteProfitSettingConfirm')}
        isSensitive
        cancel={() => setAsking(false)}
        confirm={remove}
      />
    </BodyWithFooter>
  );
}

const styles = myStyleSheet.create({
  card: { width: 'auto', margin: 16 },
  content: { paddingVertical: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 16 },
  line: { borderTopWidth: 1, borderColor: ink.line },
  texts: { flex: 1, gap: 4 },
  dates: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
  price: { fontSize: 14, lineHeight: 20, color: ink.normal },
});
