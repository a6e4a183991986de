type Picture = ImageBitmap | HTMLImageElement;

/** The picture on a canvas, with no side longer than this many pixels. */
export function shrinkPicture(picture: Picture, longestSide: number): HTMLCanvasElement {
  const { width, height } = picture;
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width * scale));
  canvas.height = Math.max(1, Math.round(height * scale));
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return canvas;
}
