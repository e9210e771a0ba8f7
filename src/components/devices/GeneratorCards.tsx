import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PhaseTable } from '../cards/PhaseTable';
import { TitledCard } from '../cards/TitledCard';
import { ValueRows } from '../cards/ValueRows';
import { Card } from '../kit/Card';

type PhaseRows = ComponentProps<typeof PhaseTable>['rows'];

interface GeneratorCardsProps {
  /** When the values were true, as it is to be shown. */
  time: string;
  basics: ComponentProps<typeof ValueRows>['rows'];
  /** By phase, and between two of them. */
  phases: PhaseRows;
  lines: PhaseRows;
}

/** What a diesel generator is doing. */
export function GeneratorCards({ time, basics, phases, lines }: GeneratorCardsProps) {
  const { t } = useI18nFormat();
  return (
    <View style={styles.cards}>
      <Card>
        <Text style={styles.time}>{`${t('overView.LastUpdated')}\u00A0${time || '--'}`}</Text>
      </Card>
      <TitledCard title={t('paramsControll.basicParams')}>
        <ValueRows rows={basics} />
      </TitledCard>
      <TitledCard title={t('paramsControll.operationParameters')}>
        <PhaseTable heads={['L1', 'L2', 'L3']} rows={phases} />
        <PhaseTable heads={['L1L2', 'L2L3', 'L3L1']} rows={lines} />
      </TitledCard>
    </View>
  );
}

const styles = myStyleSheet.create({
  cards: { gap: 16, padding: 16 },
  time: { fontSize: 12, lineHeight: 20, color: ink.weak, textAlign: 'center' },
});
