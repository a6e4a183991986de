import { frame, series } from '../frames.ts';
import type { Draw, Frames } from '../frames.ts';
import { clear, light } from './color.ts';
import { layers, placed } from './combine.ts';
import { dragonHead } from './dragon.ts';
import { glow, petal, sparkle } from './effects.ts';
import { linear, radial } from './paint.ts';
import { relief } from './relief.ts';
import { circle, Path2D } from './shapes.ts';
import { setFont } from './text.ts';
import { brick, brokenGlass, dish, dishLid, moodFace, tomato, tomatoSplash } from './thrown.ts';

/** Words of fire and gold, as they come before a dragon. */
const burningWord =
  (word: string, tones: readonly [string, string, string]): Draw =>
  (ctx, w, h) => {
    ctx.shadowColor = clear(tones[2], 0.95);
    ctx.shadowBlur = 14;
    relief({ round: 8, shine: 0.9, metal: 0.5, polish: 16, rim: 0.7, rimColor: [1, 0.6, 0.2] }, (own) => {
      setFont(own, h * 0.66, 900);
      own.textAlign = 'center';
      own.textBaseline = 'middle';
      own.lineJoin = 'round';
      own.lineWidth = h * 0.12;
      own.strokeStyle = '#5a0a08';
      own.strokeText(word, w / 2, h * 0.54, w * 0.94);
      own.fillStyle = linear(own, 0, h * 0.2, 0, h * 0.86, tones);
      own.fillText(word, w / 2, h * 0.54, w * 0.94);
    })(ctx, w, h);
  };

const snowflake =
  (kind: number): Draw =>
  (ctx, w, h) => {
    glow('sky', 0.5)(ctx, w, h);
    ctx.translate(w / 2, h / 2);
    ctx.strokeStyle = '#ffffff';
    ctx.lineCap = 'round';
    ctx.lineWidth = w * 0.07;
    const r = w * 0.42;
    for (let i = 0; i < 6; i++) {
      ctx.rotate(Math.PI / 3);
      const at = r * (kind ? 0.5 : 0.62);
      const branches = `M0 0V${-r}M0 ${-at}L${r * 0.26} ${-at - r * 0.22}M0 ${-at}L${-r * 0.26} ${-at - r * 0.22}`;
      ctx.stroke(new Path2D(branches));
    }
  };

const emberLine: Draw = (ctx, w, h) => {
  ctx.fillStyle = linear(ctx, 0, 0, w, 0, [
    clear('#ff5a1a', 0),
    clear('#ffb02a', 0.9),
    '#ffffff',
    clear('#ffb02a', 0.9),
    clear('#ff5a1a', 0),
  ]);
  ctx.fill(new Path2D(`M0 ${h / 2}Q${w / 2} ${h * 0.3} ${w} ${h / 2}Q${w / 2} ${h * 0.7} 0 ${h / 2}z`));
  ctx.fillStyle = radial(ctx, w / 2, h / 2, 0, w * 0.3, [clear(light('#ffb02a', 0.6), 0.8), clear('#ff6a1a', 0)]);
  ctx.fill(circle(w / 2, h / 2, w * 0.3));
};

/** What is thrown, hidden and written in a room; the loose pieces are named as the particles ask for them. */
export const roomExtras: Frames = {
  ...series('IconTomato', 6, 60, 60, tomato),
  ...series('IconBrick', 6, 60, 60, brick),
  TomatoExplode: frame(96, 96, tomatoSplash),
  BrokenGlass: frame(140, 140, brokenGlass),
  // Dish and lid share one centre, so each is transparent where the other is.
  // The countdown stands a lid's height above the row, so the lid has air that keeps it clear of the lifted ones.
  DiaBody: frame(320, 112, placed(20, 44, 280, 68, dish)),
  DiaHead: frame(250, 216, placed(0, 44, 250, 102, dishLid)),
  Emotion1Icon: frame(80, 80, moodFace(1)),
  dragonIcon: frame(110, 90, dragonHead),
  goldenText: frame(400, 120, burningWord('MIGHTY', ['#fff6c0', '#ffc42e', '#ff8a1a'])),
  dragonText: frame(400, 120, burningWord('DRAGON', ['#ffe08a', '#ff6a1a', '#c8141a'])),
  particleLineBossDragon: frame(64, 64, emberLine),
  ...series(
    'FishDieParticle4explode',
    3,
    64,
    64,
    (phase) => layers(glow('orange', 0.9 - phase * 0.5), sparkle('yellow', 5)),
    1,
  ),
  ...series('sakuraEffect', 25, 40, 40, (phase) => petal('pink', phase)),
};

/** The lights and faces that are not of one room only. */
export const loosePieces: Frames = {
  ...series('snowflake', 2, 30, 30, (_, kind) => snowflake(kind)),
  ...series('RedFishLight0type', 16, 64, 64, (phase) =>
    layers(glow('orange', 0.8 + 0.2 * Math.sin(phase * 2 * Math.PI)), sparkle('yellow')),
  ),
  ...Object.fromEntries([2, 3, 4, 5, 6].map((kind) => [`Emotion${kind}Icon`, frame(80, 80, moodFace(kind))])),
};
