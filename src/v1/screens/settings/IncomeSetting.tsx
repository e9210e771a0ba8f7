import { useState } from 'react';
import { View } from 'react-native';
import { decimalFormatter } from '@/core/format/formatHelpers';
import { parseNumber } from '@/core/format/parseNumber';
import { typedDecimal } from '@/core/format/typedDecimal';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { getCurrencyListV1 } from '@/v1/api/systemApiV1';
import type { FieldRules } from '@/v1/core/checkFormValue';
import { mustBe } from '@/v1/core/fieldRules';
import { useOrgChoice } from '@/v1/core/ownRecords';
import { useForm } from '@/v1/core/useForm';
import { DownArrow } from '@/v1/kit/DownArrow';
import { FormInput } from '@/v1/kit/FormInput';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';
import { useWheelOf } from '@/v1/kit/useWheelOf';
import { deleteZero } from './deleteZero';

const amount = /^\d{1,6}(\.\d{1,4})?$/;
const rules = {
  income: [
    mustBe((text) => !text || parseNumber(typedDecimal(text)) !== undefined, 'base.noNumber'),
    mustBe((text) => amount.test(typedDecimal(text)), 'incomeMsg'),
  ],
} satisfies FieldRules;

/** What a kWh earns, for the page that asked or as the organisation's own setting. */
export default function IncomeSetting() {
  const { t } = useI18nFormat();
  const params = usePageParams('/pages/settings/incomeSetting');
  const form = useForm(['income'], () => rules, { income: decimalFormatter(params.income) });
  const [currency, setCurrency] = useState({ id: params.currencyId, name: params.currency ?? '' });
  const chooseCurrency = useWheelOf(getCurrencyListV1);
  const [isBusy, give] = useOrgChoice(t('saveSuccess'));
  const { income = '' } = form.values;

  const change = async () => {
    const chosen = await chooseCurrency(currency.id);
    if (chosen) setCurrency(chosen);
  };
  const complete = () =>
    give({ income: deleteZero(typedDecimal(income)), currencyId: currency.id, currencyName: currency.name });

  return (
    <FormPageV1
      isBusy={isBusy}
      foot={
        <TButtonV1 title={t('complete')} loading={isBusy} disabled={!form.isReady || !currency.id} onPress={complete} />
      }
    >
      <View>
        <FormInput {...form.input('income')} labelText={t('unitIncome')} isRequired placeholder="--" type="decimal" />
        <FormInput
          labelText={t('currencyUnit')}
          isRequired
          value={currency.name}
          placeholder="--"
          rightIcon={DownArrow}
          onPress={change}
        />
      </View>
    </FormPageV1>
  );
}
