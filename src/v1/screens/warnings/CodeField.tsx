import { useState } from 'react';
import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { NextArrow } from '@/components/kit/rowParts';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getExistWarnCode, type WarnQueryV1 } from '@/v1/api/warning';
import { themeV1 } from '@/v1/brand/themeV1';
import { choose } from '@/v1/kit/questions';

interface CodeFieldProps {
  type: WarnQueryV1['warnType'];
  /** Empty: all of them. */
  code: string;
  onChange: (code: string) => void;
}

/** One of the codes that have occurred in warnings of a type. They are asked for when the first one is to be chosen. */
export function CodeField({ type, code, onChange }: CodeFieldProps) {
  const { t } = useI18nFormat();
  const [codes, setCodes] = useState<Readonly<Record<string, string>>>();
  const [hasChosen, setHasChosen] = useState(false);
  const [isBusy, run] = useSubmit();

  const open = async () => {
    let found = codes;
    const ask = async () => {
      found = (await getExistWarnCode(type)) ?? {};
    };
    if (!found && !(await run(ask))) return;
    setCodes(found);
    const options = Object.entries(found ?? {}).map(([id, name]) => ({ id, name }));
    const chosen = await choose([{ id: '', name: t('all') }, ...options], ({ id }) => id === code);
    if (!chosen) return;
    setHasChosen(true);
    onChange(chosen.id);
  };

  return (
    <PressArea shade="area" disabled={isBusy} onPress={open} style={styles.box}>
      <Text numberOfLines={2} style={[styles.text, !hasChosen && styles.hint]}>
        {codes?.[code] ?? t(hasChosen ? 'all' : 'selectPlease')}
      </Text>
      <NextArrow />
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  box: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: themeV1.gapColor,
    overflow: 'hidden',
  },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: themeV1.fontPrimary },
  hint: { color: themeV1.labelColor },
});
