import { useNavigation } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { getExportLink } from '@/api/deviceOpsApi';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { DocumentView } from './DocumentView';
import { openFile } from './openFile';
import { documentAddress, useDocumentHost } from './useDocumentHost';
import { waitForFile } from './waitForFile';

/** All settings of a device as a document. The host writes it into the file store while it draws the page. */
export default function ExportSettingDoc() {
  const { t } = useI18nFormat();
  const navigation = useNavigation();
  const { deviceSn: sn = '' } = usePageParams('/screens/paramsController/exportSettingDoc');
  const { host, language, datePattern, color, token, odm } = useDocumentHost();
  const paddingBottom = useSafeBottomHeight();
  const [tries, setTries] = useState(0);
  const [isOpening, run] = useSubmit();

  const file = useFetched(
    sn || null,
    (signal) => waitForFile(() => `${dayjs().format('YYYY/MM/DD')}/setting/${language}/SN_${sn}.pdf`, signal),
    { asksOnce: true },
  );
  const tryAgain = () => {
    setTries(tries + 1);
    return file.reload();
  };

  useEffect(() => {
    if (sn) return;
    showToast(t('lackSN'));
    if (navigation.canGoBack()) navigation.goBack();
  }, [sn, t, navigation]);
  if (!sn) return null;

  const download = () =>
    void run(async () => {
      const store = await getExportLink(sn);
      openFile(`${host.endsWith(`//${store}/`) ? host : `https://${store}/`}${file.value}`, host);
    });

  return (
    <>
      <DocumentView
        key={tries}
        title={t('device.setting.modalTitle')}
        uri={documentAddress(host, {
          type: 'setting',
          sn,
          locale: language,
          dateFormatStr: datePattern,
          token,
          odmColor: color,
          loading: '0',
          odm,
        })}
        cover={file.state !== 'value' && <StateView of={{ ...file, reload: tryAgain }}>{() => null}</StateView>}
      />
      <View style={[styles.foot, { paddingBottom }]}>
        <Button title={t('downloadText')} disabled={file.state !== 'value'} loading={isOpening} onPress={download} />
      </View>
    </>
  );
}

const styles = myStyleSheet.create({ foot: { paddingHorizontal: 16, paddingTop: 12 } });
