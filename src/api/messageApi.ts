import type { UnreadSummary } from '@/core/store/slices/noticeSlice';
import apiRequest from './httpClient';
import type { Page, PageQuery } from './types';
import { wholePage } from './wholePage';

export const API = {
  unreadCount: '/system/message/unread/count',
  list: '/system/message/list',
  read: '/system/message/reads',
  readAll: '/system/message/readAll',
  remind: '/system/message/remind',
  delete: '/system/message/delete',
  getSetting: '/warn/config/_get',
  editSetting: '/warn/config/_edit',
};

export interface MessageRecord {
  _id: string;
  isRead: boolean;
  createDate: string;
  clientUTC?: string;
  singleContent: {
    title?: string;
    content?: string;
    extraInfo?: { warnId?: string; warnType?: string; stationName?: string; deviceSN?: string };
  };
}

/** 1 alarms, 2 system, 3 service. */
export type MessageType = 1 | 2 | 3;

/** How alarms are pushed. The server's record goes back whole, with whatever else it holds. */
export interface WarnPushConfig {
  enableSubscribeWarn: boolean;
  /** Levels joined by commas. */
  warnLevel: string | null;
  emailPushType?: string | null;
  systemMessagePushType?: string | null;
  warnLanguage: string;
  /** Channels joined by commas. */
  pushTo: string | null;
}

export const queryUnreadCount = () => apiRequest<UnreadSummary>({ url: API.unreadCount });

export const queryMessagelist = (params: PageQuery & { messageType: MessageType; nameSearch: string }) =>
  apiRequest<Page<MessageRecord> & { beginPageNum: number }>({ url: API.list, params }).then(wholePage);

export const read = (ids: string[]) => apiRequest({ url: API.read, method: 'post', data: ids });

/** Marks a message that the user has opened. Some accounts may not, which is nothing to tell them at each message. */
export const readOpened = (id: string) =>
  apiRequest({ url: API.read, method: 'post', data: [id], params: { notShowError: true } });

export const readAll = (params: { messageType: MessageType }) => apiRequest({ url: API.readAll, params });

/** The user wants to be reminded of this message no more. */
export const noRemind = (params: { messageId: string }) => apiRequest({ url: API.remind, params });

export const doDelete = (ids: string[]) => apiRequest({ url: API.delete, method: 'post', data: ids, retry: 0 });

export const queryMessageSetting = () => apiRequest<WarnPushConfig | null>({ url: API.getSetting });

export const editMessageSetting = (data: WarnPushConfig) => apiRequest({ url: API.editSetting, method: 'post', data });
