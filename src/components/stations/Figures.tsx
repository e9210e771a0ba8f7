import type { ReactNode } from 'react';
import { View } from 'react-native';
import { LoadProblem } from '@/components/kit/LoadProblem';
import type { CardState } from '@/components/state/CardState';
import { myStyleSheet } from '@/core/style/myStyleSheet';

export interface FiguresProps extends CardState {
  children: ReactNode;
}

/** Figures that keep their room while they are on their way or could not be loaded. */
export const Figures = ({ state = 'value', onRetry, children }: FiguresProps) => (
  <View aria-busy={state === 'loading'}>
    <View
      style={[state === 'loading' && styles.loading, state === 'problem' && styles.hidden]}
      aria-hidden={state === 'problem'}
    >
      {children}
    </View>
    {state === 'problem' && (
      <View style={styles.problem}>
        <LoadProblem onRetry={onRetry} />
      </View>
    )}
  </View>
);

const styles = myStyleSheet.create({
  loading: { opacity: 0.4, pointerEvents: 'none' },
  hidden: { opacity: 0, pointerEvents: 'none' },
  problem: { ...myStyleSheet.absoluteFillObject, justifyContent: 'center' },
});
