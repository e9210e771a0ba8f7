import { navigationRef } from '@/core/navigation/rootNavigation';

/** What was pressed in pages, the latest last. Text fields don't count: on phones they would bring up the keyboard. */
const pressed = new Set<HTMLElement>();

const isInFront = (element: Element) => element.isConnected && !element.closest('[aria-hidden=true], [inert]');

/** A hidden element doesn't take the focus. */
function takesFocus(element: HTMLElement): boolean {
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

function takesAsTitle(heading: HTMLElement): boolean {
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  // The focus would round the corners of the title, which cuts what it holds.
  heading.style.borderRadius = '0';
  return takesFocus(heading);
}

/** Back to what has opened another page or a dialog; in a new page to its title, which is read out then. */
function findPlace(): void {
  const current = document.activeElement;
  if (current && current !== document.body && isInFront(current)) return;
  for (const element of pressed) if (!element.isConnected) pressed.delete(element);
  if ([...pressed].reverse().some((element) => isInFront(element) && takesFocus(element))) return;
  const headings = document.querySelectorAll<HTMLElement>('h1, [role=heading]');
  [...headings].some((heading) => isInFront(heading) && takesAsTitle(heading));
}

/** Once the browser has taken the focus from what is hidden now. */
const findPlaceSoon = () => requestAnimationFrame(() => setTimeout(findPlace));

const pageInFront = () => navigationRef.getCurrentRoute()?.key;

/** Leads the keyboard, and those who listen, from page to page. */
export function followPages(): void {
  const rememberPress = ({ target }: MouseEvent) => {
    const element = (target as HTMLElement).closest<HTMLElement>('button, [tabindex="0"]');
    if (!element || element.matches('input, textarea') || element.closest('dialog')) return;
    pressed.delete(element);
    pressed.add(element);
  };
  // Before the press leads away. Keys press by it as well.
  document.addEventListener('click', rememberPress, true);
  // A dialog that has led to another page gives the focus back to the page before.
  document.addEventListener('focusin', ({ target }) => {
    if (!isInFront(target as HTMLElement)) findPlaceSoon();
  });
  // The button that has opened a dialog may rest by now.
  document.addEventListener('close', findPlaceSoon, true);
  let page = pageInFront();
  navigationRef.addListener('state', () => {
    if (pageInFront() === page) return;
    page = pageInFront();
    findPlaceSoon();
  });
}
