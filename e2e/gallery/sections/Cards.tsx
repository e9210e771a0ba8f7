/*
 * Shows menu cards, tables of values and numbered steps, filled with fixed data and translated
 * captions. The data mixes the cases the components have to cope with: entries with and without
 * icon, value or handler, numbers beside text, and a missing value. Only the menu entries react to
 * a press, through one shared toast.
 */
import { PhaseTable } from '@/components/cards/PhaseTable';
import { ValueRows } from '@/components/cards/ValueRows';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Card } from '@/components/kit/Card';
import { MenuCards } from '@/components/kit/MenuCards';
import { StepItem } from '@/components/kit/StepItem';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { showToast } from '@/core/toast/Toast';
import { Example, Examples } from '../Examples';

export function Cards() {
  const { t } = useI18nFormat();
  // Three menu entries share this handler, so the toast tells that an entry was pressed but not
  // which one. The version entry has no handler at all.
  const open = () => showToast('open');
  // Heads and values are matched by position, so each row needs its values in this order: in the
  // kW row 1.25 belongs to L1, 0 to L2, and L3 has undefined. That keeps a true zero and a missing
  // value side by side.
  const phases = ['L1', 'L2', 'L3'];

  // Step number 2 appears twice, as running and as failed: the state is passed in and does not
  // follow from the number.
  return (
    <Examples>
      <Example title="MenuCards">
        <MenuCards
          cards={[
            [
              {
                key: 'basic',
                title: t('directConnection.params.basicParams'),
                open,
                icon: <CustomIcon name="icon_app_base_24" />,
              },
              {
                key: 'grid',
                title: t('directConnection.gridControl.protection'),
                open,
                icon: <CustomIcon name="icon_app_base_24" />,
              },
              { key: 'long', title: t('directConnection.customSwitch'), value: '12', open },
            ],
            [{ key: 'version', title: t('ApplicationVersion'), value: 'V1.0.0-(1.0.0)' }],
          ]}
        />
      </Example>
      <Example title="ValueRows and two PhaseTables in one card">
        <Card>
          <ValueRows
            rows={[
              { label: t('inverter.workMode'), value: t('directConnection.quickSetting.economicMode') },
              { label: t('base.SN'), value: 'A110240001740056' },
              { label: t('directConnection.autoTest.deviceStatusNotAllow'), value: '12 kWh' },
            ]}
          />
          <PhaseTable
            heads={phases}
            rows={[
              { label: `${t('inverter.alternatingP')} (kW)`, values: [1.25, 0, undefined] },
              { label: `${t('inverter.alternatingP')} (V)`, values: [230.5, 231.2, '229.8'] },
            ]}
          />
          <PhaseTable heads={['PV (V)', 'PV (A)', 'PV (kW)']} rows={[{ label: 'PV1', values: [612.4, 8.2, 5.02] }]} />
        </Card>
      </Example>
      <Example title="StepItem">
        <Card contentStyle={{ gap: 16 }}>
          <StepItem number={1} state="done" text={t('captureRods.step1success')} />
          <StepItem number={2} state="running" text={t('captureRods.step2loading')} />
          <StepItem number={2} state="failed" text={t('captureRods.step2fail')} />
          <StepItem number={3} state="waiting" text={t('captureRods.step2success')} />
        </Card>
      </Example>
    </Examples>
  );
}
