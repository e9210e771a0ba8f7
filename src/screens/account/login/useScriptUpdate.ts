import { useEffect, useState } from 'react';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { createLog } from '@/platform/log';
import { showNotice } from '@/platform/notices';
import { apply, check } from '@/platform/updates';

const log = createLog('useScriptUpdate');

/** Looks once for newer scripts, and starts the client again with them when the user wants it. */
export function useScriptUpdate() {
  const [state, setState] = useState<'none' | 'offered' | 'updating'>('none');

  useEffect(() => {
    check()
      .then((isThere) => isThere && setState('offered'))
      .catch((error) => log.warn('The update channel did not answer:', error));
  }, []);

  const update = async () => {
    setState('updating');
    try {
      await apply();
    } catch (error) {
      log.warn('The update could not be applied:', error);
      showNotice(i18nFormat('base.nework_error'));
    }
    setState('none');
  };

  return { state, update, dismiss: () => setState('none') };
}
