import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StorageUtils } from '@/core/session/StorageUtils';
import { createLog } from '@/platform/log';

const log = createLog('useSearchHistory');

const KEY = 'historyStationNames';
const MOST = 10;

/** The station names that were searched for last, newest first; all lists of stations share them. */
export function useSearchHistory() {
  const [texts, setTexts] = useState<readonly string[]>([]);

  useFocusEffect(
    useCallback(() => {
      StorageUtils.get<string[]>(KEY).then(
        (stored) => setTexts(Array.isArray(stored) ? stored.filter((text) => typeof text === 'string') : []),
        () => log.warn('The search history could not be read.'),
      );
    }, []),
  );

  const keep = (next: string[]) => {
    setTexts(next);
    StorageUtils.add(KEY, next).catch(() => log.warn('The search history could not be stored.'));
  };

  return {
    texts,
    add: (text: string) => {
      if (text && !texts.includes(text)) keep([text, ...texts].slice(0, MOST));
    },
    remove: (text: string) => keep(texts.filter((each) => each !== text)),
  };
}
