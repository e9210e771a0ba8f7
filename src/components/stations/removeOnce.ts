import { soon } from '@/core/fetch/soon';
import { hideNotices } from '@/platform/notices';
import { mayHaveArrived } from './createOnce';

/** What was deleted or left without an answer. */
const unanswered = new Set<string | number>();

/**
 * Deletes or leaves something, though the answer may get lost: then it has succeeded when the thing is listed no more.
 * So it has when a further try is refused, since the first one may have arrived late.
 */
export async function removeOnce(
  id: string | number,
  remove: () => Promise<unknown>,
  isListed: () => Promise<boolean>,
): Promise<void> {
  try {
    await remove();
  } catch (failure) {
    if (mayHaveArrived(failure)) unanswered.add(id);
    if (!unanswered.has(id) || (await soon(isListed())) !== false) throw failure;
    // The user was told that nobody answered, or that there is no such thing.
    hideNotices();
  }
  unanswered.delete(id);
}
