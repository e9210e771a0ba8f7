export interface MessageParams {
  'message/center': undefined;
  /** Alarms unless told otherwise; 2 is what the service tells everybody, 3 what it tells of orders. */
  'message/list': { messageType: 1 | 2 | 3 } | undefined;
  'message/setting': undefined;
  'message/lanselect': { language: { value: string } };
}
