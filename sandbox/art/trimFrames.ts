import type { Frame, Frames } from './frames.ts';
import { painted } from './painted.ts';
import { surface } from './surface.ts';

/** Where a picture lies in the frame that it was cut out of. */
export interface Cut {
  x: number;
  y: number;
  w: number;
  h: number;
}

export interface TrimmedFrame extends Frame {
  cut?: Cut;
}

const FAINT = 4;

function cutOut({ w, h, draw, trim, bleed = false }: Frame, fine: number): TrimmedFrame {
  const canvas = surface(Math.round(w * fine), Math.round(h * fine));
  const ctx = canvas.getContext('2d');
  ctx.scale(canvas.width / w, canvas.height / h);
  draw(ctx, w, h);
  const [x, y, width, height] = trim
    ? painted(ctx.getImageData(0, 0, canvas.width, canvas.height), FAINT)
    : [0, 0, canvas.width, canvas.height];
  return {
    w: Math.max(1, width),
    h: Math.max(1, height),
    draw: (page) => page.drawImage(canvas, -x, -y),
    bleed,
    cut: { x, y, w: canvas.width, h: canvas.height },
  };
}

/** Paints the frames that are to be trimmed, so that only what is painted takes room on the page. */
export function trimFrames(frames: Frames, fine: number): Record<string, TrimmedFrame> {
  const done = new Map<Frame, TrimmedFrame>();
  return Object.fromEntries(
    Object.entries(frames).map(([name, frame]) => {
      const own = done.get(frame) ?? (frame.trim || fine !== 1 ? cutOut(frame, fine) : frame);
      done.set(frame, own);
      return [name, own];
    }),
  );
}
