import { AbstractText, CanvasTextMetrics, CanvasTextPipe, FillGradient, extensions, updateTextBounds } from 'pixi.js';
import type { ColorSource, Container, Text, TextDropShadow, TextStyleLineJoin, TextStyleOptions } from 'pixi.js';
import { isShown } from './isShown.ts';

/**
 * A text style as the configuration and the screens write it: the legacy flat form, with a list of colours for a
 * gradient. Styles in the renderer's own form pass unchanged.
 */
export interface TextStyleRecord extends Omit<TextStyleOptions, 'fill' | 'dropShadow' | 'tagStyles'> {
  fill?: TextStyleOptions['fill'] | ColorSource[];
  fillGradientStops?: number[];
  /** 0 from top to bottom, 1 from left to right. */
  fillGradientType?: 0 | 1;
  strokeThickness?: number;
  lineJoin?: TextStyleLineJoin;
  miterLimit?: number;
  dropShadow?: boolean | Partial<TextDropShadow> | null;
  dropShadowAlpha?: number;
  dropShadowAngle?: number;
  dropShadowBlur?: number;
  dropShadowColor?: ColorSource;
  dropShadowDistance?: number;
  tagStyles?: Record<string, TextStyleRecord>;
}

/** An outline with round corners: pointed letters would grow spikes. */
export const outline = (stroke: ColorSource, strokeThickness: number) =>
  ({ stroke, strokeThickness, lineJoin: 'round' }) as const;

const PIXELS_PER_POINT = 4 / 3;

/** Fonts that have the letters which the Latin fonts of the designs lack. */
const FALLBACK_FONTS = ['Noto Sans Khmer', 'Noto Sans Thai', 'sans-serif'];

export function toFontSize(size: number | string): number {
  if (typeof size === 'number') return size;
  const value = Number.parseFloat(size);
  return size.trim().endsWith('pt') ? value * PIXELS_PER_POINT : value;
}

/** The renderer keeps a texture for each gradient, so equal gradients are shared. */
const gradients = new Map<string, FillGradient>();

export function toGradient(colors: ColorSource[], stops?: number[], type: 0 | 1 = 0): FillGradient {
  const key = JSON.stringify([colors, stops, type]);
  let gradient = gradients.get(key);
  if (!gradient) {
    const last = colors.length - 1;
    gradient = new FillGradient({
      type: 'linear',
      start: { x: 0, y: 0 },
      end: type === 1 ? { x: 1, y: 0 } : { x: 0, y: 1 },
      colorStops: colors.map((color, index) => ({ offset: stops?.[index] ?? index / last, color })),
      textureSpace: 'local',
    });
    gradients.set(key, gradient);
  }
  return gradient;
}

function toFill(record: TextStyleRecord): TextStyleOptions['fill'] {
  const { fill } = record;
  if (!Array.isArray(fill)) return fill;
  const colors = fill as ColorSource[];
  return colors.length > 1 ? toGradient(colors, record.fillGradientStops, record.fillGradientType) : colors[0];
}

function toStroke(record: TextStyleRecord): TextStyleOptions['stroke'] {
  const { stroke, strokeThickness, lineJoin, miterLimit } = record;
  if (typeof stroke === 'object' && stroke !== null && !Array.isArray(stroke) && !('toHex' in stroke)) return stroke;
  if (!strokeThickness) return undefined;
  return {
    color: (stroke as ColorSource | undefined) ?? 0,
    width: strokeThickness,
    join: lineJoin ?? 'miter',
    ...(miterLimit !== undefined && { miterLimit }),
  };
}

function toDropShadow(record: TextStyleRecord): TextStyleOptions['dropShadow'] {
  const { dropShadow } = record;
  if (typeof dropShadow !== 'boolean') return dropShadow as TextStyleOptions['dropShadow'];
  return (
    dropShadow && {
      alpha: record.dropShadowAlpha ?? 1,
      angle: record.dropShadowAngle ?? Math.PI / 6,
      blur: record.dropShadowBlur ?? 0,
      color: record.dropShadowColor ?? 0,
      distance: record.dropShadowDistance ?? 5,
    }
  );
}

/** Translates the record's properties and leaves all others unset. */
function translate(record: TextStyleRecord): TextStyleOptions {
  const {
    fillGradientStops: _stops,
    fillGradientType: _type,
    strokeThickness: _thickness,
    lineJoin: _join,
    miterLimit: _limit,
    dropShadowAlpha: _alpha,
    dropShadowAngle: _angle,
    dropShadowBlur: _blur,
    dropShadowColor: _color,
    dropShadowDistance: _distance,
    tagStyles: _tags,
    ...rest
  } = record;
  const style: TextStyleOptions = {
    ...rest,
    fill: toFill(record),
    stroke: toStroke(record),
    dropShadow: toDropShadow(record),
  };
  if (record.fontFamily) style.fontFamily = [record.fontFamily, ...FALLBACK_FONTS].flat();
  if (record.fontSize !== undefined) style.fontSize = toFontSize(record.fontSize);
  for (const key of Object.keys(style) as (keyof TextStyleOptions)[]) {
    if (style[key] === undefined) delete style[key];
  }
  return style;
}

