import { Empty } from '@/components/kit/Empty';
import { OptionPage } from '@/components/pickers/OptionPage';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { readFields } from '@/device/link/fields';
import { readRouters } from '@/device/link/readRouters';
import type { Router } from '@/device/link/routersIn';
import { readableText } from '@/device/protocol/byteText';
import { SignalSign } from './SignalSign';

async function readNetworks(signal: AbortSignal) {
  const { wifiName } = await readFields(['wifiName'], { signal });
  const held = String(wifiName ?? '').replace(/\0+$/, '');
  return { held, routers: await readRouters(signal) };
}

const itemOf = (router: Router, index: number) => ({
  ...router,
  value: router.name || `hidden ${index}`,
  text: readableText(router.name) || '--',
});

/** The Wi-Fi networks that the datalogger in session hears. One that hides its name can't be joined by it. */
export function RouterList({ onChoose }: { onChoose: (name: string) => void }) {
  const { t } = useI18nFormat();
  const networks = useFetched('routers', readNetworks, { isEmpty: ({ routers }) => routers.length === 0 });
  return (
    <StateView of={networks} empty={<Empty buttonText={t('base.tryAgain')} onPress={networks.reload} />}>
      {({ held, routers }) => (
        <OptionPage
          items={routers.map(itemOf)}
          isChosen={({ name }) => name !== '' && name === held}
          onChoose={({ name }) => name && onChoose(name)}
          onRefresh={networks.reload}
          endOf={({ bars, isLocked }) => <SignalSign bars={bars} isLocked={isLocked} />}
        />
      )}
    </StateView>
  );
}
