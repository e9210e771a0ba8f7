/** A browser has no safe place that lasts: secrets are gone after a reload. */
export const survivesRestart: boolean = false;

const values = new Map<string, string>();

export const get = async (key: string): Promise<string | null> => values.get(key) ?? null;

export async function set(key: string, value: string): Promise<void> {
  values.set(key, value);
}

export async function remove(key: string): Promise<void> {
  values.delete(key);
}
