import type { Account } from '../plant/facts';
import type { Plant } from '../plant/Plant';
import type { Routes } from './router';

/** Messages of the service and alarms of the account's stations that it has not read yet. */
function unread(plant: Plant, account: Account) {
  const isNew = ({ id }: { id: string }) => !account.read.has(id);
  const incidents = plant.stationsOf(account).flatMap(({ devices }) => devices.flatMap((device) => device.incidents));
  return { messages: plant.messages.filter(isNew), incidents: incidents.filter(isNew) };
}

export const messageRoutes: Routes = {
  read: {
    'GET /system/message/unread/count': ({ plant, account }) => {
      const { messages, incidents } = unread(plant, account);
      const last = messages.at(-1);
      return {
        allCount: messages.length + incidents.length,
        alarmCount: incidents.length,
        systemCount: messages.length,
        lastUserMessage: last && {
          _id: last.id,
          isRead: false,
          createDate: plant.timeFor(account, last.time),
          singleContent: { title: last.title, content: last.content },
        },
      };
    },
  },
  change: {
    'GET /system/message/remind': ({ account, query }) => {
      account.read.add(query.messageId);
    },
  },
};
