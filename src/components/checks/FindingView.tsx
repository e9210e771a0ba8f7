// biome-ignore-all lint/suspicious/noArrayIndexKey: a phase may be told twice, and lines have no state
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { LiveText } from '@/components/kit/LiveText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { MeterFinding, MeterRow } from '@/device/checks/meterCheck';
import { ink } from '@/theme/ink';

const looks = {
  success: { icon: 'chenggong', color: ink.good },
  warn: { icon: 'warning-filling', color: ink.warning },
  error: { icon: 'warning-filling', color: ink.error },
} as const;

interface FindingViewProps {
  finding: MeterFinding;
  /** Always in a word too, with the directions as "+" and "-". */
  isPlain?: boolean;
}

/** What a check of the meter has found: phase by phase, and in a word unless all is right. */
export function FindingView({ finding, isPlain = false }: FindingViewProps) {
  const { kind, name, description, rows } = finding;
  const { t } = useI18nFormat();
  const hasRows = rows.length > 0;
  return (
    <>
      {(kind !== 'success' || !hasRows || isPlain) && (
        <View style={[styles.verdict, hasRows && styles.aboveRows]}>
          <CustomIcon name={looks[kind].icon} size={24} color={looks[kind].color} />
          <LiveText role="status" style={styles.text}>
            {description ?? t(`ctCheck.${name}`)}
          </LiveText>
        </View>
      )}
      {hasRows && <PhaseFindings rows={rows} isPlain={isPlain} />}
    </>
  );
}

const heads = ['ctCheck.gridText', 'ctCheck.ctGridText', 'ctCheck.ctDirection'] as const;
const plainHeads = ['inverter', 'meter', 'ct'] as const;

function phaseColor(expected: MeterRow['inverterSide'], found: MeterRow['smartSide']) {
  if (!expected || !found) return ink.strong;
  return found === expected ? ink.good : ink.error;
}

function PhaseFindings({ rows, isPlain }: { rows: readonly MeterRow[]; isPlain: boolean }) {
  const { t } = useI18nFormat();
  const Direction = isPlain ? DirectionCharacter : DirectionSign;
  return (
    <>
      <Text role="heading" style={styles.title}>
        {t('ctCheck.checkResultText')}
      </Text>
      <View style={styles.row}>
        {(isPlain ? plainHeads : heads).map((head) => (
          <Text key={head} style={[styles.cell, styles.head]}>
            {t(head)}
          </Text>
        ))}
      </View>
      {rows.map(({ inverterSide, smartSide, sensorAns }, place) => (
        <View key={place} style={styles.row}>
          <Text style={styles.cell}>{inverterSide || '--'}</Text>
          <Text style={[styles.cell, { color: phaseColor(inverterSide, smartSide) }]}>{smartSide || '--'}</Text>
          {String(sensorAns ?? '') ? (
            <View style={styles.sign}>
              <Direction isRight={String(sensorAns) !== '1'} />
            </View>
          ) : (
            <Text style={styles.cell}>--</Text>
          )}
        </View>
      ))}
      <View style={styles.notes}>
        <Text style={styles.note}>{t('note')}</Text>
        <Text style={styles.note}>{t(isPlain ? 'testResultDec1' : 'ctCheck.testResultDec1')}</Text>
        {isPlain ? (
          <Text style={styles.note}>{t('testResultDec2')}</Text>
        ) : (
          <View style={styles.signs}>
            <Text style={styles.note}>{t('ctCheck.testResultDec2')}</Text>
            <DirectionSign isRight isExplained />
            <DirectionSign isRight={false} isExplained />
          </View>
        )}
      </View>
    </>
  );
}

/** Whether a transformer measures in the right direction. */
function DirectionSign({ isRight, isExplained = false }: { isRight: boolean; isExplained?: boolean }) {
  const { t } = useI18nFormat();
  const text = t(isRight ? 'ctCheck.testResultDec3' : 'ctCheck.testResultDec4');
  const icon = isRight ? 'icon_correct' : 'icon_error';
  const color = isRight ? ink.good : ink.error;
  if (!isExplained) return <CustomIcon name={icon} size={16} color={color} aria-label={text} />;
  return (
    <View style={styles.explained}>
      <CustomIcon name={icon} size={14} color={color} />
      <Text style={styles.note}>{text}</Text>
    </View>
  );
}

const DirectionCharacter = ({ isRight }: { isRight: boolean }) => (
  <Text style={[styles.character, { color: isRight ? ink.good : ink.error }]}>{isRight ? '+' : '-'}</Text>
);

const styles = myStyleSheet.create({
  verdict: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  aboveRows: { marginBottom: 16 },
  text: { flexShrink: 1, fontSize: 16, lineHeight: 24, color: ink.strong },
  title: { marginBottom: 8, fontSize: 16, lineHeight: 24, fontWeight: 'bold', textAlign: 'center', color: ink.strong },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  cell: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink.strong },
  head: { fontSize: 12, lineHeight: 16, color: ink.normal },
  sign: { flex: 1, alignItems: 'center' },
  character: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' },
  notes: { gap: 4, marginTop: 16 },
  note: { fontSize: 12, lineHeight: 18, color: ink.normal },
  signs: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  explained: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
