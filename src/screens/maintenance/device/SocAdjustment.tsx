import { useState } from 'react';
import { sendSocInformation } from '@/api/deviceOpsApi';
import { useSendGuard } from '@/components/role/useSendGuard';
import { ChoiceCards } from '@/components/settings/ChoiceCards';
import { useSendSheet } from '@/components/settings/useSendSheet';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { socTypeList } from './socTypeList';

/** How often an inverter charges its battery until it is full, to know its state of charge again. */
export default function SocAdjustment() {
  const { t } = useI18nFormat();
  const { sn, option } = usePageParams('/screens/paramsController/socAdjustment');
  const [chosen, choose] = useState(socTypeList.find(({ value }) => value === option));
  const { maySend } = useSendGuard();
  const { send, sheet } = useSendSheet(sn);

  const confirm = ({ text, value }: (typeof socTypeList)[number]) => {
    if (!maySend()) return;
    const code = 'SOC_RESET';
    void send([{ code, title: t('device.socReset'), value: t(text) }], async () => {
      const isTaken = await sendSocInformation({ deviceSN: sn, option: value });
      return { failed: isTaken ? [] : [code] };
    });
  };

  return (
    <>
      <ChoiceCards
        options={socTypeList}
        value={chosen?.value}
        onChoose={(value) =>
          choose(value === chosen?.value ? undefined : socTypeList.find((each) => each.value === value))
        }
        onConfirm={chosen && (() => confirm(chosen))}
      />
      {sheet}
    </>
  );
}
