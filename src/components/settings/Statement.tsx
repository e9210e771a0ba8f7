import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { getH5Url, h5Url } from '@/api/apiConstants';
import { statementDeny } from '@/api/permissionApi';
import { getUserDetail } from '@/api/thunks/userThunks';
import { Button } from '@/components/kit/Button';
import { BottomSheet } from '@/components/kit/pickers/BottomSheet';
import { TickLine } from '@/components/kit/TickLine';
import { TouchText } from '@/components/kit/TouchText';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { store, useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { WebPage } from '@/platform/WebPage';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

interface StatementProps {
  /** Opens by itself to be agreed to, until the user wants no more reminders. Who declines leaves the page. */
  isAsked?: boolean;
}

/** What the operator declares of changing parameters from afar: a link, and the sheet that it opens. */
export function Statement({ isAsked = false }: StatementProps) {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { height } = useWindowDimensions();
  const { appUserInfo, defaultSite, locale } = useStore(({ app }) => app);
  const [shown, setShown] = useState<'consent' | 'reading' | undefined>(
    isAsked && !appUserInfo?.statementDeny ? 'consent' : undefined,
  );
  const [hasAgreed, setAgreed] = useState(false);
  const [isForGood, setForGood] = useState(false);
  const [isBusy, submit] = useSubmit();

  const isConsent = shown === 'consent';
  const close = () => setShown(undefined);
  const cancel = () => {
    if (isConsent) navigation.goBack();
    close();
  };
  const confirm = async () => {
    if (isConsent && isForGood && !(await submit(statementDeny))) return;
    if (isConsent && isForGood) void store.dispatch(getUserDetail()).catch(() => {});
    close();
  };

  const title = t('Statement');
  const page = getH5Url(h5Url.Statement, defaultSite ? defaultSite.area : 'EU');
  const ticks = [
    { text: t('agreeStatement'), isChecked: hasAgreed, toggle: setAgreed },
    { text: t('noMind'), isChecked: isForGood, toggle: setForGood },
  ];

  return (
    <>
      <View style={styles.link}>
        <TouchText text={title} size={14} color={appTheme.buttonColor} onPress={() => setShown('reading')} />
      </View>
      <BottomSheet visible={!!shown} onBack={cancel} color={ink.paper}>
        <View style={{ height: Math.max(height - TOP, Math.min(LEAST, MOST * height)) }}>
          <View style={styles.head}>
            <View style={styles.side}>
              <TouchText text={t('cancel')} size={14} color={ink.normal} onPress={cancel} />
            </View>
            <Text role="heading" maxFontSizeMultiplier={1.2} style={styles.title}>
              {title}
            </Text>
            <Text aria-hidden numberOfLines={1} style={styles.balance}>
              {t('cancel')}
            </Text>
          </View>
          <WebPage
            uri={`${page}locale=${locale}&odm=${appTheme.headerKey}`}
            title={title}
            problem={{ text: t('base.loadFailed'), retry: t('base.tryAgain') }}
            style={styles.page}
          />
          <ScrollView bounces={false} style={styles.foot} contentContainerStyle={styles.answers}>
            {isConsent &&
              ticks.map(({ text, isChecked, toggle }) => (
                <TickLine key={text} text={text} isChecked={isChecked} onChange={toggle} />
              ))}
            <Button
              title={t('confirm')}
              disabled={isConsent && !hasAgreed}
              loading={isBusy}
              onPress={() => void confirm()}
            />
          </ScrollView>
        </View>
      </BottomSheet>
    </>
  );
}

/** Of the screen above the sheet. */
const TOP = 260;
/** On a small phone the sheet is higher: this much, but no more than its share of the screen. */
const LEAST = 400;
const MOST = 0.8;

const styles = myStyleSheet.create({
  link: { alignItems: 'center', paddingVertical: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56, paddingHorizontal: 16 },
  side: { flexGrow: 1, flexShrink: 0, alignItems: 'flex-start' },
  // Keeps the title in the middle where there is room for that. Gives way alone: without a thousandth of its width, the
  // title would break.
  balance: { flexGrow: 1, flexShrink: 1e9, fontSize: 14, opacity: 0 },
  title: {
    flexShrink: 1,
    minWidth: 0,
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ink.strong,
  },
  page: { flex: 1, minHeight: 96 },
  // With large text the ticks and the button take more room than there is, and scroll.
  foot: { flexGrow: 0, flexShrink: 1 },
  answers: { gap: 4, padding: 16 },
});
