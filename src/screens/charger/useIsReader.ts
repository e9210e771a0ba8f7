import { useStore } from '@/core/store/store';

/** Visitors and demo accounts change nothing on a charger. */
export const useIsReader = (): boolean =>
  useStore(({ app }) => ['DEMO', 'VISITOR'].includes(app.appUserInfo.roleType ?? ''));
