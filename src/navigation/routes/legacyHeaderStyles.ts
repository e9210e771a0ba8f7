import appTheme from '@/theme/appTheme';

export const legacyHeaderTitleStyle = { fontSize: appTheme.xlFontSize, fontFamily: appTheme.fontFamilyBold };

export const legacyHeaderStyle = {
  backgroundColor: appTheme.bgColor,
  borderBottomWidth: 0,
  elevation: 0,
  shadowOpacity: 0,
};
