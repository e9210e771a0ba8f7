export interface PickedFile {
  uri: string;
  name: string;
  /** The MIME type. */
  type: string;
}