/** Every text style goes through here, whether a screen or the server wrote it. */
export function toTextStyle(record: TextStyleRecord): TextStyleOptions {
  const style = translate({ fontFamily: 'Arial', fontSize: 26, ...record });
  // Marks above and below Khmer and Thai letters reach out of the line and would be cut off.
  style.padding = Math.max(record.padding ?? 0, Math.ceil(Number(style.fontSize) / 3));
  // Khmer and Thai write no blanks, so a line must be allowed to end inside a run of letters.
  if (record.wordWrap) style.breakWords ??= true;
  if (record.tagStyles) {
    const tags = Object.entries(record.tagStyles).map(([tag, tagged]) => [tag, translate(tagged)]);
    style.tagStyles = Object.fromEntries(tags) as TextStyleOptions['tagStyles'];
  }
  return style;
}

/** Lowers the font size until the text is at most `width` wide; stops at `min` when nothing fits. */
export function fitFontSize(text: AbstractText, width: number, min = 8): void {
  while (text.width > width && text.style.fontSize > min) {
    const { fontSize } = text.style;
    // Measuring a size for the first time is slow, so the first step leads nearly to the end.
    const excess = Math.floor(fontSize * (1 - width / text.width));
    text.style.fontSize = Math.max(min, fontSize - Math.max(1, excess));
  }
}

/** Scales a text or picture down, in its proportions, until it is at most `width` wide. */
export function fitWidth(view: Container, width: number): void {
  fitBox(view, width, Infinity);
}

/**
 * The same for a box. Give a text's style `trim: true`: then its height is that of its letters, with the signs above and
 * below them in Khmer and Thai, and not that of an empty line.
 */
export function fitBox(view: Container, width: number, height: number): void {
  view.scale.set(1);
  view.scale.set(Math.min(1, width / view.width, height / view.height));
}

/** Each character is a letter of its own. */
const PLAIN = /^[ -~]*$/;
const WITHOUT_BLANKS = /[\u0E00-\u0EFF\u1000-\u109F\u1780-\u17FF]/;

/** In letters. Longer ones are rows of digits or laughter, which may break anywhere. */
const LONGEST_WORD = 12;
const NUMBERS_AND_WORDS = /[\p{N}.,]+|[^\p{N}.,]+/gu;
/** It ends the syllable before it, where the dictionary doesn't know the word. */
const LONE_CONSONANT = /^[\u0E01-\u0E2E\u1780-\u17A2]\p{M}*$/u;

/** True for Khmer, Thai and their like, whose lines break between words although nothing stands there. */
export const hasNoBlanks = (text: string): boolean => WITHOUT_BLANKS.test(text);

/** Breaks scripts without blanks between words, and everything else between letters. */
function splitLongToken(token: string): string[] {
  if (!hasNoBlanks(token) || !Intl.Segmenter) return CanvasTextMetrics.graphemeSegmenter(token);
  const parts: string[] = [];
  for (const { segment } of new Intl.Segmenter('km', { granularity: 'word' }).segment(token)) {
    for (const part of segment.match(NUMBERS_AND_WORDS) ?? []) {
      const letters = CanvasTextMetrics.graphemeSegmenter(part);
      if (LONE_CONSONANT.test(part) && parts.length) parts.push(parts.pop()! + part);
      else parts.push(...(letters.length > LONGEST_WORD ? letters : [part]));
    }
  }
  return parts;
}

// oxlint-disable-next-line typescript/unbound-method -- called with its pipe below
const hasChanged = CanvasTextPipe.prototype.validateRenderable;

const repaintMixin: object & ThisType<CanvasTextPipe> = {
  /**
   * Tells whether the whole scene's batches must be built anew. A changed text is painted here: it mostly gets its old
   * texture back, and then keeps its place in them. Otherwise the old one is free, to be drawn on by a filter or to be
   * destroyed, and no batch may still hold it.
   */
  validateRenderable(text: Text): boolean {
    if (!isShown(text) || !hasChanged.call(this, text)) return false;
    const quad = this['_getGpuText'](text);
    const { texture } = quad;
    this['_updateGpuText'](text);
    text._didTextUpdate = false;
    updateTextBounds(quad, text);
    return quad.texture !== texture;
  },
};

export function installTextExtensions(): void {
  extensions.mixin(CanvasTextPipe, repaintMixin);
  // It runs for each text that is measured, and takes long; most of them are amounts.
  const splitLetters = CanvasTextMetrics.graphemeSegmenter;
  CanvasTextMetrics.graphemeSegmenter = (text) => (PLAIN.test(text) ? text.split('') : splitLetters(text));
  CanvasTextMetrics.wordWrapSplit = splitLongToken;

  const text = Object.getOwnPropertyDescriptor(AbstractText.prototype, 'text')!;
  extensions.mixin(AbstractText, {
    get text() {
      return text.get!.call(this) as string;
    },
    // Texts come from tables by key; a missing one shows nothing instead of stopping the screen.
    set text(value: string | number | null | undefined) {
      text.set!.call(this, value ?? '');
    },
  });
}
