/** A line of the diagram: its box, its path from the node to the inverter and the path's length. */
export interface DiagramLine {
  width: number;
  height: number;
  path: string;
  length: number;
}

/** Where a line bends it follows a quarter of a circle of radius 6. */
const BEND_LENGTH = 9.42;

/** From a node in a corner up or down, then across to the inverter. */
export function cornerLine(width: number, drop: number, side: 'left' | 'right', isBelow = false): DiagramLine {
  const across = width - 9;
  const height = drop + 9;
  const isLeft = side === 'left';
  const start = `M${isLeft ? 1.5 : width - 1.5},${isBelow ? height - 1.5 : 1.5}`;
  const bend = isLeft ? ',2.7,6,6,6h' : '-2.7,6-6,6h-';
  const bendUp = isLeft ? ',2.7-6,6-6h' : '-2.7-6-6-6h-';
  const path = isBelow ? `${start}V9c0-3.3${bendUp}${across}` : `${start}v${drop}c0,3.3${bend}${across}`;
  return { width, height, path, length: (isBelow ? height - 10.5 : drop) + BEND_LENGTH + across };
}

/** From the producers above the inverter straight down. */
export const lineFromAbove: DiagramLine = { width: 3, height: 39, path: 'M1.5,1.5v36', length: 36 };

/** From the load below the inverter straight up. */
export const lineFromBelow: DiagramLine = { width: 3, height: 53, path: 'M1.5,51.5V9', length: 42.5 };
