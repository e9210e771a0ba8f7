import { mayHaveArrived } from '@/api/CloudError';
import { getOwnerStationDetail, getStationList } from '@/api/ownerStationApi';
import { patience } from '@/api/patience';
import { getDisStationDetail, getStationCardList } from '@/api/stationApi';
import { wholePage } from '@/api/wholePage';

/** An owner's stations of this very name. */
export async function ownStationsNamed(name: string): Promise<string[]> {
  const found = await getStationList({ searchFilter: name }, patience);
  return found.filter(({ stationName }) => stationName === name).map(({ _id }) => _id);
}

/** An installer's stations of this very name; nothing where more have a similar one than one page shows. */
export async function stationsNamed(name: string): Promise<string[] | undefined> {
  const everywhere = { orgSearch: '', stationTypeIds: [], followSearch: false, status: 'ALL' as const };
  const firstPage = { sortField: 'joinGridDate', sortRule: 'DESC' as const, pageNo: 1, pageSize: 50 };
  const reply = await getStationCardList({ ...everywhere, ...firstPage, nameSearch: name }, patience);
  const { content, totalPageCount } = wholePage(reply?.pageVO ?? {});
  if (totalPageCount > 1) return undefined;
  return content.filter(({ stationName }) => stationName === name).map(({ stationId }) => stationId);
}

/** Whether a station is still there; somebody may have renamed it since it had this name. */
export async function isStationListed(stationId: string, name: string, isOwner: boolean): Promise<boolean> {
  const detail = isOwner ? getOwnerStationDetail : getDisStationDetail;
  const station = await detail({ stationId }).catch((failure) => {
    // Of one that is gone the cloud refuses to tell.
    if (mayHaveArrived(failure)) throw failure;
  });
  const ids = await (isOwner ? ownStationsNamed : stationsNamed)(station?.name || name);
  return ids?.includes(stationId) ?? true;
}
