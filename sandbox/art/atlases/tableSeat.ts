import { frame, series } from '../frames.ts';
import type { AtlasTable, Draw, Frames } from '../frames.ts';
import { medal } from '../kit/badges.ts';
import { closeButton } from '../kit/buttons.ts';
import { COLORS, dark, light } from '../kit/color.ts';
import type { ColorName } from '../kit/color.ts';
import { glyph } from '../kit/glyphs.ts';
import { filled, GOLD, linear, lined, shadowed } from '../kit/paint.ts';
import { plate } from '../kit/panels.ts';
import { circle, star } from '../kit/shapes.ts';
import { emotions } from './tableEmotions.ts';

const CLOCK_FRAMES = 61;

/** The ring around a seat's avatar runs empty; it turns from green to red. */
const clockRing = (phase: number): Draw => {
  const left = 1 - phase;
  const color = left > 0.5 ? COLORS.lime : left > 0.25 ? COLORS.yellow : COLORS.red;
  return (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2 - 5];
    ctx.lineCap = 'round';
    lined(ctx, circle(x, y, r), 'rgba(10,4,30,0.75)', 8);
    if (left <= 0) return;
    const start = -Math.PI / 2 + phase * Math.PI * 2;
    shadowed(ctx, color, 6, 0, () => {
      ctx.strokeStyle = linear(ctx, 0, 0, 0, h, [light(color, 0.5), color, dark(color, 0.2)]);
      ctx.lineWidth = 5;
      ctx.beginPath();
      ctx.arc(x, y, r, start, (Math.PI * 3) / 2);
      ctx.stroke();
    });
    filled(ctx, circle(x + Math.cos(start) * r, y + Math.sin(start) * r, 3), '#ffffff');
  };
};

/** The rings of the VIP categories 5 to 12: beads of light run around the avatar. */
const vipColors: ColorName[] = ['lime', 'teal', 'sky', 'blue', 'purple', 'pink', 'orange', 'red'];

const vipRing = (color: ColorName, phase: number): Draw => {
  const tone = COLORS[color];
  return (ctx, w, h) => {
    const [x, y, r] = [w / 2, h / 2, w / 2 - 6];
    shadowed(ctx, tone, 7, 0, () => {
      ctx.strokeStyle = linear(ctx, 0, 0, 0, h, [light(tone, 0.6), tone, dark(tone, 0.4), light(tone, 0.3)]);
      ctx.lineWidth = 4;
      ctx.stroke(circle(x, y, r));
    });
    for (let i = 0; i < 6; i++) {
      const angle = ((i + phase) / 6) * Math.PI * 2;
      ctx.fillStyle = i % 2 ? '#ffffff' : light(tone, 0.65);
      ctx.fill(star(x + Math.cos(angle) * r, y + Math.sin(angle) * r, 4, 5, 1.6, angle));
    }
  };
};

const vipRings = (): Frames =>
  Object.assign(
    {},
    ...vipColors.map((color, i) => series(`Vip${i + 5}_`, 10, 68, 68, (phase) => vipRing(color, phase))),
  );

const levelColors: ColorName[] = ['orange', 'purple', 'blue', 'green', 'red'];

/** What seats of table games are made of. */
export const tableSeat: AtlasTable = {
  AtlasCompoUserWait: Object.fromEntries(levelColors.map((color, i) => [`Level${i}`, frame(42, 24, plate(color))])),
  AtlasCompoPubAvatar: { Delete_mc: frame(30, 30, closeButton()), ...vipRings() },
  AtlasCompoUserInfoPlay: {
    ...series('CompoClockImage_', CLOCK_FRAMES, 80, 80, (_, i) => clockRing(i / (CLOCK_FRAMES - 1))),
    ...emotions.icons,
  },
  AtlasEmoticon: emotions.movies,
  AtlasBoardDefault: { OwerIcon: frame(72, 60, glyph('crown', GOLD, '#5a2500')) },
  AtlasFinishGame: {
    ToiNhat: frame(120, 120, medal(1)),
    ToiNhi: frame(120, 120, medal(2)),
    ToiBa: frame(120, 120, medal(3)),
    ToiBon: frame(120, 120, medal(4)),
  },
};
