import { useRef } from 'react';
import { useSubmit } from '@/core/fetch/useSubmit';
import type { IdV1 } from '@/core/navigation/params/v1/records';
import type { ChoiceV1 } from '@/v1/api/systemApiV1';
import { choose } from '@/v1/kit/questions';

/** Has one of a list of the server's chosen on a wheel. The list is asked for when it is first wanted; whoever has left the page by then sees no wheel. */
export function useWheelOf<Choice extends ChoiceV1>(getChoices: () => Promise<Choice[]>) {
  const [, run] = useSubmit();
  const known = useRef<Choice[]>([]);
  return async (present: IdV1 | undefined): Promise<Choice | undefined> => {
    const isThere = await run(async () => {
      if (known.current.length === 0) known.current = await getChoices();
    });
    return isThere ? choose(known.current, ({ id }) => String(id) === String(present)) : undefined;
  };
}
