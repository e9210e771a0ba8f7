import { useState } from 'react';
import { Text, View } from 'react-native';
import { Card } from '@/components/kit/Card';
import { TickLine } from '@/components/kit/TickLine';
import { useIsLargeText } from '@/components/kit/useIsLargeText';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { themeV1 } from '@/v1/brand/themeV1';
import { saveUser } from '@/v1/core/ownRecords';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { FormPageV1 } from '@/v1/kit/FormPageV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

const lines = [
  ['statementTitle', true],
  ['statement1', false],
  ['statement2', false],
  ['statement3', false],
  ['statement4', true],
  ['statement5', true],
  ['statement6', false],
  ['statement7', false],
  ['statement8', true],
  ['statement9', true],
] as const;

/** What has to be accepted before the parameters of a device open, or only read. */
export default function Statement() {
  const { t } = useI18nFormat();
  const { deviceInfo, isEditable, isShowBtn = true } = usePageParams('/pages/controller/statement');
  const { noLongerRemind = false, needPasswordValidation } = useSessionV1().user;
  const { isDemoUser } = useRoleType();
  const [hasRead, setRead] = useState(false);
  const [isForGood, setForGood] = useState(false);
  const isLarge = useIsLargeText();

  const goOn = () => {
    if (!deviceInfo) return;
    // Where this is not saved, the statement is shown again next time.
    if (isForGood !== noLongerRemind) saveUser({ noLongerRemind: isForGood }).catch(() => {});
    const isAsked = needPasswordValidation && !isDemoUser;
    replacePage(isAsked ? '/pages/controller/passwordValid' : '/pages/controller/index', { deviceInfo, isEditable });
  };

  const ticks = (
    <View>
      <TickLine text={t('readStatement')} isChecked={hasRead} onChange={setRead} />
      <TickLine text={t('notShow')} isChecked={isForGood} onChange={setForGood} />
    </View>
  );

  return (
    <FormPageV1
      foot={
        isShowBtn && (
          <>
            {!isLarge && ticks}
            <TButtonV1 title={t('nextStep')} disabled={!hasRead} onPress={goOn} />
          </>
        )
      }
    >
      <Card contentStyle={styles.card}>
        {lines.map(([key, isStrong]) => (
          <Text key={key} style={[styles.text, isStrong && styles.strong]}>
            {t(key)}
          </Text>
        ))}
      </Card>
      {/* Large texts need more room than a small phone has below the page. */}
      {isShowBtn && isLarge && ticks}
    </FormPageV1>
  );
}

const styles = myStyleSheet.create({
  card: { gap: 12 },
  text: { fontSize: themeV1.mFontSize, lineHeight: 20, color: themeV1.fontSecondary },
  strong: { color: themeV1.fontPrimary },
});
