/** A generated file as the content server would send it. */
export interface ArtFile {
  body: Uint8Array;
  type: string;
}
