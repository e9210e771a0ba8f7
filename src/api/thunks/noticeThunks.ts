import { setLoading, updateunReadMessage } from '@/core/store/slices/noticeSlice';
import type { AppDispatch } from '@/core/store/store';
import { createLog } from '@/platform/log';
import { noRemind, queryUnreadCount } from '../messageApi';

const log = createLog('noticeThunks');

export const getMessageData = () => async (dispatch: AppDispatch) => {
  dispatch(setLoading(true));
  try {
    dispatch(updateunReadMessage(await queryUnreadCount()));
  } catch (error) {
    log.warn('The unread messages could not be counted:', error);
  } finally {
    dispatch(setLoading(false));
  }
};

export const postNoMindMessage = (messageId: string) => async (dispatch: AppDispatch) => {
  try {
    await noRemind({ messageId });
  } catch {
    return;
  }
  await dispatch(getMessageData());
};
