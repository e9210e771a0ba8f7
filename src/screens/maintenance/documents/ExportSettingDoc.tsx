import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { getExportLink } from '@/api/deviceOpsApi';
import { DocumentView } from '@/components/documents/DocumentView';
import { documentAddress } from '@/components/documents/documentAddress';
import { openStored } from '@/components/documents/openFile';
import { useSerialNeeded } from '@/components/documents/useSerialNeeded';
import { Button } from '@/components/kit/Button';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePageParams } from '@/core/navigation/usePageParams';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useDocumentHost } from './useDocumentHost';
import { waitForFile } from './waitForFile';

/** All settings of a device as a document. The host writes it into the file store while it draws the page. */
export default function ExportSettingDoc() {
  const { t } = useI18nFormat();
  const { deviceSn: sn = '' } = usePageParams('/screens/paramsController/exportSettingDoc');
  const { host, page, language, datePattern, color, token, odm } = useDocumentHost();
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

  useSerialNeeded(sn);
  if (!sn) return null;

  const download = () =>
    void run(async () => {
      const store = await getExportLink(sn);
      openStored(store, file.value!, host);
    });

  return (
    <>
      <DocumentView
        key={tries}
        title={t('device.setting.modalTitle')}
        uri={documentAddress(page, {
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
