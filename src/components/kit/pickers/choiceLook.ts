import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

/** Colours of lists in which a tap chooses, for interfaces with a look of their own. */
export interface ChoiceLook {
  sheetColor: string;
  lineColor: string;
  textColor: string;
  descriptionColor: string;
  /** Six hexadecimal digits: the marked row's texts, and faintly its ground. */
  markColor: string;
}

/** The look of this edition. */
export const choiceLook: ChoiceLook = {
  sheetColor: appTheme.whiteColor,
  lineColor: appTheme.lineColor,
  textColor: ink.strong,
  descriptionColor: ink.weak,
  markColor: appTheme.buttonColor,
};
