import { expect, test } from 'vitest';
import { readPicture } from './readPicture.ts';

const read = (file: File): Promise<string> => new Promise((resolve) => void readPicture(file, resolve));

/** A camera's picture with a note in the block where it writes the place. */
async function photo(width: number, height: number): Promise<File> {
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext('2d')!.fillRect(0, 0, width, height);
  const jpeg = new Uint8Array(await (await canvas.convertToBlob({ type: 'image/jpeg' })).arrayBuffer());
  const note = new TextEncoder().encode('Exif\0\0 taken at home');
  const block = [0xff, 0xe1, 0, note.length + 2, ...note];
  return new File([jpeg.slice(0, 2), new Uint8Array(block), jpeg.slice(2)], 'photo.jpg', { type: 'image/jpeg' });
}

test('a photo is sent small, and without the place where it was taken', async () => {
  const address = await read(await photo(3000, 1500));
  expect(atob(address.split(',')[1]!)).not.toContain('taken at home');
  const sent = await createImageBitmap(await (await fetch(address)).blob());
  expect([sent.width, sent.height]).toEqual([1024, 512]);
});

test('a file that is no picture gives no address', async () => {
  expect(await read(new File(['text'], 'picture.png', { type: 'image/png' }))).toBe('');
});
