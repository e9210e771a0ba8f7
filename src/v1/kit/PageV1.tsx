import type { ReactNode } from 'react';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { useRefreshing } from '@/components/kit/useRefreshing';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { FormPageV1 } from './FormPageV1';

interface PageV1Props<Value> {
  of: Pick<Fetched<Value>, 'state' | 'value' | 'hasFailed' | 'reload'>;
  /** Draws the value. */
  children: (value: NonNullable<Value>) => ReactNode;
  /** Buttons that stay in view below the page. */
  foot?: ReactNode;
}

/** A scrolling legacy page of something fetched in all its states; a pull asks again. Fields stay above the keyboard. */
export function PageV1<Value>({ of, children, foot }: PageV1Props<Value>) {
  const pull = useRefreshing(false, of.reload);
  return (
    <FormPageV1 foot={foot} refreshControl={<PullRefresh {...pull} />}>
      <StateView of={of}>{children}</StateView>
    </FormPageV1>
  );
}
