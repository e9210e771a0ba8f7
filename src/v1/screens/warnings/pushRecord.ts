import { simpleActions } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import type { SysUserVO, WarnConfigV1 } from '@/v1/api/types';
import { editWarnSetting, getWarnSetting } from '@/v1/api/warning';
import { appConfig } from '@/v1/brand/appConfig';
import { languageListV1 } from '@/v1/brand/languageListV1';
import { commonV1Thunks } from '@/v1/core/commonV1Thunks';
import { setStorage } from '@/v1/core/storageV1';

/** The session and the storage hold what the server does. */
function keep(record: WarnConfigV1): WarnConfigV1 {
  store.dispatch(simpleActions.setWarnConfig(record));
  void setStorage({ key: 'warnConfig', data: record });
  return record;
}

/** The user's push settings, with whatever else the server keeps of them; what it lacks of the user is added. */
export async function pushRecord(signal: AbortSignal): Promise<WarnConfigV1> {
  const reply = (await getWarnSetting()) ?? {};
  const user: SysUserVO = store.getState().commonV1.userInfo;
  const record = {
    ...reply,
    userId: reply.userId || user.id,
    email: reply.email || user.email,
    // Owners belong to no organisation.
    orgCode: reply.orgCode || (user.roleType === 3 ? reply.orgCode : user.distributorCode),
    domain: reply.domain || appConfig.domain,
  };
  // What comes late must not take the place of what has been saved meanwhile.
  return signal.aborted ? record : keep(record);
}

/** Changes some of what the server holds; it takes the whole record. */
export async function savePushRecord(fields: WarnConfigV1): Promise<void> {
  const record = { ...store.getState().commonV1.warnConfig, ...fields };
  await editWarnSetting(record);
  keep(record);
}

const languages = languageListV1.map(({ value }) => value);

/** The language of the e-mails; without one the service writes in English, or in the first of an edition that has no English. */
export const mailLanguage = ({ warnLanguage }: WarnConfigV1): string =>
  warnLanguage || (languages.includes('en') ? 'en' : languages[0]);

/** Asks for the notification permission when warnings are pushed to the app. */
export const watchPushes = (warnConfig: WarnConfigV1): void => {
  void store.dispatch(commonV1Thunks.warnMsgSubscribe({ warnConfig, openAppSettings: true }));
};
