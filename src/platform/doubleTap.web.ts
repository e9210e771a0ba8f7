/** As long as a double tap takes, in milliseconds, and as far as its second half may lie from the first. */
const TIME = 350;
const REACH = 30;

let last = { time: 0, x: 0, y: 0 };
window.addEventListener(
  'pointerdown',
  ({ timeStamp: time, clientX: x, clientY: y }) => {
    last = { time, x, y };
  },
  true,
);

function swallow(event: Event): void {
  event.preventDefault();
  event.stopPropagation();
}

/** Shields what a page or window brings under the finger, until a double tap would be over. */
export function noteArrival(): void {
  const shield = document.createElement('div');
  const [left, top] = [last.x - REACH, last.y - REACH].map((edge) => `${edge}px`);
  const size = `${2 * REACH}px`;
  Object.assign(shield.style, { position: 'fixed', zIndex: 10_000, left, top, width: size, height: size });
  for (const type of ['mousedown', 'click']) shield.addEventListener(type, swallow);
  // Beside an open dialog nothing can be pressed.
  ([...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body).append(shield);
  // A tap that waited while the page was drawn still comes before the timer.
  setTimeout(() => shield.remove(), last.time + TIME - performance.now());
}

/** The shield has caught it. */
export const isSecondTap = (): boolean => false;
