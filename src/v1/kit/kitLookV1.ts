import { type KitLook, kitLook } from '@/components/kit/kitLook';
import { themeV1 } from '../brand/themeV1';

/** Menus and steps of the legacy pages. */
export const kitLookV1: KitLook = { ...kitLook, buttonColor: themeV1.buttonColor, fontTheme: themeV1.fontTheme };
