import { Accent } from '@/components/kit/accent';
import { accentV1 } from '@/v1/brand/accentV1';
import type { Page } from './pages/PageTable';

const known = new Map<Page, Page>();

/** Gives the parts that a legacy page shares with the current interface the accent of its own. Always the same component for a page. */
export function withAccentV1(Component: Page): Page {
  const wrapped: Page =
    known.get(Component) ??
    ((props) => (
      <Accent value={accentV1}>
        <Component {...props} />
      </Accent>
    ));
  known.set(Component, wrapped);
  return wrapped;
}
