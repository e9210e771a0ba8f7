import { DefaultTheme } from '@react-navigation/native';
import appTheme from '@/theme/appTheme';

export const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, primary: appTheme.buttonColor, background: appTheme.bgColor },
};
