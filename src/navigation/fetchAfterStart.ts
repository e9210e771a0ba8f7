import * as afterStart from './afterStart';

/** The code of everything but the first pages. A phone has it at hand. */
export type AfterStart = typeof afterStart;

export const fetchAfterStart = () => {};

export const getAfterStart = (): AfterStart | undefined => afterStart;

export const useAfterStart = (): AfterStart | 'failed' | undefined => afterStart;
