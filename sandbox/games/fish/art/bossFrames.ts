import { frame, pictures } from '../../../art/frames.ts';
import type { Ctx, Draw, Frame, Frames } from '../../../art/frames.ts';
import { faded, filtered, silhouette } from '../../../art/kit/combine.ts';
import { moved } from '../../../art/kit/paint.ts';

/** Paints a boss around (0, 0); `phase` runs round from 0 to 1. */
export type Figure = (ctx: Ctx, phase: number) => void;

export interface Stage {
  w: number;
  h: number;
  /** Where the middle of the figure lies, if not in the middle of its frame. */
  x?: number;
  y?: number;
  scale?: number;
}

const onStage =
  ({ w, h, x = w / 2, y = h / 2, scale = 1 }: Stage, figure: Figure, phase: number): Draw =>
  (ctx) =>
    moved(ctx, [x, y, 0, scale], () => figure(ctx, phase));

/** `names` frames that run through `count` pictures, each held equally long. */
export function acts(name: string, names: number, count: number, stage: Stage, figure: Figure): Frames {
  const shown = pictures(count, stage.w, stage.h, (phase) => onStage(stage, figure, phase));
  return held(name, names, shown);
}

/** Each picture under equally many names. They count from 1: the app must take lists as they come. */
export function held(name: string, names: number, shown: readonly Frame[]): Frames {
  const picture = (i: number): Frame => shown[Math.floor((i * shown.length) / names)]!;
  return Object.fromEntries(Array.from({ length: names }, (_, i) => [`${name}${i + 1}`, picture(i)]));
}

/** A picture of a death: the figure flares up and loses its colour, as `move` puts it. `share` runs from 0 to 1. */
function dying(stage: Stage, figure: Figure, share: number, move: (ctx: Ctx) => void): Frame {
  const moved: Figure = (ctx, phase) => {
    move(ctx);
    figure(ctx, phase);
  };
  const body = onStage(stage, moved, share);
  const pale = filtered(`grayscale(${(share * 0.7).toFixed(2)}) brightness(${(1.05 - share * 0.2).toFixed(2)})`, body);
  return frame(stage.w, stage.h, pale, faded(0.75 * (1 - share) ** 2, silhouette('#ffffff', body)));
}

/** It sinks to one side; the last picture can stand for long. */
export function falls(name: string, stage: Stage, figure: Figure): Frames {
  const shown = [0, 0.45, 0.75, 1].map((share) =>
    dying(stage, figure, share, (ctx) => {
      ctx.rotate(share * share * 0.42);
      ctx.translate(0, share * 16);
    }),
  );
  return held(name, 12, shown);
}

/** It whirls away to nothing, for bosses that are gone with their last frame. */
export function vanishes(name: string, names: number, stage: Stage, figure: Figure): Frames {
  const steps = 10;
  const shown = Array.from({ length: steps }, (_, i) => {
    const share = i / steps;
    return dying(stage, figure, share, (ctx) => {
      ctx.rotate(share * share * 5);
      ctx.scale(1 - share, 1 - share);
    });
  });
  return held(name, names, [shown[0]!, shown[0]!, ...shown]);
}
