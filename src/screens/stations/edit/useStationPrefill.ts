import dayjs from 'dayjs';
import { useState } from 'react';
import { getOrgSingle } from '@/api/orgApi';
import { getCustomSetting } from '@/api/userApi';
import { useFetched } from '@/core/fetch/useFetched';
import type { StationFields } from './stationForm';

async function homeOfUser(): Promise<Partial<StationFields>> {
  const settings = await getCustomSetting();
  const { region, regionName, timeZone, timeZoneName } =
    settings.find(({ businessId }) => businessId === 'user.setting')?.businessBodys ?? {};
  return {
    ...(region && { region: { text: regionName, value: region } }),
    ...(timeZone && { timeZone: { text: timeZoneName, value: timeZone } }),
  };
}

async function ownOrganisation(): Promise<Partial<StationFields>> {
  const { name, id } = await getOrgSingle();
  return { orgId: { text: name, value: id } };
}

/** What a new station has in common with its user. What can't be had is left to be filled in. */
export function useStationPrefill(isOwner: boolean): Partial<StationFields> {
  const [date] = useState(() => dayjs().format('YYYY-MM-DD'));
  const home = useFetched('home', homeOfUser, { asksOnce: true });
  const organisation = useFetched(isOwner ? null : 'organisation', ownOrganisation, { asksOnce: true });
  return { date, ...home.value, ...organisation.value };
}
