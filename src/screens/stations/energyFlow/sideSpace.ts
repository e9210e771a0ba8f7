const WIDEST_DIAGRAM = 480;

/** Free space on either side of a diagram, which stays as narrow as on a large phone. */
export const sideSpace = (areaWidth: number) => Math.max(0, (areaWidth - WIDEST_DIAGRAM) / 2);
