import { numberFormatter } from '@/core/format/formatHelpers';
import { useStore } from '@/core/store/store';

/** A number as the user's language writes it; stands inside a text. */
export function NumberFormatter(props: Parameters<typeof numberFormatter>[0]) {
  // The language is part of this slice: a new one writes every number anew.
  useStore((state) => state.app);
  return numberFormatter(props);
}
