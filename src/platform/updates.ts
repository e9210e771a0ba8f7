import { channel, checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

/** The channel over which this build gets new scripts, "" when it has none. */
export const getChannelName = (): string => channel ?? '';

/** Whether newer scripts than the running ones wait on the channel. */
export const check = async (): Promise<boolean> => isEnabled && (await checkForUpdateAsync()).isAvailable;

/** Fetches the newer scripts and starts again with them. */
export async function apply(): Promise<void> {
  await fetchUpdateAsync();
  await reloadAsync();
}
