import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAccent } from '@/components/kit/accent';
import { MenuCards } from '@/components/kit/MenuCards';
import { PressArea } from '@/components/kit/PressArea';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import type { MenuItemV1 } from '@/core/store/slices/commonV1Slice';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { showToast } from '@/core/toast/Toast';
import { besidePage } from '@/platform/besidePage';
import { open } from '@/platform/links';
import { toError } from '@/platform/toError';
import { appConfig, hasSites } from '@/v1/brand/appConfig';
import { themeV1 } from '@/v1/brand/themeV1';
import { openEntry, useEntries } from '@/v1/core/menu';
import { useRoleType, useSessionV1 } from '@/v1/core/session';
import { signOut } from '@/v1/core/signOut';
import { IconV1 } from '@/v1/kit/IconV1';
import { tell } from '@/v1/kit/questions';
import { startWizard } from '@/v1/wizard/run';
import { ProfileCard } from './ProfileCard';

const ADD_STATION = '/pages/siteWizard/addStation';

const isTile = ({ componentId }: MenuItemV1) => Number(componentId) === 1;
const openDownloads = () =>
  open(appConfig.websiteUrl.downloadUrl).catch((failure) => showToast(toError(failure).message));

/** Who is logged in, and what the server's menu offers him beside the other tabs. */
export default function Personal() {
  const { t } = useI18nFormat();
  const { top } = useSafeAreaInsets();
  const { buttonColor } = useAccent();
  const { isFull } = useSessionV1();
  const { isDemoUser, isVisitor } = useRoleType();
  const entries = useEntries({ url: '/pages/userCenter' });

  /** Demo users are told that they may not. */
  const change = (act: () => void) => (isDemoUser ? void tell(t('remind'), t('noAuthor')) : act());
  const openTile = (entry: MenuItemV1) => {
    if (entry.url === ADD_STATION) change(() => startWizard('addStation', '/pages/userCenter'));
    else if (entry.url === '/pages/about/download') void openDownloads();
    else openEntry(entry);
  };
  const openCard = (entry: MenuItemV1) =>
    entry.url === '/pages/firmware' && !isFull
      ? navigate('/pages/firmware/historySingle', { menuId: entry.menuId })
      : openEntry(entry);

  const tiles = entries
    .filter(isTile)
    .filter(
      ({ url }) =>
        (hasSites || url !== '/pages/settings/siteSelect') && ((isFull && !isVisitor) || url !== ADD_STATION),
    );
  const cards = entries
    .filter((entry) => !isTile(entry))
    .map((entry) => [
      {
        key: entry.menuId,
        title: entry.name,
        icon: (
          <View style={styles.glyph}>
            <IconV1 name={entry.icon ?? ''} size={17} color={buttonColor} />
          </View>
        ),
        open: () => openCard(entry),
      },
    ]);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <ScrollView>
        <ProfileCard edit={isFull ? () => change(() => navigate('/pages/userCenter/accountInfoChange')) : undefined} />
        {tiles.length > 0 && (
          <View style={styles.tiles}>
            {tiles.map((entry) => (
              <PressArea key={entry.menuId} shade="icon" onPress={() => openTile(entry)} style={styles.tile}>
                <View style={styles.disc}>
                  <IconV1 name={entry.icon ?? ''} size={23} color={buttonColor} />
                </View>
                <Text style={styles.name}>{entry.name}</Text>
              </PressArea>
            ))}
          </View>
        )}
        <MenuCards cards={cards} />
      </ScrollView>
      <PressArea shade="area" onPress={signOut} style={styles.end}>
        <Text style={styles.signOut}>{t('signOut')}</Text>
      </PressArea>
    </View>
  );
}

const styles = myStyleSheet.create({
  page: { flex: 1, paddingHorizontal: besidePage },
  tiles: { flexDirection: 'row', paddingTop: 16, paddingHorizontal: 16 },
  tile: { flex: 1, alignItems: 'center', gap: 8 },
  disc: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    backgroundColor: themeV1.whiteColor,
  },
  name: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: themeV1.fontPrimary },
  // As wide where the server names a drawing that is not there.
  glyph: { width: 17 },
  end: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  signOut: { fontSize: 14, lineHeight: 20, color: themeV1.errTipsColor },
});
