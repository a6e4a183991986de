import { shrinkPicture } from '../core/utilities/shrinkPicture.ts';

/** Pixels of the longest side. */
const LONGEST_SIDE = 1024;

/**
 * A chosen picture as a data address; empty when it can't be read. It is painted anew: a photo tells where it was taken,
 * and whoever meets its owner has to load it.
 */
export async function readPicture(file: File, onRead: (address: string) => void): Promise<void> {
  onRead(await (file.type === 'image/gif' ? readFile(file) : repaint(file)));
}

async function repaint(file: File): Promise<string> {
  try {
    const picture = await createImageBitmap(file);
    const address = shrinkPicture(picture, LONGEST_SIDE).toDataURL(file.type, 0.9);
    picture.close();
    return address;
  } catch {
    return '';
  }
}

/** As it is, since a canvas would take the movement out of it. */
function readFile(file: File): Promise<string> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    // On a phone the file plugin's reader takes the place of the browser's. It has no other way to listen.
    reader.onloadend = () => resolve(typeof reader.result === 'string' ? reader.result : '');
    reader.readAsDataURL(file);
  });
}
