import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { Fetched } from '@/core/fetch/useFetched';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { useAccent } from '../kit/accent';
import { Empty } from '../kit/Empty';
import { LoadProblem } from '../kit/LoadProblem';
import { useLate } from '../kit/useLate';

interface StateViewProps<Value> {
  of: Pick<Fetched<Value>, 'state' | 'value' | 'hasFailed' | 'reload'>;
  /** Draws the value. */
  children: (value: NonNullable<Value>) => ReactNode;
  /** In place of the turning sign: what keeps its room while it waits. */
  waiting?: ReactNode;
  /** In place of the picture that tells of no data. */
  empty?: ReactNode;
  /** Why nothing could be had, where that is known better than that it has failed. */
  problem?: string;
  /** Within a card, not in the middle of a page. */
  isCard?: boolean;
  /** Height of what is shown in place of the value, so that nothing below moves. */
  height?: number;
}

/** What was asked of the server: waiting, its value, nothing, or a problem with a way to try again. */
export function StateView<Value>({
  of,
  children,
  waiting,
  empty = <Empty />,
  problem,
  isCard = false,
  height,
}: StateViewProps<Value>) {
  const { t } = useI18nFormat();
  const { state, value, hasFailed, reload } = of;
  const [isRetrying, run] = useSubmit();
  const retry = () => void run(reload);
  const isKnown = state === 'value' || state === 'empty';

  if (isKnown) {
    return (
      <>
        {hasFailed && (
          <View style={styles.strip}>
            <LoadProblem onRetry={retry} />
          </View>
        )}
        {state === 'value' ? children(value as NonNullable<Value>) : empty}
      </>
    );
  }
  const isWaiting = state === 'loading' || isRetrying;
  if (isWaiting && waiting) return waiting;
  if (!isWaiting && !isCard) {
    return <Empty hasFailed text={problem ?? t('base.loadFailed')} buttonText={t('base.tryAgain')} onPress={retry} />;
  }
  return (
    <View
      aria-busy={isWaiting}
      style={[isCard ? styles.card : styles.page, height !== undefined && { minHeight: height }]}
    >
      {isWaiting ? <Waiting /> : <LoadProblem onRetry={retry} />}
    </View>
  );
}

function Waiting() {
  const { t } = useI18nFormat();
  const { buttonColor } = useAccent();
  return useLate() && <ActivityIndicator size={30} color={buttonColor} aria-label={t('base.loading')} />;
}

const styles = myStyleSheet.create({
  page: { flexGrow: 1, minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  card: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
  strip: { paddingVertical: 8, paddingHorizontal: 16 },
});
