/*
 * Builds the message lists of an account and keeps track of what it has read or deleted.
 * `messagesOf` derives the messages anew on each call from the plant's alarms and stored messages,
 * then applies the account's `read` and `deleted` sets. The change routes for messages therefore
 * only add ids to those sets, and the next read call shows the effect. Counts, lists and "read
 * all" go through the same function, so they agree on what is visible.
 */
import { alarmKinds } from '../plant/alarmKinds';
import { timeZoneName } from '../plant/regions';
import { alarmsOf } from './alarm';
import type { Call, Routes } from './router';

/** Alarms, what the service tells everybody, and what it tells one account of its orders. */
type MessageType = 1 | 2 | 3;

/** What the account has not deleted, the latest first. */
function messagesOf(call: Pick<Call, 'plant' | 'account'>, type: MessageType) {
  const { plant, account } = call;
  const alarms = alarmsOf(call).map(({ station, device, incident }) => ({
    _id: incident.id,
    createDate: station.timeText(incident.from),
    clientUTC: timeZoneName(station.facts.form.timeZoneId),
    singleContent: {
      title: '',
      content: alarmKinds[incident.code].name as string,
      extraInfo: {
        warnId: incident.id,
        warnType: alarmKinds[incident.code].level,
        stationName: station.facts.form.name,
        deviceSN: device.serial,
      },
    },
  }));
  // A message with an `accountId` is type 3, shown only to that account and only once the plant's
  // clock has reached its time. One without is type 2 and goes to everybody. `filter` makes a new
  // array, so the sort leaves `plant.messages` in its order.
  const others = plant.messages
    .filter(({ accountId, time }) =>
      accountId ? type === 3 && accountId === account.id && time <= plant.clock.now() : type === 2,
    )
    .sort((a, b) => b.time - a.time)
    .map(({ id, title, content, time }) => ({
      _id: id,
      createDate: plant.timeFor(account, time),
      singleContent: { title, content },
    }));
  return (type === 1 ? alarms : others)
    .filter(({ _id }) => !account.deleted.has(_id))
    .map((message) => ({ ...message, isRead: account.read.has(message._id) }));
}

const unread = (call: Pick<Call, 'plant' | 'account'>, type: MessageType) =>
  messagesOf(call, type).filter(({ isRead }) => !isRead);

export const messageRoutes: Routes = {
  read: {
    'GET /system/message/unread/count': (call) => {
      const [alarms, system, service] = ([1, 2, 3] as const).map((type) => unread(call, type));
      // Alarms are left out here. With no unread message of the other two types the value is
      // undefined, and JSON then omits the field.
      const [lastUserMessage] = [...service, ...system].sort((a, b) => b.createDate.localeCompare(a.createDate));
      return {
        allCount: alarms.length + system.length + service.length,
        alarmCount: alarms.length,
        systemCount: system.length,
        lastUserMessage,
      };
    },
    'GET /system/message/list': (call) => {
      const { messageType, nameSearch = '', pageNo, pageSize } = call.query;
      const [page, size] = [Number(pageNo), Number(pageSize)];
      // The search covers the whole content as JSON text, so an alarm is also found by its station
      // name or device serial.
      const found = messagesOf(call, Number(messageType) as MessageType).filter(({ singleContent }) =>
        JSON.stringify(singleContent).toLowerCase().includes(nameSearch.toLowerCase()),
      );
      // Pages count from 1: page 2 of size 10 takes items 10 to 19, and 25 matches make 3 pages.
      return {
        content: found.slice((page - 1) * size, page * size),
        totalPageCount: Math.ceil(found.length / size),
        beginPageNum: page,
      };
    },
    'GET /warn/config/_get': ({ account }) => account.pushing,
  },
  change: {
    'GET /system/message/remind': ({ account, query }) => {
      account.read.add(query.messageId);
    },
    'POST /system/message/reads': ({ account, body }) => {
      for (const id of body) account.read.add(id);
    },
    'GET /system/message/readAll': (call) => {
      for (const { _id } of unread(call, Number(call.query.messageType) as MessageType)) call.account.read.add(_id);
    },
    'POST /system/message/delete': ({ account, body }) => {
      // Hides the messages from this account alone; the plant's own records stay.
      for (const id of body) account.deleted.add(id);
    },
    'POST /warn/config/_edit': ({ account, body }) => {
      account.pushing = body;
    },
  },
};
