let isDown = false;
for (const kind of ['mousedown', 'mouseup', 'dragend'])
  addEventListener(kind, () => (isDown = kind === 'mousedown'), true);

/**
 * Runs when the press is over that has just taken the focus from a text field, or at once without one. What is pressed
 * would miss the press if it moved or went before.
 */
export function afterPress(run: () => void): void {
  if (!isDown) run();
  // The click follows when the button has come up.
  else addEventListener('mouseup', () => setTimeout(run), { once: true, capture: true });
}
