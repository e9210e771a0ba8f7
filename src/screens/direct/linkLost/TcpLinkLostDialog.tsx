import { Platform } from 'react-native';
import { closeTcp } from '@/device/link/TcpClient';
import { LinkLostDialog } from './LinkLostDialog';
import { useLinkLost } from './useLinkLost';
import { useReconnect } from './useReconnect';

/**
 * Appears when the TCP link of a direct session breaks; not on iOS, where the next request just connects anew. On both
 * it tells when another device answers then.
 */
export default function TcpLinkLostDialog() {
  const { show, tellOther, ...link } = useReconnect({
    timeout: 5000,
    connect({ check }) {
      // What a page asks for by itself meanwhile would have its turn first.
      closeTcp();
      check();
    },
  });
  useLinkLost('tcp', () => Platform.OS !== 'ios' && show());
  useLinkLost('otherDevice', tellOther);
  return <LinkLostDialog {...link} />;
}
