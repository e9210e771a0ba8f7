import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import { DocumentView } from '@/components/documents/DocumentView';
import { documentAddress } from '@/components/documents/documentAddress';
import { openStored } from '@/components/documents/openFile';
import { useSafeBottomHeight } from '@/components/kit/useSafeBottomHeight';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { getExportLinkV1 } from '@/v1/api/checks';
import { useSessionV1 } from '@/v1/core/session';
import { webHostV1 } from '@/v1/core/urlsV1';
import { TButtonV1 } from '@/v1/kit/TButtonV1';

/** All settings of a device as a document. The host writes it into the file store while it draws the page. */
export function SettingDocument({ deviceSn }: { deviceSn: string }) {
  const { t } = useI18nFormat();
  const { user, locale } = useSessionV1();
  const host = webHostV1(useStore(({ commonV1 }) => commonV1.currentSite));
  const paddingBottom = useSafeBottomHeight();
  const [hasLoaded, setLoaded] = useState(false);
  const [isOpening, submit] = useSubmit();

  const download = () =>
    submit(async (signal) => {
      const store = await getExportLinkV1();
      if (!signal.aborted) openStored(store, `${dayjs().format('YYYY/MM/DD')}/settingExport/SN_${deviceSn}.pdf`, host);
    });

  return (
    <>
      <DocumentView
        title={t('exportPreView')}
        uri={documentAddress(`${host}pdfExport`, { roleType: String(user.roleType), deviceSn, locale: locale ?? '' })}
        onLoadEnd={() => setLoaded(true)}
      />
      <View style={[styles.foot, { paddingBottom }]}>
        <TButtonV1
          title={t('downloadText')}
          disabled={!hasLoaded}
          loading={isOpening}
          onPress={() => void download()}
        />
      </View>
    </>
  );
}

const styles = myStyleSheet.create({ foot: { paddingHorizontal: 16, paddingTop: 12 } });
