import { Platform } from 'react-native';
import { getAfterStart } from './fetchAfterStart';

const beforeTheLink = [
  'directConnection/login',
  '/directConnection/bleConnection',
  '/directConnection/bleConnectionSearch',
];

/** The dialogs that a lost device link may open on this route. */
export function dialogsOn(routeName: string, isAndroid: boolean): { tcp: boolean; bluetooth: boolean } {
  const isDirect = routeName.includes('directConnection');
  return {
    tcp: isAndroid && isDirect,
    bluetooth: (isDirect && !beforeTheLink.includes(routeName)) || routeName === '/common/wifiList',
  };
}

/** Mounted, a dialog opens by itself when its link is lost. A browser follows Android, where both kinds exist. */
export function LinkLostDialogs({ routeName }: { routeName: string }) {
  const { tcp, bluetooth } = dialogsOn(routeName, Platform.OS !== 'ios');
  const code = getAfterStart();
  if (!code || (!tcp && !bluetooth)) return null;

  const { TcpLinkLostDialog, BleLinkLostDialog } = code.linkLostDialogs();
  return (
    <>
      {tcp && <TcpLinkLostDialog />}
      {bluetooth && <BleLinkLostDialog />}
    </>
  );
}
