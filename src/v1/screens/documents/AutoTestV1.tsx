import { ActivityIndicator } from 'react-native';
import { documentAddress } from '@/components/documents/documentAddress';
import { openFile } from '@/components/documents/openFile';
import { ReportView } from '@/components/documents/ReportView';
import { HeaderButton } from '@/components/header/HeaderButton';
import { useHeader } from '@/components/header/useHeader';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { useSubmit } from '@/core/fetch/useSubmit';
import { base64Codec } from '@/core/format/base64Codec';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { byteText } from '@/device/protocol/byteText';
import { getAutoTestExportLinkV1, getAutoTestStatus } from '@/v1/api/checks';
import { themeV1 } from '@/v1/brand/themeV1';
import { useSessionV1 } from '@/v1/core/session';
import { webHostV1 } from '@/v1/core/urlsV1';

/** What base64 cannot write goes as its bytes in UTF-8. */
const encoded = (text: string) => base64Codec.btoa(/[^\0-\xff]/.test(text) ? byteText(text) : text);

/** The report of the test that an inverter makes of itself on the grid. */
export default function AutoTestV1() {
  const { t } = useI18nFormat();
  const { deviceSn = '', deviceName } = usePageParams('/pages/controller/autoTest').deviceInfo;
  const { org, locale } = useSessionV1();
  const { timeFormat } = org;
  const host = webHostV1(useStore(({ commonV1 }) => commonV1.currentSite));
  const [isAsking, submit] = useSubmit();

  const download = () =>
    submit(async (signal) => {
      const { result } = await getAutoTestStatus({ deviceSn, timeFormat });
      if (signal.aborted) return;
      if (result === '-1') showToast({ title: t('checkWarn'), duration: 3000 });
      if (result === '1') showToast({ title: t('checking'), duration: 3000 });
      if (result !== '2') return;
      const address = await getAutoTestExportLinkV1({ sn: deviceSn, local: locale });
      if (!signal.aborted) openFile(address);
    });

  useHeader({
    right: (
      <HeaderButton label={t('downloadText')} onPress={() => void download()} isOnWhite>
        {isAsking ? (
          <ActivityIndicator color={themeV1.buttonColor} />
        ) : (
          <CustomIcon name="icon_app_download_24" size={22} color={themeV1.buttonColor} />
        )}
      </HeaderButton>
    ),
  });

  const uri = documentAddress(`${host}autoTest`, {
    deviceSn,
    deviceName: encoded(deviceName ?? ''),
    locale,
    timeFormat: timeFormat ?? '',
    color: base64Codec.btoa(themeV1.buttonColor),
  });
  return <ReportView key={deviceSn} uri={uri} title={t('autoTest')} />;
}
