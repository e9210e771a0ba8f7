import type { ComponentType } from 'react';

/** A dialog whose code is loaded when it is first shown, so that the page beneath appears sooner. */
export function onDemand<Props extends { visible?: boolean }>(load: () => ComponentType<Props>) {
  let Dialog: ComponentType<Props> | undefined;
  return (props: Props) => {
    if (props.visible) Dialog ??= load();
    return Dialog ? <Dialog {...props} /> : null;
  };
}
