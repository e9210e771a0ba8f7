/** Counts what the user has pressed: what fails after a press is told, whatever was told before. */
export const presses = { count: 0 };

export function notePress(): void {
  presses.count++;
}
