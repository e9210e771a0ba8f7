interface Failure {
  info?: { description?: string };
  description?: string;
  msg?: string;
  message?: string;
}

/** The text for the user of whatever a request was rejected with: a text, an envelope, its `info`, or a record. */
export function failureText(failure: unknown): string {
  if (typeof failure === 'string') return failure;
  const { info, description, msg, message } = (failure ?? {}) as Failure;
  return info?.description || description || msg || message || '';
}
