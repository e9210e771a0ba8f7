export const LOWEST = 100;
const ROOM_ABOVE = 150;

/** Where a button that stood so far above the window's bottom comes to rest after a drag of `dy` downwards. */
export const placeButton = (distance: number, dy: number, windowHeight: number): number =>
  Math.min(Math.max(distance - dy, LOWEST), windowHeight - ROOM_ABOVE);
