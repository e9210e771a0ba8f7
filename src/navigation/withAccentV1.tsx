import { Accent, accentOf } from '@/components/kit/accent';
import { themeV1 } from '@/v1/brand/themeV1';
import type { Page } from './pages/PageTable';

const accent = accentOf(themeV1.buttonColor);
const known = new Map<Page, Page>();

/** Gives the parts that a legacy page shares with the current interface the accent of its own. Always the same component for a page. */
export function withAccentV1(Component: Page): Page {
  const wrapped: Page =
    known.get(Component) ??
    ((props) => (
      <Accent value={accent}>
        <Component {...props} />
      </Accent>
    ));
  known.set(Component, wrapped);
  return wrapped;
}
