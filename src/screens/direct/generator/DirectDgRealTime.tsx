import dayjs from 'dayjs';
import { useState } from 'react';
import { Text } from 'react-native';
import { GeneratorCards } from '@/components/devices/GeneratorCards';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useDatePattern } from '@/components/history/useDatePattern';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { quantityText } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { directConnect } from '@/core/session/sessionGlobals';
import { readFields } from '@/device/link/fields';
import type { FieldValues } from '@/device/protocol/registerRuns';
import {
  facts,
  generatorFields,
  lineFacts,
  methodField,
  methods,
  phaseFacts,
  roundedTo,
  stateField,
  states,
} from './generatorValues';

const readGenerator = async (signal: AbortSignal) => ({
  values: await readFields(generatorFields, { signal }),
  time: dayjs(),
});

/** What the generator behind the inverter in session is doing. */
export default function DirectDgRealTime() {
  const { t } = useI18nFormat();
  const pattern = useDatePattern();
  // The end of the session empties its record before the page has gone.
  const [sn] = useState(directConnect.sn);
  const generator = useFetched(`generator ${sn}`, readGenerator);

  const open = () => navigate('directConnection/dgSetting');
  useHeader({
    right: (
      <HeaderButton icon="icon_app_station-setting_24" label={t('paramsControll.parameterSetting')} onPress={open} />
    ),
  });

  const basics = (values: FieldValues) =>
    facts.map(({ field, label, unit, decimals }) => {
      const value = values[field];
      const isKnown = value !== null && value !== undefined;
      if (isKnown && field === stateField) {
        const state = states[Number(value)];
        return { label: t(label), value: state && <Text style={{ color: state.color }}>{t(state.text)}</Text> };
      }
      if (isKnown && field === methodField) {
        const method = methods[Number(value)];
        return { label: t(label), value: method && t(method) };
      }
      return { label: t(label), value: quantityText(roundedTo(value, decimals), unit) };
    });

  const byPhase = (values: FieldValues, rows: typeof phaseFacts) =>
    rows.map(({ label, fields, decimals }) => ({
      label: t(label),
      values: fields.map((field) => roundedTo(values[field], decimals)),
    }));

  return (
    <RefreshView onRefresh={generator.reload}>
      <StateView of={generator}>
        {({ values, time }) => (
          <GeneratorCards
            time={time.format(`HH:mm:ss ${pattern}`)}
            basics={basics(values)}
            phases={byPhase(values, phaseFacts)}
            lines={byPhase(values, lineFacts)}
          />
        )}
      </StateView>
    </RefreshView>
  );
}
