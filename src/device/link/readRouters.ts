import { ByteUtil } from '../protocol/ByteUtil';
import { type Router, routersIn } from './routersIn';
import { TcpClient } from './TcpClient';

/** Asks the datalogger in session which networks it hears. */
export async function readRouters(signal: AbortSignal): Promise<Router[]> {
  let routers: Router[] = [];
  const query = new ByteUtil().str2UintByteArray('Query Module Router Info?');
  await TcpClient('WIFI', query, {
    signal,
    updateHandler: (answer) => {
      routers = routersIn(answer);
    },
  });
  return routers;
}
