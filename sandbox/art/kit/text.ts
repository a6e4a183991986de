import type { Ctx, Draw } from '../frames.ts';
import { FONT_FAMILIES } from '../surface.ts';
import { linear } from './paint.ts';
import type { Stops } from './paint.ts';

export interface TextLook {
  /** Letter height in pixels; by default as large as the box allows. */
  size?: number;
  weight?: 500 | 700 | 900;
  fill?: Stops;
  stroke?: string;
  /** Width of the outline as a share of the letter height. */
  strokeWidth?: number;
  shadow?: string;
  align?: 'left' | 'center' | 'right';
}

export const GOLD_TEXT: TextLook = {
  fill: ['#fffde0', '#ffec8a', [0.5, '#ffcf33'], [0.56, '#f7a512'], '#ffdc63'],
  stroke: '#4f1d00',
  weight: 900,
};
const WHITE_TEXT: TextLook = { fill: ['#ffffff', '#e6e9ff'], stroke: 'rgba(20,5,50,0.75)', weight: 700 };

export function setFont(ctx: Ctx, size: number, weight = 700): void {
  ctx.font = `${weight} ${size}px ${FONT_FAMILIES}`;
}

/** One line in the middle of the box, made smaller when it is too wide. */
export function text(words: string, look: TextLook = WHITE_TEXT): Draw {
  return (ctx, w, h) => {
    const weight = look.weight ?? 700;
    let size = look.size ?? h * 0.72;
    setFont(ctx, size, weight);
    const edge = look.stroke ? (look.strokeWidth ?? 0.14) : 0;
    const room = w - size * edge;
    const width = ctx.measureText(words).width;
    if (width > room) size *= room / width;
    ctx.save();
    setFont(ctx, size, weight);
    ctx.textBaseline = 'alphabetic';
    ctx.textAlign = look.align ?? 'center';
    ctx.lineJoin = 'round';
    const x = look.align === 'left' ? 0 : look.align === 'right' ? w : w / 2;
    const y = h / 2 + size * 0.35;
    if (look.shadow) {
      ctx.shadowColor = look.shadow;
      ctx.shadowBlur = size * 0.15;
      ctx.shadowOffsetY = size * 0.06;
    }
    if (look.stroke) {
      ctx.strokeStyle = look.stroke;
      ctx.lineWidth = size * edge;
      ctx.strokeText(words, x, y);
      ctx.shadowColor = 'transparent';
    }
    ctx.fillStyle = linear(ctx, 0, y - size * 0.78, 0, y + size * 0.12, look.fill ?? ['#ffffff']);
    ctx.fillText(words, x, y);
    ctx.restore();
  };
}
