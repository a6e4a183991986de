import type { Ctx, Draw, Frame, Frames } from '../../../art/kit.ts';
import { faded, filtered, frame, layers, pictures, repeated, silhouette } from '../../../art/kit.ts';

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
  (ctx) => {
    ctx.save();
    ctx.translate(x, y);
    ctx.scale(scale, scale);
    figure(ctx, phase);
    ctx.restore();
  };

/** `names` frames that run through `count` pictures, each held equally long. */
export function acts(name: string, names: number, count: number, stage: Stage, figure: Figure): Frames {
  const shown = pictures(count, stage.w, stage.h, (phase) => onStage(stage, figure, phase));
  return held(name, names, shown);
}

export function held(name: string, names: number, shown: readonly Frame[]): Frames {
  const order = Array.from({ length: names }, (_, i) => shown[Math.floor((i * shown.length) / names)]!);
  return repeated(name, names, order);
}

/** It flares up, sinks to one side and loses its colour; the last picture can stand for long. */
export function falls(name: string, stage: Stage, figure: Figure): Frames {
  const steps = 5;
  const shown = Array.from({ length: steps }, (_, i): Frame => {
    const share = i / (steps - 1);
    const sunk = onStage(
      stage,
      (ctx, phase) => {
        ctx.rotate(share * share * 0.42);
        ctx.translate(0, share * 16);
        figure(ctx, phase);
      },
      share,
    );
    const pale = filtered(
      `grayscale(${(share * 0.7).toFixed(2)}) brightness(${(1.05 - share * 0.2).toFixed(2)})`,
      sunk,
    );
    const flash = faded(0.75 * (1 - share) ** 2, silhouette('#ffffff', sunk));
    return frame(stage.w, stage.h, i === steps - 1 ? pale : layers(pale, flash));
  });
  return held(name, 12, shown);
}
