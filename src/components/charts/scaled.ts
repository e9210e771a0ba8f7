import { windowHeight, windowWidth } from '@/platform/windowSize';

/** A length of a layout drawn 375 wide, on this screen. A wide window counts by its height. */
export const scaled = (length: number): number => (length * Math.min(windowWidth, windowHeight)) / 375;
