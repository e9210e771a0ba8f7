import type { StyleProp, ViewStyle } from 'react-native';

export interface WebPageProps {
  uri: string;
  /** Names the page to screen readers. */
  title: string;
  /** Stands in place of a page that did not load, with a button that tries again. */
  problem: { text: string; retry: string };
  /** False keeps the page from going to this address. A browser does not ask. */
  mayOpen?: (url: string) => boolean;
  /** Height of the page's content, after loading and whenever it changes. A browser tells it of pages of its own host only. */
  onHeight?: (height: number) => void;
  /** Called when the page has loaded or failed to. */
  onLoadEnd?: () => void;
  style?: StyleProp<ViewStyle>;
}
