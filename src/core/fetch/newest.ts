/**
 * For a record that several places ask for: gives each of them the newest answer so far, so that an older one that comes
 * late replaces nothing. Without an answer it gives nothing.
 */
export function newest<Answer>() {
  let asked = 0;
  let held: { turn: number; answer?: Answer } = { turn: 0 };
  return async (question: Answer | Promise<Answer | null | undefined>): Promise<Answer | undefined> => {
    const turn = ++asked;
    const answer = await question;
    if (!answer) return undefined;
    if (turn > held.turn) held = { turn, answer };
    return held.answer;
  };
}
