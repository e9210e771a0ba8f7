import { windowHeight, windowWidth } from '@/platform/windowSize';

/** A length of a layout drawn 375 wide, on this screen. On a large one it stops growing. */
export const scaled = (length: number): number => (length * Math.min(windowWidth, windowHeight, 480)) / 375;
