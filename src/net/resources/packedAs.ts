import type { Texture } from 'pixi.js';
import { lostCode } from '../../core/utilities/loadCode.ts';

type Frames = Record<string, Texture>;

/** A page's picture with all frames where they were before, however `file` has them now. */
export async function packedAs(before: Frames, now: Frames, file: Blob): Promise<Blob> {
  const names = Object.keys(before);
  if (names.every((name) => now[name] && placeOf(now[name]) === placeOf(before[name]!))) return file;
  // Only a new page knows what has come in place of frames that are gone.
  const lost = names.find((name) => !now[name]);
  if (lost) lostCode.tell(lost);
  const page = await createImageBitmap(file);
  const { source } = before[names[0]!]!;
  const canvas = document.createElement('canvas');
  canvas.width = source.width * source.resolution;
  canvas.height = source.height * source.resolution;
  const context = canvas.getContext('2d')!;
  for (const name of names) if (now[name]) move(context, page, now[name], before[name]!);
  page.close();
  return new Promise((resolve, reject) =>
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('The page is too large')))),
  );
}

function placeOf({ frame, orig, trim, rotate, source }: Texture): string {
  const boxes = [frame, orig, trim ?? orig].flatMap(({ x, y, width, height }) => [x, y, width, height]);
  return [...boxes, rotate, source.width, source.height, source.resolution].join();
}

function move(context: CanvasRenderingContext2D, page: ImageBitmap, from: Texture, to: Texture): void {
  const [onOldPage, onNewPage] = [toPage(to), toPage(from)];
  const size = new DOMMatrix().scale(to.orig.width / from.orig.width, to.orig.height / from.orig.height);
  context.save();
  // Packers cut off margins, and beyond them lie other pictures.
  for (const [texture, matrix] of [
    [to, onOldPage],
    [from, onOldPage.multiply(size)],
  ] as const) {
    const { x, y, width, height } = texture.trim ?? texture.orig;
    context.setTransform(matrix);
    context.beginPath();
    context.rect(x, y, width, height);
    context.clip();
  }
  context.setTransform(onOldPage.multiply(size).multiply(onNewPage.inverse()));
  context.drawImage(page, 0, 0);
  context.restore();
}

/** From a place in a picture to the pixel of its page. Turned pictures lie on their right side. */
function toPage({ frame, trim, rotate, source }: Texture): DOMMatrix {
  const place = rotate ? [0, 1, -1, 0, frame.x + frame.width, frame.y] : [1, 0, 0, 1, frame.x, frame.y];
  return new DOMMatrix()
    .scale(source.resolution)
    .multiply(new DOMMatrix(place))
    .translate(-(trim?.x ?? 0), -(trim?.y ?? 0));
}
