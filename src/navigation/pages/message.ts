import type { PageTable } from './PageTable';

export const messagePages = {
  'message/center': () => require('@/screens/messages/MessageCenter').default,
  'message/list': () => require('@/screens/messages/MessageList').default,
  'message/setting': () => require('@/screens/messages/PushSetting').default,
  'message/lanselect': () => require('@/screens/messages/PushLanguageSelect').default,
} satisfies PageTable;
