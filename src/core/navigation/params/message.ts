import type { PageParams } from './PageParams';

export interface MessageParams {
  'message/center': PageParams;
  'message/list': PageParams;
  'message/setting': PageParams;
  'message/lanselect': PageParams;
}
