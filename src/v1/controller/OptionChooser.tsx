import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { Card } from '@/components/kit/Card';
import { Empty } from '@/components/kit/Empty';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import type { TextKey } from '@/i18n/dictionary';
import { themeV1 } from '../brand/themeV1';
import { PageV1 } from '../kit/PageV1';
import { TButtonV1 } from '../kit/TButtonV1';
import type { SettingOptionV1 } from './types';
import { useDeviceSettings } from './useDeviceSettings';

interface OptionChooserProps {
  route: '/pages/configuration/workModeSetting' | '/pages/controller/d01Setting';
  settingCode: string;
  /** In place of the catalogue's own, by option code. */
  descriptions?: Readonly<Record<string, TextKey>>;
}

/** A page with a card for each option of a setting; the chosen one is sent at once. */
export function OptionChooser({ route, settingCode, descriptions = {} }: OptionChooserProps) {
  const { deviceInfo, isOnline = false } = usePageParams(route);
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  const isLarge = useIsLargeText();
  const { goBack } = useNavigation();
  const page = useDeviceSettings({ deviceInfo, isEditable: isOnline }, { codes: [] });
  const row = page.rowOf(settingCode);
  const [pressed, setPressed] = useState<string>();
  const [isBusy, run] = useSubmit();

  const choose = async ({ code, name }: SettingOptionV1) => {
    if (!row) return;
    setPressed(String(code));
    let isTaken = false;
    const isHere = await run(async () => {
      isTaken = (await page.send([{ ...row.item, value: code, valueName: name }])).isAllSuccess;
    });
    if (isHere && isTaken) goBack();
  };

  return (
    <PageV1 of={page}>
      {() =>
        row?.options.length ? (
          row.options.map((option) => {
            const code = String(option.code);
            const description = descriptions[code] ? t(descriptions[code]) : option.desc;
            return (
              <Card key={code} contentStyle={styles.card}>
                <View style={[styles.head, isLarge && styles.wrapped]}>
                  <Text style={[styles.name, isLarge ? styles.ownWidth : styles.rest]}>{option.name}</Text>
                  {code === row.value ? (
                    <CustomIcon name="icon_app_check_16" size={20} color={buttonColor} aria-label={t('on')} />
                  ) : (
                    !row.isLocked && (
                      <TButtonV1
                        title={t('set')}
                        aria-label={`${t('set')}: ${option.name}`}
                        width={96}
                        height={32}
                        textStyle={styles.set}
                        loading={isBusy && code === pressed}
                        disabled={isBusy}
                        onPress={() => choose(option)}
                      />
                    )
                  )}
                </View>
                {!!description && <Text style={styles.description}>{description}</Text>}
              </Card>
            );
          })
        ) : (
          <Empty />
        )
      }
    </PageV1>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 8 },
  head: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { fontSize: themeV1.lFontSize, lineHeight: 22, fontWeight: 'bold', color: themeV1.fontPrimary },
  wrapped: { flexWrap: 'wrap' },
  rest: { flex: 1 },
  ownWidth: { flexGrow: 1, flexShrink: 1 },
  set: { fontSize: 14 },
  description: { fontSize: 14, lineHeight: 20, color: themeV1.fontSecondary },
});
