import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Button } from '@/components/kit/Button';
import { BottomSheet } from '@/components/kit/pickers/BottomSheet';
import { choiceLook } from '@/components/kit/pickers/choiceLook';
import { SheetTitle } from '@/components/kit/pickers/SheetTitle';
import { useLate } from '@/components/kit/useLate';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { SendLine } from '@/device/settings/commandTypes';
import { ink } from '@/theme/ink';
import { LiveText } from '../kit/LiveText';

interface SendSheetProps {
  lines: readonly SendLine[];
  /** The codes of the lines that have not succeeded; nothing while they are being sent. */
  failed?: readonly string[];
  problem?: string;
  /** What has not succeeded may have been done all the same. */
  isUnclear?: boolean;
  isOpen: boolean;
  isHeld: boolean;
  close: () => void;
}

const DOUBLE_PRESS_MS = 500;

/** What is being sent, line by line with its outcome. Only its button closes it. */
export function SendSheet({ lines, failed, problem, isUnclear = false, isOpen, isHeld, close }: SendSheetProps) {
  const { t } = useI18nFormat();
  // Its button appears where that of the page was: the second half of a double press must not close the sheet.
  const canClose = useLate(isOpen, DOUBLE_PRESS_MS) && !(isHeld && !failed);
  const missed = lines.filter(({ code }) => failed?.includes(code)).map(({ title }) => title);
  const counts = [
    [t('directConnection.basicParams.total'), lines.length],
    failed && [t('directConnection.basicParams.success'), lines.length - missed.length],
    !!missed.length && !isUnclear && [t('directConnection.basicParams.failed'), missed.length],
  ];
  const doubt =
    isUnclear &&
    !!missed.length &&
    i18nFormat('directConnection.quickSetting.notConfirmed', { names: missed.join(', ') });
  const remark = [problem, doubt].filter(Boolean).join('\n\n');

  return (
    <BottomSheet visible={isOpen} color={choiceLook.sheetColor}>
      <SheetTitle title={t('directConnection.basicParams.schedule')} height={60} look={choiceLook} />
      <ScrollView bounces={false} style={styles.list} contentContainerStyle={styles.lines}>
        {lines.map(({ code, title, value }) => (
          <View key={`${code} ${title}`} style={styles.line}>
            <Text style={styles.title}>{title}</Text>
            {!!value && <Text style={styles.value}>{value}</Text>}
            <View style={styles.outcome}>
              {failed ? <Outcome isDone={!failed.includes(code)} isUnclear={isUnclear} /> : <Sending />}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <LiveText role="status" style={styles.counts}>
          {counts.flatMap((count) => (count ? count.join(' ') : [])).join(', ')}
        </LiveText>
        {!!remark && (
          <ScrollView bounces={false} style={styles.remark}>
            <LiveText role="alert" style={styles.problem}>
              {remark}
            </LiveText>
          </ScrollView>
        )}
        <Button title={t('base.affirm')} disabled={!canClose} onPress={close} />
      </View>
    </BottomSheet>
  );
}

function Sending() {
  const { buttonColor } = useAccent();
  return <ActivityIndicator size="small" color={buttonColor} aria-hidden />;
}

function Outcome({ isDone, isUnclear }: { isDone: boolean; isUnclear: boolean }) {
  const { t } = useI18nFormat();
  if (!isDone && isUnclear) return <CustomIcon name="icon_app_warn_22" size={22} color={ink.warning} aria-hidden />;
  return isDone ? (
    <CustomIcon
      name="icon_app_success_22"
      size={22}
      color={ink.good}
      aria-label={t('directConnection.basicParams.success')}
    />
  ) : (
    <CustomIcon
      name="icon_app_fail_48"
      size={22}
      color={ink.error}
      aria-label={t('directConnection.basicParams.failed')}
    />
  );
}

const styles = myStyleSheet.create({
  list: { flexShrink: 1 },
  lines: { paddingHorizontal: 16 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  value: { flexShrink: 0, maxWidth: '45%', fontSize: 14, lineHeight: 20, textAlign: 'right', color: ink.normal },
  outcome: { width: 24, alignItems: 'center' },
  // On a small phone with large text the button stays in reach.
  remark: { flexGrow: 0, flexShrink: 1 },
  foot: { flexShrink: 1, gap: 16, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 16 },
  problem: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ink.error },
  counts: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: ink.normal },
});
