export interface WebPictureProps {
  /** Address of an SVG file. */
  uri: string;
  width: number;
  height: number;
  /** Tells screen readers what it shows. */
  label: string;
  onProblem: () => void;
}
