import type { WifiNetwork } from './wifi.types';

/** A browser tells nothing about the Wi-Fi of its machine. */
export const isEnabled = async (): Promise<boolean> => true;

export const getNetworks = async (): Promise<WifiNetwork[]> => [];

export const getCurrentNetwork = async (): Promise<string | null> => null;
