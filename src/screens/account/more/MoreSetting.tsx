import { useState } from 'react';
import { Card } from '@/components/kit/Card';
import { layoutStyles } from '@/components/kit/layoutStyles';
import { RefreshView } from '@/components/kit/RefreshView';
import { TouchRow } from '@/components/kit/TouchRow';
import { AppUpdateModal } from '@/components/update/AppUpdateModal';
import { build } from '@/core/config/build';
import { needUpdateVersion } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { downloadCentreUrl } from './downloadCentreUrl';

const log = createLog('MoreSetting');

const { officialWebsite } = appTheme.websiteUrl;

const openOutside = (address: string) => void open(address).catch(() => log.warn('The page could not be opened.'));

/** What concerns the client itself: sharing it, its terms, its versions. */
export default function MoreSetting() {
  const { t } = useI18nFormat();
  const { lastVersion, downloadUrl, locale } = useStore(({ app }) => app);
  const [isUpdateShown, setUpdateShown] = useState(false);
  const isOutdated = !!lastVersion && needUpdateVersion(lastVersion, build.VERSION_NAME);
  const hideUpdate = () => setUpdateShown(false);

  const checkForUpdate = () => {
    if (isOutdated) setUpdateShown(true);
    else showToast(t('directConnection.quickSetting.alreadyTheLatestVersion'));
  };

  return (
    <RefreshView hasPullRefresh={false}>
      <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
        <TouchRow title={t('setting.shareApp')} borderBottom onPress={() => navigate('/setting/share')} />
        <TouchRow title={t('setting.terms')} borderBottom onPress={() => navigate('/login/terms')} />
        <TouchRow title={t('setting.privacyPolicy')} borderBottom onPress={() => navigate('/login/privacyPolicy')} />
        {!!officialWebsite && (
          <TouchRow title={t('setting.officialWeb')} borderBottom onPress={() => openOutside(officialWebsite)} />
        )}
        {appTheme.showDownLoad && (
          <TouchRow title={t('setting.download')} borderBottom onPress={() => openOutside(downloadCentreUrl(locale))} />
        )}
        <TouchRow
          title={t('setting.checkForUpdate')}
          value={isOutdated ? t('newVersionFound') : `v${build.VERSION_NAME}`}
          valueStyle={isOutdated && styles.newVersion}
          onPress={checkForUpdate}
        />
      </Card>
      {has('feedback') && (
        <Card containerStyle={layoutStyles.container} contentStyle={layoutStyles.content}>
          <TouchRow title={t('setting.feedback')} onPress={() => navigate('/setting/feedback')} />
        </Card>
      )}
      <AppUpdateModal
        visible={isUpdateShown}
        version={lastVersion}
        downloadUrl={downloadUrl}
        onClose={hideUpdate}
        onBackdropPress={hideUpdate}
      />
    </RefreshView>
  );
}

// Small, since it stands beside a long title.
const styles = myStyleSheet.create({ newVersion: { fontSize: 12, color: appTheme.buttonColor } });
