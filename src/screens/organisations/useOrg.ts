import { getOrgDetail, getOrgSingle } from '@/api/orgApi';
import { useFetched } from '@/core/fetch/useFetched';

/** An organisation, and whether the user belongs to it. Until that is known it counts as theirs, which gives fewer rights. */
export const useOrg = (orgId: string, { asksOnce = false } = {}) =>
  useFetched(
    orgId,
    async () => {
      const [org, own] = await Promise.all([getOrgDetail(orgId), getOrgSingle().catch(() => undefined)]);
      return { org, isOwn: !own?.id || own.id === orgId };
    },
    { asksOnce, isEmpty: ({ org }) => !org?.id },
  );
