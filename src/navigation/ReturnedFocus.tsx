export const ReturnedFocus = () => null;
