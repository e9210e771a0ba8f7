import { Component, type ReactNode } from 'react';
import * as crashReports from './crashReports';
import { LEAVE_MS } from './FadingLayer';
import { liveValue, useLiveValue } from './liveValue';

/** Draws a window that is to be seen while `isOpen`; its answer closes it. */
type Draw<Answer> = (answer: (value?: Answer) => void, isOpen: boolean) => ReactNode;

interface Layer {
  key: number;
  draw: Draw<unknown>;
  answer: (value?: unknown) => void;
  isOpen: boolean;
}

const layers = liveValue<readonly Layer[]>([]);
let lastKey = 0;

/**
 * Shows a window over everything until it answers; undefined when it is closed without, also by a reset to another
 * page. It lies outside of the pages: nothing in it can ask which page is in front.
 */
export const showLayer = <Answer,>(draw: Draw<Answer>): Promise<Answer | undefined> =>
  new Promise((resolve) => {
    const key = ++lastKey;
    const isMine = (layer: Layer) => layer.key === key;
    const answer = (value?: unknown) => {
      if (!layers.get().some((layer) => isMine(layer) && layer.isOpen)) return;
      layers.set(layers.get().map((layer) => (isMine(layer) ? { ...layer, isOpen: false } : layer)));
      // It stays while it fades.
      setTimeout(() => layers.set(layers.get().filter((layer) => !isMine(layer))), LEAVE_MS);
      resolve(value as Answer | undefined);
    };
    layers.set([...layers.get(), { key, draw, answer, isOpen: true }]);
  });

export function closeLayers(): void {
  for (const { answer } of layers.get()) answer();
}

/** Draws the layers, the latest on top; stands once in the root. */
export const Layers = () => useLiveValue(layers).map((layer) => <LayerBoundary {...layer} key={layer.key} />);

/** A layer that fails while it is drawn closes; the pages beneath go on. */
class LayerBoundary extends Component<Omit<Layer, 'key'>> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    crashReports.report(error);
    this.props.answer();
  }

  override render(): ReactNode {
    const { draw, answer, isOpen } = this.props;
    return !this.state.hasFailed && <Drawn draw={draw} answer={answer} isOpen={isOpen} />;
  }
}

const Drawn = ({ draw, answer, isOpen }: Omit<Layer, 'key'>) => draw(answer, isOpen);
