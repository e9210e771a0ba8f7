import { type DialogLook, dialogLook } from '@/components/kit/dialogs/dialogLook';
import { themeV1 } from '../brand/themeV1';

/** Dialogs of the legacy pages; their buttons are drawn by `QuestionV1`. */
export const dialogLookV1: DialogLook = {
  ...dialogLook,
  boxColor: themeV1.whiteColor,
  titleColor: themeV1.fontPrimary,
  contentColor: themeV1.fontSecondary,
  lineColor: themeV1.listLineColor,
};
