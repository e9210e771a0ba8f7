import { isLoaded, loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { createLog } from './log';

const log = createLog('fonts');

/** Gets a font from its file, which `require` names. */
export const loadFont = (family: string, file: number): Promise<void> => loadAsync({ [family]: file });

/** Gets a font unless it is there; true when text can be drawn in it. */
export function useFont(family: string, file: number): boolean {
  const [isReady, setReady] = useState(() => isLoaded(family));
  useEffect(() => {
    if (isReady) return;
    loadFont(family, file).then(
      () => setReady(true),
      (error) => log.warn(`The font ${family} could not be loaded:`, error),
    );
  }, [isReady, family, file]);
  return isReady;
}
