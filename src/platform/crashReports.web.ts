/** A browser's developer tools show its errors: nothing is reported. */
export function start(_apiKey: string): void {}

export function report(_error: unknown): void {}
