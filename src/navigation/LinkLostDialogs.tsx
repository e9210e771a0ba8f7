import { useAfterStart } from './fetchAfterStart';

const beforeTheLink = [
  'directConnection/login',
  '/directConnection/bleConnection',
  '/directConnection/bleConnectionSearch',
];

/** The dialogs that a lost device link may open on this route. */
export function dialogsOn(routeName: string): { tcp: boolean; bluetooth: boolean } {
  const isDirect = routeName.includes('directConnection');
  return {
    tcp: isDirect,
    bluetooth: (isDirect && !beforeTheLink.includes(routeName)) || routeName === '/common/wifiList',
  };
}

export function LinkLostDialogs({ routeName }: { routeName: string }) {
  const { tcp, bluetooth } = dialogsOn(routeName);
  return (tcp || bluetooth) && <Dialogs tcp={tcp} bluetooth={bluetooth} />;
}

/** Mounted, a dialog opens by itself when its link is lost. */
function Dialogs({ tcp, bluetooth }: ReturnType<typeof dialogsOn>) {
  const code = useAfterStart();
  if (!code || code === 'failed') return null;
  const { TcpLinkLostDialog, BleLinkLostDialog } = code.linkLostDialogs();
  return (
    <>
      {tcp && <TcpLinkLostDialog />}
      {bluetooth && <BleLinkLostDialog />}
    </>
  );
}
