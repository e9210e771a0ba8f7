/** As JSON, without any field that holds a token or a password. */
export const withoutSecrets = (value: unknown): string =>
  JSON.stringify(value, (key, field) => (/token|pwd|password/i.test(key) ? undefined : field)) ?? '';
