import { CloudError } from '@/api/CloudError';

/** A station that was sent without an answer: its name, and who had that name before. */
export interface UnansweredStation<Id> {
  current?: { name: string; before: readonly Id[] };
}

interface Cloud<Id> {
  /** The user's stations of this very name. Without them, none is ever taken for the new one. */
  named: (name: string) => Promise<readonly Id[] | undefined>;
  add: () => Promise<Id>;
  edit: (id: Id) => Promise<unknown>;
}

/** The legacy client gives a refusal as it came. Without an answer, what was sent may have arrived. */
export const mayHaveArrived = (failure: unknown) =>
  failure instanceof CloudError ? failure.mayHaveArrived : failure instanceof Error;

/** Creates a station and gives its id. One whose answer was lost is found again, and takes what has been changed since. */
export async function createOnce<Id>(
  unanswered: UnansweredStation<Id>,
  name: string,
  { named, add, edit }: Cloud<Id>,
): Promise<Id> {
  const find = async () => {
    if (!unanswered.current) return undefined;
    const { name: sent, before } = unanswered.current;
    return (await named(sent))?.find((id) => !before.includes(id));
  };
  let id = await find();
  if (id) {
    await edit(id);
  } else {
    const before = await named(name).catch(() => undefined);
    unanswered.current = before && { name, before };
    id = await add().catch(async (failure) => {
      if (!mayHaveArrived(failure)) unanswered.current = undefined;
      const found = await find().catch(() => undefined);
      if (!found) throw failure;
      return found;
    });
  }
  unanswered.current = undefined;
  return id;
}
