import { Accuracy, getCurrentPositionAsync, hasServicesEnabledAsync } from 'expo-location';
import type { Position } from './location.types';

const TIMEOUT = 60_000;

/** Whether the phone finds out its location at all, whatever single apps may. */
export const isLocationOn = (): Promise<boolean> => hasServicesEnabledAsync();

/** Where the phone is now. Needs the permission "location"; fails when no position is found within a minute. */
export async function getPosition(): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position found in time')), TIMEOUT);
  });
  try {
    const { coords } = await Promise.race([getCurrentPositionAsync({ accuracy: Accuracy.High }), timeout]);
    return { latitude: coords.latitude, longitude: coords.longitude };
  } finally {
    clearTimeout(timer);
  }
}
