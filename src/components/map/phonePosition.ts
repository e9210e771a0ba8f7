import { getPosition } from '@/platform/location';
import type { LngLat } from '@/platform/MapView.types';
import { ask } from '@/platform/permissions';

/** Where the phone is now. Asks the user first, and fails when they refuse. */
export async function phonePosition(): Promise<LngLat> {
  await ask('location');
  const { longitude, latitude } = await getPosition();
  return [longitude, latitude];
}
