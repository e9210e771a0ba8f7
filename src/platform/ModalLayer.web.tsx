import { type CSSProperties, type KeyboardEvent, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { useBackKey } from './backKey';
import { FadingLayer, useStays } from './FadingLayer';
import type { ModalLayerProps } from './ModalLayer.types';

interface ReactDom {
  createPortal: (children: ReactNode, parent: Element) => ReactNode;
}
const { createPortal } = require('react-dom') as ReactDom;

/** Shows its content over the whole window. */
export function ModalLayer({ visible, onBack, children }: ModalLayerProps) {
  useBackKey(onBack, visible);
  if (!useStays(visible)) return null;
  return createPortal(<Layer visible={visible}>{children}</Layer>, document.body);
}

/** The held Enter that has opened a dialog would also press its first button, unread. */
function ignoreHeldEnter(event: KeyboardEvent): void {
  const isButton = (event.target as Element).tagName === 'BUTTON';
  if (isButton && event.repeat && event.key === 'Enter') event.preventDefault();
}

/** By its heading, else by what has opened it. A dialog that it holds has a name of its own. */
function nameDialog(dialog: HTMLDialogElement, opener: HTMLElement | null): void {
  if (dialog.querySelector('[role$="dialog"]')) return;
  const heading = dialog.querySelector('h1, h2, h3, [role="heading"]')?.textContent;
  const name = heading || (opener?.matches('button, [role]') && (opener.ariaLabel || opener.textContent));
  if (name) dialog.setAttribute('aria-label', name);
}

/** A dialog of the browser's own: it keeps the focus and shuts off what lies beneath, until it begins to fade. */
function Layer({ visible, children }: Omit<ModalLayerProps, 'onBack'>) {
  const element = useRef<HTMLDialogElement>(null);
  const [opener] = useState(() => document.activeElement as HTMLElement | null);

  useLayoutEffect(() => {
    const dialog = element.current;
    if (!visible || !dialog) return;
    nameDialog(dialog, opener);
    const hasFocus = () => dialog.contains(document.activeElement);
    const first = hasFocus() ? document.activeElement : dialog.querySelector('input, textarea, [tabindex]');
    dialog.showModal();
    (first as HTMLElement | null)?.focus();
    return () => {
      const hadFocus = hasFocus();
      dialog.close();
      if (hadFocus) opener?.focus({ preventScroll: true });
    };
  }, [visible, opener]);

  return (
    <dialog
      ref={element}
      inert={!visible}
      onCancel={(event) => event.preventDefault()}
      onKeyDownCapture={ignoreHeldEnter}
      style={wholeWindow}
    >
      <FadingLayer visible={visible}>{children}</FadingLayer>
    </dialog>
  );
}

const wholeWindow: CSSProperties = {
  position: 'fixed',
  inset: 0,
  zIndex: 9999,
  display: 'flex',
  width: '100%',
  maxWidth: 'none',
  height: '100%',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  overflow: 'hidden',
  background: 'none',
};
