const IMAGE = 0x2c;
const EXTENSION = 0x21;

/** The pixels of all frames together, read from the file's blocks without unpacking any of them. */
export function gifPixels(file: ArrayBuffer): number {
  const view = new DataView(file);
  /** Where the block behind a colour table begins, whose size stands in its flags. */
  const skipColours = (flagsAt: number, end: number): number => {
    const flags = view.getUint8(flagsAt);
    return end + (flags & 0x80 ? 3 << ((flags & 7) + 1) : 0);
  };
  let frames = 0;
  let at = skipColours(10, 13);
  while (at < view.byteLength) {
    const kind = view.getUint8(at);
    if (kind === IMAGE) {
      frames++;
      at = skipColours(at + 9, at + 10) + 1;
    } else if (kind === EXTENSION) at += 2;
    else break;
    // Pieces of data, each behind its length; an empty one ends them.
    while (at < view.byteLength && view.getUint8(at) > 0) at += view.getUint8(at) + 1;
    at++;
  }
  return frames * view.getUint16(6, true) * view.getUint16(8, true);
}
