import { useState } from 'react';
import { Text } from 'react-native';
import { PhaseTable } from '@/components/cards/PhaseTable';
import { TitledCard } from '@/components/cards/TitledCard';
import { ValueRows } from '@/components/cards/ValueRows';
import { RefreshView } from '@/components/kit/RefreshView';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { directConnect } from '@/core/session/sessionGlobals';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { readFields } from '@/device/link/fields';
import { ink } from '@/theme/ink';
import { useSessionPage } from '../shared/useSessionPage';
import { fieldsOf, type LiveCard, liveCards } from './liveCards';
import { liveText } from './liveText';

const noBattery = 3 * 65536;

const stateColors: Record<string, string | undefined> = {
  'device.normal': ink.good,
  'device.fault': ink.error,
  'device.standby': ink.warning,
};

/** What the inverter in session measures now. */
export default function DirectParams() {
  const { t } = useI18nFormat();
  useSessionPage();
  // The end of the session empties its record before the page has gone.
  const [sn] = useState(directConnect.sn);
  const live = useFetched(`live ${sn}`, async (signal) => {
    const { deviceRole } = directConnect;
    const fields = fieldsOf(liveCards({ sn, deviceRole }, true, t));
    return { deviceRole, values: await readFields(fields, { signal }) };
  });

  return (
    <RefreshView onRefresh={live.reload}>
      <StateView of={live}>
        {({ deviceRole, values }) => {
          const textOf = (field: string, unit?: string) => {
            const text = liveText(field, values, sn, unit);
            const shown = t(textKey(text));
            return stateColors[text] ? (
              <Text style={[styles.state, { color: stateColors[text] }]}>{shown}</Text>
            ) : (
              shown
            );
          };
          const cards = liveCards({ sn, deviceRole }, values.batteryMode !== noBattery, t);
          return cards.map(({ title, heads, rows }: LiveCard) => (
            <TitledCard key={title} title={title} style={styles.card}>
              {heads ? (
                <PhaseTable
                  heads={heads}
                  rows={rows.map(({ label, fields }) => ({
                    label,
                    values: fields.map((field) => values[field] as string | number | null),
                  }))}
                />
              ) : (
                <ValueRows
                  rows={rows.map(({ label, fields: [field], unit }) => ({ label, value: textOf(field, unit) }))}
                />
              )}
            </TitledCard>
          ));
        }}
      </StateView>
    </RefreshView>
  );
}

const styles = myStyleSheet.create({
  card: { marginTop: 16, marginHorizontal: 16 },
  state: { fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
