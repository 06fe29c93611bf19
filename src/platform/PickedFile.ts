/** A file from the device, as an upload takes it. */
export interface PickedFile {
  uri: string;
  mimeType: string;
  name: string;
}
