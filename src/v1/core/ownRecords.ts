import { useRoute } from '@react-navigation/native';
import { mayHaveArrived } from '@/api/CloudError';
import { pause } from '@/core/fetch/pause';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useResult } from '@/core/navigation/answers';
import { store } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import { updateSystemSetting } from '../api/systemApiV1';
import type { OrgVO, SysUserVO } from '../api/types';
import { updateUserInfo } from '../api/userApiV1';
import { commonV1Thunks } from './commonV1Thunks';

/** Changes fields of the user's own record and reads it again. A refusal rejects and shows nothing. */
export async function saveUser(fields: SysUserVO): Promise<void> {
  await updateUserInfo({ ...fields, id: store.getState().commonV1.userInfo.id }).catch((failure) => {
    // What got no answer may have been saved all the same.
    if (mayHaveArrived(failure)) void store.dispatch(commonV1Thunks.dispatchSetUserInfo());
    throw failure;
  });
  // What is saved holds, even if the record can't be had again.
  await store.dispatch(commonV1Thunks.dispatchSetUserInfo({ ...store.getState().commonV1.userInfo, ...fields }));
  await store.dispatch(commonV1Thunks.dispatchSetUserInfo());
}

/** Reads the user's own record again; rejects when it can't be had. */
export async function readUser(): Promise<SysUserVO> {
  const answer = await store.dispatch(commonV1Thunks.dispatchSetUserInfo()).unwrap();
  if (!answer) throw new Error('The record could not be had');
  return answer.userInfo;
}

/** Reads the record of the user's organisation again; rejects when it can't be had. */
export async function readOrg(): Promise<OrgVO> {
  const answer = await store.dispatch(commonV1Thunks.dispatchSetOrgInfo()).unwrap();
  if (!answer) throw new Error('The record could not be had');
  return answer.orgInfo;
}

/** Changes settings of the user's organisation, tells so where there is something to tell, and has it read again. */
export async function saveOrgSettings(fields: OrgVO, told?: string): Promise<void> {
  await updateSystemSetting({ ...fields, id: store.getState().commonV1.userInfo.orgId });
  if (told) showToast({ title: told, type: 'success' });
  // What is saved holds, even if the record can't be had again.
  await store.dispatch(commonV1Thunks.dispatchSetOrgInfo({ ...store.getState().commonV1.orgInfo, ...fields }));
  void store.dispatch(commonV1Thunks.dispatchSetOrgInfo());
}

/** For a page that chooses a setting: gives it to the page that asked or, with `isSetting`, saves it; then closes. */
export function useOrgChoice(told: string): [isBusy: boolean, give: (choice: OrgVO) => Promise<void>] {
  const { isSetting } = (useRoute().params ?? {}) as { isSetting?: boolean };
  const answer = useResult<OrgVO>();
  const [isBusy, submit] = useSubmit();
  const save = (choice: OrgVO) =>
    submit(async (signal) => {
      await saveOrgSettings(choice, told);
      await pause(500, signal);
    });
  const give = async (choice: OrgVO) => {
    if (!isSetting || (await save(choice))) answer(choice);
  };
  return [isBusy, give];
}
