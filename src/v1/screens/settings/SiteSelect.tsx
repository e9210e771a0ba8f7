import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { SiteCard } from '@/components/pickers/SiteCard';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { answerOpener } from '@/core/navigation/answers';
import { simpleActions } from '@/core/store/slices/commonV1Slice';
import { store, useStore } from '@/core/store/store';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { createLog } from '@/platform/log';
import { themeV1 } from '@/v1/brand/themeV1';
import { commonV1Thunks } from '@/v1/core/commonV1Thunks';
import { rememberNothingV1 } from '@/v1/core/rememberLoginV1';
import { signOut } from '@/v1/core/signOut';
import { setStorage } from '@/v1/core/storageV1';
import { requestUrlV1 } from '@/v1/core/urlsV1';

const log = createLog('SiteSelect');

const regions = [
  { code: 'EU', title: 'siteEu', description: 'siteEUDesc' },
  { code: 'CN', title: 'siteCN', description: 'siteCNDesc' },
  { code: 'HK', title: 'siteHK', description: 'siteHKDesc' },
  { code: 'TEST', title: 'siteTest', description: 'siteTestDesc' },
] as const;
const offered = regions.filter(({ code }) => code !== 'TEST' || !requestUrlV1.includes('https'));

/** Chooses the region whose server is used. An account belongs to one region, so whoever is logged in is logged out. */
export default function SiteSelect() {
  const { t } = useI18nFormat();
  const { currentSite, token } = useStore(({ commonV1 }) => commonV1);
  const isChosen = useRef(false);

  const choose = async ({ code, title }: (typeof regions)[number]) => {
    if (isChosen.current) return;
    isChosen.current = true;
    // Before the login page reads it.
    if (code !== currentSite)
      await rememberNothingV1().catch(() => log.warn('The remembered login could not be forgotten.'));
    // First the end of the session: no other region may get its token.
    if (token) signOut();
    store.dispatch(simpleActions.setCurrentSite(code));
    // The notice of the server before says nothing of this one.
    store.dispatch(simpleActions.setAnnouncement({}));
    void store.dispatch(commonV1Thunks.getNotify());
    void setStorage({ key: 'currentSite', data: code });
    showToast({ title: t('siteSettingSuccess').replaceAll('xxx', t(title)), type: 'success' });
    if (!token) answerOpener({ isSiteChanged: true });
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {offered.map((region) => (
        <SiteCard
          key={region.code}
          title={t(region.title)}
          description={t(region.description)}
          isChosen={region.code === currentSite}
          onPress={() => choose(region)}
        />
      ))}
    </ScrollView>
  );
}

const styles = myStyleSheet.create({ page: { gap: 16, padding: themeV1.pagePadding } });
