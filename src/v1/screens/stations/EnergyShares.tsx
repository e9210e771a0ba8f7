import { View } from 'react-native';
import { EnergyBalanceGroup } from '@/components/stations/EnergyBalanceGroup';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import type { EnergyShareV1 } from '@/v1/api/station';
import { divided } from './divided';

type Figure = EnergyShareV1['eUse'];

interface EnergySharesProps {
  /** Nothing while they are not known. */
  figures?: EnergyShareV1 | null;
  /** The first sum can be explained. */
  isExplained: boolean;
  /** Something else than the inverters produces too. */
  hasOthers: boolean;
}

/** How production and use of a period divide into what was used on site and what went to or came from the grid. */
export function EnergyShares({ figures, isExplained, hasOthers }: EnergySharesProps) {
  const { t } = useI18nFormat();
  const { eDayTotal, eUse, eUseSelf, eMeterTotalSell, eMeterTotalBuy } = figures ?? {};

  const group = (title: TextKey, [sum, rest]: [Figure, Figure], restName: TextKey, desc?: string) => {
    const told = divided(sum, eUseSelf, rest);
    return (
      <EnergyBalanceGroup
        title={t(title)}
        desc={desc}
        consumption={told.sum}
        consumptionUnit={told.unit}
        options={[
          { color: '#5db1f9', name: t('spontaneousUse'), ...told.own },
          { color: '#f9cf5d', name: t(restName), ...told.rest },
        ]}
      />
    );
  };
  const explanation = hasOthers ? 'qmkSystemGenText' : 'sysGenerationmFormula';

  return (
    <View style={styles.row}>
      {group('sysOutput', [eDayTotal, eMeterTotalSell], 'sale', isExplained ? t(explanation) : undefined)}
      {group('sysUsePower', [eUse, eMeterTotalBuy], 'purchaseElectricity')}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', gap: 15, marginTop: 24 },
});
