import { createDrawerNavigator } from '@react-navigation/drawer';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { windowWidth } from '@/platform/windowSize';
import { PageBoundary } from '../PageBoundary';
import { BottomTab } from '../tabs/BottomTab';
import { PowerStationList } from './PowerStationList';

const Drawer = createDrawerNavigator();

/** The owner's pages: bottom tabs, with the list of stations in a drawer beside them. */
export function DrawerNavigator() {
  const { t } = useI18nFormat();
  return (
    <Drawer.Navigator
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        drawerStyle: { backgroundColor: '#F2F2F2', width: (windowWidth * 307) / 375 },
        drawerStatusBarAnimation: 'fade',
        swipeEnabled: false,
        overlayAccessibilityLabel: t('base.close'),
      }}
      drawerContent={({ navigation }) => (
        <PageBoundary>
          <PowerStationList navigation={navigation} />
        </PageBoundary>
      )}
    >
      <Drawer.Screen name="owner" component={BottomTab} />
    </Drawer.Navigator>
  );
}
