import { ScrollView, Text, View } from 'react-native';
import { MenuCards, type MenuEntry } from '@/components/kit/MenuCards';
import { build } from '@/core/config/build';
import { needUpdateVersion } from '@/core/format/formatHelpers';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { usePageParams } from '@/core/navigation/usePageParams';
import { useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { open } from '@/platform/links';
import { createLog } from '@/platform/log';
import appTheme from '@/theme/appTheme';
import { has } from '@/theme/has';
import { AppIcon } from '@/theme/pictures/AppIcon';
import { QrImage } from '@/theme/pictures/QrImage';
import { appConfig } from '@/v1/brand/appConfig';
import { themeV1 } from '@/v1/brand/themeV1';
import { openEntry, useEntries } from '@/v1/core/menu';
import { offerUpdate } from '@/v1/core/offerUpdate';
import { useSessionV1 } from '@/v1/core/session';

const log = createLog('about');
const { officialWebsite, downloadUrl } = appConfig.websiteUrl;
const { APP_NAME, VERSION_NAME, VERSION_CODE } = build;
/** In place of the code that leads to the download, which such clients don't come from. */
const hasLogo = has('partnerStore');

const openDownloads = () => open(`${officialWebsite}/download/`).catch(() => log.warn('The page could not be opened.'));

/** The client itself: what the server's menu lists of it, its website and its version. */
export default function About() {
  const { t } = useI18nFormat();
  const { menuId = '312' } = usePageParams('/pages/about');
  const { isFull } = useSessionV1();
  const { lastVersion, currentSite } = useStore(({ commonV1 }) => commonV1);
  const isTest = currentSite === 'TEST';
  const isOutdated = !!lastVersion && needUpdateVersion(lastVersion, VERSION_NAME);
  const checkUpdate = () => (isOutdated ? void offerUpdate(true) : showToast(t('isNewVersion')));

  const entries: (MenuEntry | false)[] = [
    ...useEntries({ menuId }).map((entry) => ({ key: entry.menuId, title: entry.name, open: () => openEntry(entry) })),
    !!officialWebsite && {
      key: 'website',
      title: t('officialWebsite'),
      open: () => navigate('/pages/about/officialWebsite'),
    },
    appTheme.showDownLoad && { key: 'downloads', title: t('materialDownload'), open: openDownloads },
    isFull && {
      key: 'update',
      title: t('checkUpdate'),
      value: isOutdated ? t('newVersionFound') : undefined,
      open: checkUpdate,
    },
    isTest && {
      key: 'package',
      title: '当前安装包(仅测试环境下显示)',
      value: `v${VERSION_NAME}(${VERSION_CODE})`,
      open: checkUpdate,
    },
  ];

  return (
    <ScrollView>
      {isFull && (
        <View style={styles.head}>
          {hasLogo ? <AppIcon size={100} /> : <QrImage address={downloadUrl} size={150} />}
          <Text style={styles.name}>{hasLogo ? APP_NAME : `${t('qrDownLoad')}${APP_NAME}`}</Text>
          <Text style={styles.version}>{`v${VERSION_NAME}${isTest ? ` Build(${VERSION_CODE})` : ''}`}</Text>
        </View>
      )}
      <MenuCards cards={entries.filter((entry) => entry !== false).map((entry) => [entry])} />
    </ScrollView>
  );
}

const styles = myStyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingTop: themeV1.pagePadding, paddingHorizontal: themeV1.pagePadding },
  name: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: themeV1.fontPrimary },
  version: { fontSize: 12, lineHeight: 18, color: themeV1.fontSecondary },
});
