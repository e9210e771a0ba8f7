/** Phones read codes by themselves. */
export async function loadReaderCore(): Promise<void> {}
