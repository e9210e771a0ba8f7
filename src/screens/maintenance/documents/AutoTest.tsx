import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { ink } from '@/theme/ink';
import { DocumentView } from './DocumentView';
import { Loader } from './Loader';
import { documentAddress, useDocumentHost } from './useDocumentHost';
import { useReportDownload } from './useReportDownload';

/** The host goes on drawing for a while after its page has loaded. */
const DRAWING_MS = 1500;

/** The report of the test that an inverter makes of itself on the grid. */
export default function AutoTest() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { sn, locale } = usePageParams('/screens/paramsController/autoTest');
  const { host, datePattern, color, token, odm } = useDocumentHost();
  const [isWaiting, download] = useReportDownload(sn, locale, host);
  // Each opening asks for the newest report.
  const [uri] = useState(() =>
    documentAddress(host, {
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

  const [hasLoaded, setLoaded] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (!hasLoaded) return;
    const timer = setTimeout(() => setDrawn(true), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded]);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton icon="icon_app_download_24" label={t('downloadText')} onPress={download}>
          {isWaiting ? <ActivityIndicator color={ink.paper} /> : undefined}
        </HeaderButton>
      ),
    });
  }, [navigation, t, download, isWaiting]);

  return (
    <DocumentView
      uri={uri}
      title={t('directConnection.autoTest.autoTestText')}
      onLoadEnd={() => setLoaded(true)}
      cover={!isDrawn && <Loader />}
    />
  );
}
