import { hideNotices } from '@/platform/notices';
import { mayHaveArrived } from './CloudError';

/** A station or the like that was sent without an answer: its name, and who had that name before. */
export interface Unanswered<Id> {
  current?: { name: string; before: readonly Id[] };
  /** Who had the name before could not be asked at the last try, and nothing was sent. */
  wasHeldBack?: boolean;
}

interface Cloud<Id> {
  /** Those of this very name, asked with `patience`. Without them, none is ever taken for the new one. */
  named: (name: string) => Promise<readonly Id[] | undefined>;
  add: () => Promise<Id>;
  edit: (id: Id) => Promise<unknown>;
}

/** Creates something and gives its id. What was made though the answer was lost is found again, and takes what has been changed since. */
export async function createOnce<Id>(
  unanswered: Unanswered<Id>,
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
    const before = await named(name).catch((failure) => {
      // Who is that badly connected may lose the next answer too, and would then make it twice. A second try goes on
      // all the same: the cloud may never tell.
      unanswered.wasHeldBack = !unanswered.wasHeldBack && mayHaveArrived(failure);
      if (unanswered.wasHeldBack) throw failure;
      return undefined;
    });
    unanswered.wasHeldBack = false;
    unanswered.current = before && { name, before };
    id = await add().catch(async (failure) => {
      if (!mayHaveArrived(failure)) unanswered.current = undefined;
      const found = await find().catch(() => undefined);
      if (!found) throw failure;
      // The user was told that nobody answered.
      hideNotices();
      return found;
    });
  }
  unanswered.current = undefined;
  return id;
}
