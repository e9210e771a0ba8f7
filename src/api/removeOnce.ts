import { changeOnce, type Tries } from './changeOnce';

const triesById = new Map<string | number, Tries>();

/** Deletes or leaves something, though the answer may get lost: then it is done when the thing is listed no more. */
export async function removeOnce(
  id: string | number,
  remove: () => Promise<unknown>,
  isListed: () => Promise<boolean>,
): Promise<void> {
  const tries = triesById.get(id) ?? {};
  triesById.set(id, tries);
  await changeOnce(tries, remove, async () => !(await isListed()));
  triesById.delete(id);
}
