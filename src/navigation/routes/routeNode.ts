import type { StackNavigationOptions } from '@react-navigation/stack';
import type { CustomIconName } from '@/components/icons/CustomIcon';
import type { RouteName } from '@/core/navigation/RouteParams';
import type { TextKey } from '@/i18n/dictionary';
import { besidePage } from '@/platform/besidePage';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { legacyHeaderStyle, legacyHeaderTitleStyle } from './legacyHeaderStyles';

export interface TabIcons {
  selected: string;
  unselected: string;
}

export interface RouteOptions extends Omit<StackNavigationOptions, 'title'> {
  /** The key of the title, translated when the page is shown. */
  title?: TextKey | '';
  /** The glyphs of the page's tab. */
  tabIcons?: TabIcons;
}

interface ShownParams {
  id?: string;
  /** Those of the tab that is to be in front. */
  params?: { id?: string };
  stationInfo?: { stationId?: string | number };
  deviceInfo?: { deviceSn?: string };
}

/** One node of the route table. */
export interface RouteNode {
  name: RouteName;
  /** A page unless told otherwise; "tab" and "drawer" show their children as bottom tabs. */
  type?: 'screen' | 'tab' | 'drawer';
  options?: RouteOptions;
  children?: RouteNode[];
  /** What a page of this route shows, where more than one may be open: going to another opens another page. */
  getId?: (page: { params?: ShownParams }) => string | undefined;
  /** "top": the children are tabs within the page. */
  tabBarPosition?: 'top';
}

const header: RouteOptions = {
  headerShown: true,
  headerTitleStyle: { fontSize: 18 },
  headerTitleAllowFontScaling: false,
  headerTitleAlign: 'center',
  // As wide as a button on either side: a long title ends before them.
  headerLeftContainerStyle: { minWidth: 56, paddingLeft: besidePage },
  headerRightContainerStyle: { minWidth: 56, paddingRight: besidePage },
  headerTitleContainerStyle: { flexShrink: 1, marginHorizontal: 0 },
};

/** A header in the edition's colour. */
export const ScreenOptions = (title: TextKey | '', tabIcons?: TabIcons): RouteOptions => ({
  ...header,
  title,
  tabIcons,
  headerTintColor: ink.paper,
  headerStyle: {
    height: 88,
    backgroundColor: appTheme.buttonColor,
    borderBottomColor: appTheme.buttonColor,
    shadowColor: appTheme.buttonColor,
    borderBottomWidth: 0,
    elevation: 0,
  },
});

/** The legacy interface's header. */
export const ScreenV1Options = (title: TextKey | '', tabIcons?: TabIcons): RouteOptions => ({
  ...header,
  title,
  tabIcons,
  headerTitleStyle: legacyHeaderTitleStyle,
  headerStyle: { height: 88, ...legacyHeaderStyle },
});

export const screen = (name: RouteName, title: TextKey | '', options?: RouteOptions): RouteNode => ({
  name,
  options: { ...ScreenOptions(title), ...options },
});

/** A page whose header lies over the picture of a camera. */
export const cameraScreen = (name: RouteName, title: TextKey): RouteNode => ({
  name,
  options: {
    ...header,
    title,
    headerTintColor: ink.paper,
    headerTransparent: true,
    headerStyle: { height: 88, backgroundColor: 'transparent' },
    // Also beside the picture in a wide window, where the header's white signs stand.
    cardStyle: { flex: 1, backgroundColor: ink.black },
  },
});

export const screenV1 = (name: RouteName, title: TextKey | ''): RouteNode => ({
  name,
  options: ScreenV1Options(title),
});

/** A page that draws its own top. */
export const fullScreen = (name: RouteName, options?: RouteOptions): RouteNode => ({
  name,
  options: { ...options, headerShown: false },
});

export const tabPage = (
  name: RouteName,
  title: TextKey,
  selected: CustomIconName,
  unselected: CustomIconName,
): RouteNode => ({ name, options: ScreenOptions(title, { selected, unselected }) });

/** The legacy glyphs come in pairs: chosen and at rest. */
export const tabPageV1 = (name: RouteName, title: TextKey, glyph: string): RouteNode => ({
  name,
  options: ScreenV1Options(title, { selected: `${glyph}_xuanzhong`, unselected: `${glyph}_moren` }),
});
