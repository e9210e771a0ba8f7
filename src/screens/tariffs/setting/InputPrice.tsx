import BigNumber from 'bignumber.js';
import { useState } from 'react';
import { Text } from 'react-native';
import { getDynamicElecPriceUserSetting } from '@/api/deviceOpsApi';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { KeyboardView } from '@/components/kit/KeyboardView';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useFetched } from '@/core/fetch/useFetched';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useResult } from '@/core/navigation/answers';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { regexMap } from '../shared/PriceSource';
import { actualPrices } from './actualPrices';
import { NumberInput } from './NumberInput';
import { StarNote } from './StarNote';

/** A price from which on, or up to which, the inverter works otherwise, and what people then pay. */
export default function InputPrice() {
  const { t } = useI18nFormat();
  const paddingBottom = useSafeBottomHeight();
  const { sn, priceType, price, title, unit } = usePageParams(
    '/screens/paramsController/IntelligentMode/AdvancedSetting/InputPrice',
  );
  const answer = useResult<number>();
  const setting = useFetched(sn, () => getDynamicElecPriceUserSetting(sn));
  const [given, setGiven] = useState(typeof price === 'number' ? new BigNumber(price).toFixed() : undefined);
  const text = given ?? '';
  const isValid = regexMap.fiveDecimals.test(text);
  const actual = isValid && setting.value ? actualPrices(text, setting.value) : undefined;

  const open = () => navigate('/screens/paramsController/IntelligentMode/AdvancedExtraCharge', { sn });
  useHeader({
    title,
    right: <HeaderButton icon="icon_app_tariff_24" label={t('AIMode.extraCharge')} onPress={open} />,
  });

  return (
    <>
      <KeyboardView contentContainerStyle={styles.page}>
        <Card contentStyle={styles.card}>
          <NumberInput
            isLast
            title={t(priceType === 'abovePrice' ? 'AIMode.Above' : 'AIMode.Below')}
            suffix={unit}
            isRequired
            value={text}
            error={given === undefined || isValid ? '' : t('reserveDecimalPlaces').replace('xxx', '5')}
            onChange={setGiven}
          />
        </Card>
        <StarNote>{t('AIMode.Fixed.Reference')}</StarNote>
        <Text style={styles.price}>{`${t('ActualExportPrice')} = ${shown(actual?.exportPrice)}\u00A0${unit}`}</Text>
        <Text style={styles.price}>{`${t('ActualImportPrice')} = ${shown(actual?.importPrice)}\u00A0${unit}`}</Text>
      </KeyboardView>
      <Button
        title={t('confirm')}
        disabled={!isValid}
        onPress={() => answer(Number(text))}
        containerStyle={[styles.foot, { paddingBottom }]}
      />
    </>
  );
}

const shown = (price = '--') => decimalFormatter(price);

const styles = myStyleSheet.create({
  page: { gap: 12, padding: 16 },
  card: { paddingVertical: 0 },
  price: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: ink.strong },
  foot: { paddingTop: 8, paddingHorizontal: 16 },
});
