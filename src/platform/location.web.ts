import type { Position } from './location.types';

const TIMEOUT = 60_000;

/** A browser does not tell. */
export const isLocationOn = async (): Promise<boolean> => true;

/** Where the browser is now; fails when the user refuses or no position is found within a minute. */
export const getPosition = (): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      (problem) => reject(new Error(problem.message)),
      { enableHighAccuracy: true, timeout: TIMEOUT },
    );
  });
