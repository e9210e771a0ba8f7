import { build } from '@/core/config/build';
import basePalette from '@/theme/basePalette';
import { editions, legacyGuests } from '@/theme/editions';

/** What the legacy pages colour otherwise than the current ones, or colour alone. */
const base = {
  ...basePalette,
  lineColor: '#b9b9b9',
  errTipsColor: '#FF6961',
  successColor: '#45CB53',
  statusColor1: '#45cb53',
  statusColor2: '#ff6760',
  statusColor4: '#ffd167',
  inputNodeColor: '#60ECFF',
  meterNodeColor: '#44A484',
  batteryNodeColor: '#5FF943',
  loadNodeColor: '#F2800C',
  thirdNode: '#938AFF',
  tagColor: '#4f7c90',
  inputFocusColor: '#2743fd',
};

const { colors, legacy } = editions[legacyGuests[build.APP_ID] ?? build.HEADER_KEY];

/** Colours, sizes and fonts of the legacy interface in this edition. */
export const themeV1 = {
  ...base,
  fontTheme: colors.fontTheme,
  buttonColor: colors.buttonColor,
  buttonDisabledColor: '#E0E0E0',
  ...legacy?.colors,
};
