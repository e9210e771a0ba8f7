import { quantityText } from '@/core/format/formatHelpers';

/** 100 % only when all is done. */
export const progressText = (part: number): string => quantityText(Math.trunc(part * 100), '%');
