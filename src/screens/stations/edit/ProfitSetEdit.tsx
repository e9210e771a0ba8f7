import dayjs from 'dayjs';
import { useState } from 'react';
import type { FormFieldOption } from '@/components/forms/formFieldOption';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useFieldTexts } from '@/components/forms/useFieldTexts';
import { useDatePattern } from '@/components/history/useDatePattern';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { stationInComeVOList as income } from '@/core/session/sessionGlobals';
import { withLatest, withNext } from './editPeriods';
import { priceFields } from './priceFields';

interface PeriodFields {
  beginTime: string;
  eleValence: string;
  elePrice: string;
}

/** Edits the latest period of an income, or adds the next one. */
export default function ProfitSetEdit() {
  const { t } = useI18nFormat();
  const texts = useFieldTexts();
  const pattern = useDatePattern();
  const isNew = usePageParams('/common/profitSet/edit').type === 'add';
  const latest = income.stationInComeVOList.at(-1);
  const [value, setValue] = useState<Partial<PeriodFields>>(() => ({
    beginTime: latest?.beginTime ?? dayjs().format('YYYY-MM-DD'),
    eleValence: isNew ? '' : String(latest?.eleValence ?? ''),
    elePrice: isNew ? '' : String(latest?.elePrice ?? ''),
  }));

  const options: FormFieldOption<keyof PeriodFields>[] = [
    ...priceFields(t, texts).map((field) => ({ ...field, suffix: income.currency })),
    {
      key: 'beginTime',
      type: 'date',
      title: t('overView.startDate'),
      isShown: true,
      isRequired: true,
      formatTime: pattern,
      valueFormat: pattern,
      minDate: latest?.beginTime,
    },
  ];

  const confirm = ({ beginTime, eleValence, elePrice }: PeriodFields) => {
    const prices = { beginTime, eleValence: Number(eleValence), elePrice: Number(elePrice) };
    income.stationInComeVOList = (isNew ? withNext : withLatest)(income.stationInComeVOList, prices);
    navigate('/common/profitSet', { newList: income.stationInComeVOList });
  };

  return (
    <OptionsForm<PeriodFields>
      layout="full-page"
      mode="edit"
      showAllLines
      options={options.map((option) => ({ ...option, showRequired: false, requiredWidth: 0 }))}
      value={value}
      onChange={setValue}
      onConfirm={confirm}
      btnText={t('base.affirm')}
    />
  );
}
