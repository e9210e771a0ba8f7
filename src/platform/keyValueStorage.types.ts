export type StoredEntry = readonly [key: string, value: string | null];
