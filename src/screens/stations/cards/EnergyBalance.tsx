import { useState } from 'react';
import { Text, View } from 'react-native';
import type { EnergyPercentageData } from '@/api/types';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';
import { PressArea } from '@/components/kit/PressArea';
import type { CardState } from '@/components/state/CardState';
import { EnergyBalanceGroup } from '@/components/stations/EnergyBalanceGroup';
import { Figures } from '@/components/stations/Figures';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { Money } from './Money';

interface EnergyBalanceProps extends CardState {
  data?: EnergyPercentageData | null;
  /** Shows the two rings. */
  showPercent?: boolean;
}

const sums = [
  {
    value: 'income',
    title: 'overView.RevenueFromElectricitySales',
    explanation: 'overView.RevenueFromElectricitySalesDesc',
  },
  { value: 'eleSave', title: 'overView.saveElectricity', explanation: 'overView.saveElectricityDesc' },
] as const;

/** What a period's energy earned and saved, and where it came from and went. */
export function EnergyBalance({ data, showPercent = false, state, onRetry }: EnergyBalanceProps) {
  const { t } = useI18nFormat();
  const [explained, setExplained] = useState<(typeof sums)[number]>(sums[0]);
  const [isExplaining, setIsExplaining] = useState(false);

  return (
    <Figures state={state} onRetry={onRetry}>
      <View style={styles.row}>
        {sums.map((sum) => (
          <PressArea
            key={sum.value}
            onPress={() => {
              setExplained(sum);
              setIsExplaining(true);
            }}
            style={styles.tile}
          >
            <Money value={data?.[sum.value]} unit={data?.[`${sum.value}Unit`]} />
            <Text android_hyphenationFrequency="normal" style={styles.title}>
              {t(sum.title)}
              {'\u00a0'}
              <CustomIcon name="icon_app_info_18" size={13} color={ink.normal} style={styles.info} />
            </Text>
          </PressArea>
        ))}
      </View>
      {showPercent && (
        <View style={styles.row}>
          <EnergyBalanceGroup
            title={t('overView.geElectricity')}
            consumption={data?.elecGeStr}
            consumptionUnit={data?.elecGeUnit}
            options={[
              {
                color: ink.violet,
                name: t('overView.selfUse'),
                desc: t('overView.selfUseDesc'),
                percent: data?.selfConsumedPre,
                value: data?.selfConsumedStr,
              },
              {
                color: ink.berry,
                name: t('overView.exportEnergy'),
                percent: data?.exportEnergyPre,
                value: data?.exportEnergyStr,
              },
            ]}
          />
          <EnergyBalanceGroup
            title={t('overView.useElectricity')}
            consumption={data?.elecUseStr}
            consumptionUnit={data?.elecUseUnit}
            options={[
              {
                color: ink.coral,
                name: t('overView.importEnergy'),
                percent: data?.importEnergyPre,
                value: data?.importEnergyStr,
              },
              {
                color: ink.plum,
                name: t('overView.selfConsumption'),
                desc: t('overView.selfConsumptionDesc'),
                percent: data?.selfConsumptionPre,
                value: data?.selfConsumptionStr,
              },
            ]}
          />
        </View>
      )}
      <RemindModal
        visible={isExplaining}
        title={t(explained.title)}
        content={t(explained.explanation)}
        onBackdropPress={() => setIsExplaining(false)}
      />
    </Figures>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 15, marginBottom: 24 },
  tile: { flex: 1, gap: 4, paddingVertical: 16, paddingHorizontal: 12, borderRadius: 8, backgroundColor: ink.tint },
  info: { verticalAlign: 'middle' },
  title: { fontSize: 12, lineHeight: 18, color: ink.normal },
});
