import { removeOnce } from '@/api/removeOnce';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { StationRecordV1 } from '@/core/navigation/params/v1/records';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { deleteStation, getStationListByOrgId, updateStationInfo } from '@/v1/api/station';
import type { OrgVO, SysUserVO } from '@/v1/api/types';
import { askToDelete } from '@/v1/kit/askToDelete';
import { maySaveStation, type StationAction } from '@/v1/stations/stationRights';

const questions = {
  delete: { title: 'deleteStationRemind', text: 'delStationDetailMsg', done: 'deleteSuccess' },
  unbind: { title: 'untieRemind', text: 'unbindRemind', done: 'untieSuccess' },
} as const;

/** Does what was pressed, after a question where it ends something; whether the station has left the user's list. */
export async function actOnStation(
  action: StationAction,
  { id, name, creatorId }: StationRecordV1,
  user: SysUserVO,
): Promise<boolean> {
  if (action === 'edit') {
    navigate('/pages/station/stationDetails/stationInfoEdit', {
      stationInfo: { id },
      previousRoute: '/pages/station/stationMonitor',
      canSave: maySaveStation(user),
    });
    return false;
  }
  const { title, text, done } = questions[action];
  const isOwner = user.roleType === 3;
  const unbind = () => updateStationInfo(isOwner ? { id, email: '', creatorId } : { id, distributorCode: '' });
  const remove = () => (action === 'delete' ? deleteStation([id]) : unbind());
  const isListed = async () => {
    const { orgInfo }: { orgInfo: OrgVO } = store.getState().commonV1;
    const listed = await getStationListByOrgId(isOwner ? { email: user.email } : { orgId: orgInfo.id });
    return listed.some((each) => String(each.id) === String(id));
  };
  const isGone = await askToDelete({
    title: i18nFormat(title),
    text: i18nFormat(text),
    label: i18nFormat('powerStationName'),
    name,
    work: () => removeOnce(id, remove, isListed),
  });
  if (isGone) showToast({ title: i18nFormat(done), type: 'success' });
  return isGone;
}
