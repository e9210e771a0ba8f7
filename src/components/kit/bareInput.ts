/** A text field without edges of its own, for boxes that show the focus themselves. */
export const bareInput = {
  minWidth: 0,
  padding: 0,
  // Without a style of its own the browser draws its ring at any width.
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const;
