import type { Canvas, ImageData } from '@napi-rs/canvas';
import sharp from 'sharp';

export type PictureFormat = 'png' | 'webp' | 'jpeg';

export const encode = (canvas: Canvas, format: PictureFormat): Promise<Uint8Array> => encoders[format](canvas);

/** A PNG of 256 colours: a third of the bytes for a face, but stripes in a large picture. */
export const encodeSmall = async (canvas: Canvas): Promise<Uint8Array> =>
  sharp(await encode(canvas, 'png'))
    .png({ palette: true })
    .toBuffer();

const encoders: Record<PictureFormat, (canvas: Canvas) => Promise<Uint8Array>> = {
  // Fast to write and about as small as the slow settings.
  png: (canvas) => canvas.encode('png', { compressionLevel: 1, filters: 0x10 }),
  jpeg: (canvas) => canvas.encode('jpeg', 90),
  webp,
};

/**
 * The kind of a page shows in how much of its painted area is opaque: whole scenes, buttons and letters, then figures,
 * then glows and water, which bear most.
 */
const QUALITIES = [
  { opaque: 0.995, quality: 82 },
  { opaque: 0.7, quality: 88 },
  { opaque: 0.4, quality: 75 },
  { opaque: 0, quality: 62 },
];
/** Alpha is kept in steps of so much. With larger ones, glows get rings. */
const ALPHA_STEP = 4;

async function webp(canvas: Canvas): Promise<Uint8Array> {
  const image = canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height);
  const opaque = opaquePart(image);
  const { quality } = QUALITIES.find((step) => opaque >= step.opaque)!;
  evenOutFaintColours(image);
  const { data, width, height } = image;
  for (let at = 3; at < data.length; at += 4) data[at] = Math.round(data[at]! / ALPHA_STEP) * ALPHA_STEP;
  return sharp(data, { raw: { width, height, channels: 4 } })
    .webp({ quality, smartSubsample: true })
    .toBuffer();
}

function opaquePart({ data }: ImageData): number {
  let [painted, opaque] = [0, 0];
  for (let at = 3; at < data.length; at += 4) {
    if (data[at]! > 0) painted++;
    if (data[at]! > 250) opaque++;
  }
  return painted ? opaque / painted : 1;
}

/** Pixels with less alpha take on the colour of their block. */
const FAINT = 48;
const BLOCK = 8;

/**
 * The canvas keeps colours multiplied with their alpha, so nearly transparent pixels come back with random ones. Nobody
 * sees these, but they would take a fifth of the file.
 */
function evenOutFaintColours(image: ImageData): void {
  for (let top = 0; top < image.height; top += BLOCK) {
    for (let left = 0; left < image.width; left += BLOCK) evenOutBlock(image, left, top);
  }
}

function evenOutBlock({ data, width, height }: ImageData, left: number, top: number): void {
  const [right, bottom] = [Math.min(left + BLOCK, width), Math.min(top + BLOCK, height)];
  const eachPixel = (use: (at: number, alpha: number) => void): void => {
    for (let y = top; y < bottom; y++) {
      for (let at = (y * width + left) * 4; at < (y * width + right) * 4; at += 4) use(at, data[at + 3]!);
    }
  };
  let [red, green, blue, weight] = [0, 0, 0, 0];
  eachPixel((at, alpha) => {
    red += data[at]! * alpha;
    green += data[at + 1]! * alpha;
    blue += data[at + 2]! * alpha;
    weight += alpha;
  });
  if (!weight) return;
  eachPixel((at, alpha) => {
    if (alpha >= FAINT) return;
    const own = alpha / FAINT;
    data[at] = data[at]! * own + (red / weight) * (1 - own);
    data[at + 1] = data[at + 1]! * own + (green / weight) * (1 - own);
    data[at + 2] = data[at + 2]! * own + (blue / weight) * (1 - own);
  });
}
