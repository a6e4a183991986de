/** A generated file as the content server would send it. */
export interface ArtFile {
  body: Uint8Array;
  type: string;
}

/**
 * Answers atlases (json and page), single pictures, bitmap fonts, skeletons and sounds by their file name,
 * whatever folder stands before it; `undefined` when nobody drew it.
 */
export async function artFile(path: string): Promise<ArtFile | undefined> {
  void path;
  return undefined;
}
