import { navigationRef } from '@/core/navigation/rootNavigation';

/** What had the keyboard's focus, the latest last. Text fields don't: on phones they would bring up the keyboard. */
const focused = new Set<HTMLElement>();

const isInFront = (element: Element) => element.isConnected && !element.closest('[aria-hidden=true], [inert]');

/** A hidden element doesn't take the focus. */
function takesFocus(element: HTMLElement): boolean {
  element.focus({ preventScroll: true });
  return document.activeElement === element;
}

function takesAsTitle(heading: HTMLElement): boolean {
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  return takesFocus(heading);
}

/** Back to what has opened another page; in a new page to its title, which is read out then. */
function enterPage(): void {
  const current = document.activeElement;
  if (current && current !== document.body && isInFront(current)) return;
  for (const element of focused) if (!element.isConnected) focused.delete(element);
  if ([...focused].reverse().some((element) => isInFront(element) && takesFocus(element))) return;
  const headings = document.querySelectorAll<HTMLElement>('h1, [role=heading]');
  [...headings].some((heading) => isInFront(heading) && takesAsTitle(heading));
}

const pageInFront = () => {
  const pages = navigationRef.getRootState();
  return pages?.routes[pages.index].key;
};

/** Leads the keyboard, and those who listen, from page to page. */
export function followPages(): void {
  document.addEventListener('focusin', ({ target }) => {
    const element = target as HTMLElement;
    if (element.matches('input, textarea') || element.closest('dialog')) return;
    focused.delete(element);
    focused.add(element);
  });
  let page = pageInFront();
  navigationRef.addListener('state', () => {
    if (pageInFront() === page) return;
    page = pageInFront();
    requestAnimationFrame(enterPage);
  });
}
