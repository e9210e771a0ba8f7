import { Empty } from '@/components/kit/Empty';
import { OptionPage } from '@/components/pickers/OptionPage';
import { StateView } from '@/components/state/StateView';
import { useFetched } from '@/core/fetch/useFetched';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { usePresentChoice } from '@/core/navigation/answers';
import type { Router } from '@/device/link/routersIn';
import { readableText } from '@/device/protocol/byteText';
import { SignalSign } from './SignalSign';

interface NetworkListProps {
  read(signal: AbortSignal): Promise<Router[]>;
  onChoose(name: string): void;
}

const itemOf = (router: Router, index: number) => ({
  ...router,
  value: router.name || `hidden ${index}`,
  text: readableText(router.name) || '--',
});

/** The Wi-Fi networks that a device hears. One that hides its name can't be joined by it. */
export function NetworkList({ read, onChoose }: NetworkListProps) {
  const { t } = useI18nFormat();
  const networks = useFetched('networks', read);
  const present = usePresentChoice<string>()?.replace(/\0+$/, '');
  return (
    <StateView of={networks} empty={<Empty buttonText={t('base.tryAgain')} onPress={networks.reload} />}>
      {(routers) => (
        <OptionPage
          items={routers.map(itemOf)}
          isChosen={({ name }) => name !== '' && name === present}
          onChoose={({ name }) => name && onChoose(name)}
          onRefresh={networks.reload}
          endOf={({ bars, isLocked }) => <SignalSign bars={bars} isLocked={isLocked} />}
        />
      )}
    </StateView>
  );
}
