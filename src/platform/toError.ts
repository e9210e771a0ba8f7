/** Native packages also reject with texts or plain records. */
export const toError = (problem: unknown): Error =>
  problem instanceof Error ? problem : new Error((problem as { message?: string } | null)?.message ?? String(problem));
