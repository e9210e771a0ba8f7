import { build } from '@/core/config/build';
import basePalette from '@/theme/basePalette';

/** What the legacy pages colour otherwise than the current ones, or colour alone. */
const base = {
  ...basePalette,
  lineColor: '#b9b9b9',
  errTipsColor: '#FF6961',
  successColor: '#45CB53',
  statusColor1: '#45cb53',
  statusColor2: '#ff6760',
  statusColor3: '#627199',
  statusColor4: '#ffd167',
  inputNodeColor: '#60ECFF',
  meterNodeColor: '#44A484',
  batteryNodeColor: '#5FF943',
  loadNodeColor: '#F2800C',
  thirdNode: '#938AFF',
  meterButton: '#7f74fe',
  meterBg: '#5c3bbc',
  tagColor: '#4f7c90',
  bgDefaultColor: 'rgba(231, 224, 236, 1)',
  inputFocusColor: '#2743fd',
  inverterShadow: '#dcdbd7',
};

interface Brand extends Partial<typeof base> {
  fontTheme: string;
  fontAncillary: string;
  bgSelectColor: string;
  buttonColor: string;
  buttonDisabledColor: string;
  fontBtnDisabled: string;
}

const makersOwn: Brand = {
  fontTheme: '#2743fd',
  fontAncillary: '#777cef',
  bgSelectColor: 'rgba(232, 222, 248, 1)',
  buttonColor: '#5350A9',
  buttonDisabledColor: '#adb0f0',
  fontBtnDisabled: '#d6d8f7',
};

/** By APP_ID; an edition that is not here looks like the maker's own. */
const brands: Partial<Record<string, Brand>> = {
  __UNI__R7T3V8X: {
    fontTheme: '#fe5000',
    fontAncillary: '#ff9c50',
    bgSelectColor: '#ffe7ba',
    buttonColor: '#fe5000',
    buttonDisabledColor: '#f89e6f',
    fontBtnDisabled: '#ffe7ba',
  },
  __UNI__H2J6L1N: {
    fontTheme: '#1354A6',
    fontAncillary: '#D84437',
    bgSelectColor: '#F7D4D2',
    buttonColor: '#D3291E',
    buttonDisabledColor: '#E0E0E0',
    fontBtnDisabled: '#ffffff',
  },
  __UNI__P9D4G7S: {
    fontTheme: '#3582fa',
    fontAncillary: '#3582fa',
    bgSelectColor: '#c5e5f9',
    buttonColor: '#3582fa',
    buttonDisabledColor: '#92bbe9',
    fontBtnDisabled: '#c5e5f9',
  },
  __UNI__E6Q3U2M: {
    fontTheme: '#F2800C',
    fontAncillary: '#F7A824',
    bgSelectColor: '#FEE47D',
    buttonColor: '#F7A824',
    buttonDisabledColor: '#E0E0E0',
    fontBtnDisabled: '#ffffff',
  },
  __UNI__N5V9H3C: {
    fontTheme: '#f15c24',
    fontAncillary: '#777cef',
    bgSelectColor: '#ffe7ba',
    buttonColor: '#f15a24',
    buttonDisabledColor: '#E0E0E0',
    fontBtnDisabled: '#ffffff',
  },
  __UNI__T8K1R4D: {
    fontTheme: '#0e6a38',
    fontAncillary: '#777cef',
    bgSelectColor: '#d2f3e2',
    buttonColor: '#0e6a38',
    buttonDisabledColor: '#E0E0E0',
    fontBtnDisabled: '#ffffff',
    meterBg: '#0e6a38',
  },
  __UNI__G2X7P6L: {
    fontTheme: '#F18C29',
    fontAncillary: '#ff9c50',
    bgSelectColor: '#ffe7ba',
    buttonColor: '#F18C29',
    buttonDisabledColor: '#E0E0E0',
    fontBtnDisabled: '#ffffff',
  },
};

/** Colours, sizes and fonts of the legacy interface in this edition. */
export const themeV1 = { ...base, ...(brands[build.APP_ID] ?? makersOwn) };
