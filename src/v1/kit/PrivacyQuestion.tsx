import dayjs from 'dayjs';
import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { WebPage } from '@/platform/WebPage';
import { appConfig } from '../brand/appConfig';
import { themeV1 } from '../brand/themeV1';
import { useSessionV1 } from '../core/session';
import { QuestionV1 } from './QuestionV1';

/** Of the policy, which scrolls by itself; on a low screen what the dialog around it leaves. */
const HEIGHT = 420;
const LEAST = 160;
const AROUND = 250;

const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

interface PrivacyQuestionProps {
  isOpen: boolean;
  record?: (agreeTime: string) => Promise<unknown>;
  answer: (agreeTime?: string) => void;
}

/** The privacy policy, which can be accepted once it has been loaded: legacy pages ask it by `askConsent`. */
export function PrivacyQuestion({ isOpen, record, answer }: PrivacyQuestionProps) {
  const { t } = useI18nFormat();
  const { locale } = useSessionV1();
  const [isLoaded, setLoaded] = useState(false);
  const [isRead, setRead] = useState(false);
  const room = useWindowDimensions().height * 0.8 - AROUND;

  const policy = (
    <>
      <View style={{ height: Math.max(LEAST, Math.min(HEIGHT, room)) }}>
        <WebPage
          uri={`${appConfig.websiteUrl.privacyPolicy}${locale}&showTitle=${btoa('hide')}&showTime=show`}
          title={t('privacyPolicy')}
          problem={{ text: t('base.loadFailed'), retry: t('base.tryAgain') }}
          onLoadEnd={() => setLoaded(true)}
        />
      </View>
      <PressArea
        role="checkbox"
        aria-checked={isRead}
        disabled={!isLoaded}
        onPress={() => setRead(!isRead)}
        style={styles.consent}
      >
        <TickBox isChecked={isRead} />
        <Text style={styles.text}>{t('readPrivacyPolicyText')}</Text>
      </PressArea>
    </>
  );

  return (
    <QuestionV1
      title={t('privacyPolicy')}
      text={policy}
      isOpen={isOpen}
      isReady={isRead}
      work={record && (() => record(now()))}
      staysOpen
      answer={(isYes) => answer(isYes ? now() : undefined)}
    />
  );
}

const styles = myStyleSheet.create({
  consent: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 18, color: themeV1.fontPrimary },
});
