import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { documentAddress } from '@/components/documents/documentAddress';
import { ReportView } from '@/components/documents/ReportView';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { ink } from '@/theme/ink';
import { useDocumentHost } from './useDocumentHost';
import { useReportDownload } from './useReportDownload';

/** The report of the test that an inverter makes of itself on the grid. */
export default function AutoTest() {
  const { t } = useI18nFormat();
  const { sn, locale } = usePageParams('/screens/paramsController/autoTest');
  const { page, datePattern, color, token, odm } = useDocumentHost();
  const [isWaiting, download] = useReportDownload(sn, locale);
  // Each opening asks for the newest report.
  const [uri] = useState(() =>
    documentAddress(page, {
      v: String(Date.now()).slice(-8),
      type: 'autotest',
      sn,
      locale,
      color,
      timeFormart: datePattern,
      token,
      odm,
    }),
  );

  useHeader({
    right: (
      <HeaderButton icon="icon_app_download_24" label={t('downloadText')} onPress={download}>
        {isWaiting ? <ActivityIndicator color={ink.paper} /> : undefined}
      </HeaderButton>
    ),
  });

  return <ReportView uri={uri} title={t('directConnection.autoTest.autoTestText')} />;
}
