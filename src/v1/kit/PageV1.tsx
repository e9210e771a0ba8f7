import type { ComponentProps, ReactNode } from 'react';
import { PullRefresh } from '@/components/kit/PullRefresh';
import { useRefreshing } from '@/components/kit/useRefreshing';
import { StateView } from '@/components/state/StateView';
import type { Fetched } from '@/core/fetch/useFetched';
import { FormPageV1 } from './FormPageV1';

interface PageV1Props<Value> extends Pick<ComponentProps<typeof FormPageV1>, 'isBusy' | 'foot'> {
  of: Pick<Fetched<Value>, 'state' | 'value' | 'hasFailed' | 'reload'>;
  /** Draws the value. */
  children: (value: NonNullable<Value>) => ReactNode;
}

/** A scrolling legacy page of something fetched in all its states; a pull asks again. Fields stay above the keyboard. */
export function PageV1<Value>({ of, children, ...form }: PageV1Props<Value>) {
  const pull = useRefreshing(false, of.reload);
  return (
    <FormPageV1 {...form} refreshControl={<PullRefresh {...pull} />}>
      <StateView of={of}>{children}</StateView>
    </FormPageV1>
  );
}
