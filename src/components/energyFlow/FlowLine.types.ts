/** Where the energy runs, seen from the outer node at which the path begins. */
export type FlowDirection = 'toCenter' | 'toSide' | 'stop' | '';

export interface FlowLineProps {
  width: number;
  height: number;
  /** SVG path data within width and height. */
  path: string;
  /** Length of the path. */
  length: number;
  /** "stop" shows no dash, an empty one lets it rest where the path begins. */
  direction: FlowDirection;
  color: string;
  /** Colour of the line beneath the dash, drawn faintly. */
  trackColor?: string;
  /** Draws a grey line only. */
  disabled?: boolean;
  /** Rounds the ends of the line. */
  roundTrack?: boolean;
}
