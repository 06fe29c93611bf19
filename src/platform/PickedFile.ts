/** A file from the device, as an upload takes it. */
export interface PickedFile {
  uri: string;
  mimeType: string;
  name: string;
  /** Draws the picture that is sent in its place, and tells where it lies. This takes its time: the upload does it. */
  prepare?: () => Promise<string>;
}
