import {
  AbstractText,
  AnimatedSprite,
  BitmapText,
  Color,
  FillGradient,
  Graphics,
  Matrix,
  Mesh,
  Sprite,
  ViewContainer,
} from 'pixi.js';
import type { Bounds, BoundsData, ColorSource, Container, NineSliceSprite, PointData, Text, Texture } from 'pixi.js';
import { SkeletonView } from '../../src/net/resources/SkeletonView.ts';
import type { Flock } from '../../src/ui/particles/Flock.ts';
import { QuadLayer } from '../../src/ui/particles/QuadLayer.ts';
import { pathTo } from '../benchParts.ts';
import { listens, SCREEN } from '../BenchScreen.ts';

/** Pixels. */
const ROUGH = 100;

/** Less can't be seen. */
const FAINT = 0.05;

/** What can be seen and tapped, by the labels that lead there. */
export type Scene = Map<string, string[]>;

/** Nothing for the whole. */
export const percent = (part: number, unit = ''): string => {
  const rounded = Math.round(part * 20) * 5;
  return rounded === 100 ? '' : ` ${rounded}%${unit}`;
};

/** Nothing for white. */
function colourOf(source: ColorSource): string {
  const hex = new Color(source).toHex();
  return hex === '#ffffff' ? '' : ` ${hex}`;
}

/** The colours of a drawing, and how many pictures of one colour follow each other, with the place of the last one. */
function coloursOf({ context }: Graphics): string {
  const parts: { colour: string; count: number; place?: string }[] = [];
  for (const { action, data } of context.instructions) {
    const colour = colourOf(action === 'texture' ? data.style : data.style.color);
    if (parts.at(-1)?.colour !== colour) parts.push({ colour, count: 0 });
    const part = parts.at(-1)!;
    part.count++;
    if (action === 'texture') part.place = ` up to ${Math.round(data.dx)},${Math.round(data.dy)}`;
  }
  return parts.map(({ colour, count, place = '' }) => colour + (count > 1 ? ` x${count}` : '') + place).join('');
}

/** An object's size, and how it is turned. */
function formOf({ a, b, c, d }: Matrix): string {
  const [wide, high] = [Math.hypot(a, b), Math.hypot(c, d)];
  const size = percent(wide) === percent(high) ? percent(wide) : percent(wide, ' wide') + percent(high, ' high');
  const angle = Math.round((Math.atan2(b, a) * 36) / Math.PI) * 5;
  return `${size}${a * d < b * c ? ' mirrored' : ''}${angle % 360 === 0 ? '' : ` ${(angle + 360) % 360}°`}`;
}

/** Its picture changes all the time, but it is the same animation. */
const isPlaying = (node: Container): boolean => node instanceof AnimatedSprite && node.playing && node.totalFrames > 1;

/** What an object shows by itself, without its children. */
function lookOf(node: Container, place: Matrix): string[] {
  if (node instanceof AbstractText) {
    if (node.text === '') return [];
    const { fontSize, fill, fontFamily } = (node as Text).style;
    const colour =
      colourOf(fill instanceof FillGradient ? fill.colorStops.at(-1)!.color : (fill as ColorSource)) ||
      colourOf(node.tint);
    return [
      `"${node.text}" ${Math.round(Number(fontSize) * Math.hypot(place.a, place.b))}px${colour}${node instanceof BitmapText ? ` ${String(fontFamily)}` : ''}`,
    ];
  }
  if (node instanceof Graphics) {
    const { width, height } = node.bounds;
    return width > 0
      ? [`shape ${Math.round(width)}x${Math.round(height)}${formOf(place)}${coloursOf(node)}${colourOf(node.tint)}`]
      : [];
  }
  // The bench has no skeletons, so only their places are known.
  if (node instanceof SkeletonView) return [`skeleton ${node.skeleton}${formOf(place)}`];
  const { texture } = node as NineSliceSprite;
  // What lies in space only holds the picture.
  if (!texture || texture.label === 'EMPTY' || !(node instanceof ViewContainer)) return [];
  const { src } = (texture.source.resource ?? {}) as { src?: string };
  const name = texture.label ?? src ?? `drawing ${Math.round(texture.width)}x${Math.round(texture.height)}`;
  const size = node instanceof Sprite ? '' : ` ${Math.round(node.width)}x${Math.round(node.height)}`;
  const tint = node.tint === 0xffffff ? '' : ` #${node.tint.toString(16).padStart(6, '0')}`;
  return [`${isPlaying(node) ? name.replace(/\d+$/, '…') : name}${size}${formOf(place)}${tint}`];
}

/** The borders of a picture or a shape, without its children. Those of a text are all at its place. */
function bordersOf(node: Container): { left: number; right: number; top: number; bottom: number } {
  if (node instanceof Graphics) return node.bounds;
  if (!(node instanceof Sprite)) return { left: 0, right: 0, top: 0, bottom: 0 };
  const { anchor, texture } = node;
  const { width, height } = texture.orig;
  const [left, top] = [-anchor.x * width, -anchor.y * height];
  return { left, right: left + width, top, bottom: top + height };
}

/** What a layer draws by itself on the screen: the names of its pictures, and roughly their middle. */
function picturesOf(layer: QuadLayer): { names: string[]; x: number; y: number } {
  const names = new Set<string>();
  const sum = { x: 0, y: 0, count: 0 };
  const draw = ({ label = 'drawing' }: Texture, _bounds: BoundsData, { tx, ty }: Matrix): void => {
    if (!SCREEN.contains(tx, ty)) return;
    names.add(label.replace(/\d+$/, '…'));
    Object.assign(sum, { x: sum.x + tx, y: sum.y + ty, count: sum.count + 1 });
  };
  const own = Object.assign(layer as unknown as { fill(): void }, { draw, claim: () => undefined });
  own.fill();
  for (const name of ['draw', 'claim']) Reflect.deleteProperty(own, name);
  const [x, y] = [sum.x, sum.y].map((whole) => Math.round(whole / sum.count / ROUGH) * ROUGH);
  return { names: [...names].toSorted(), x: x!, y: y! };
}

const middleOf = ({ x, y, width, height }: Bounds): PointData => ({ x: x + width / 2, y: y + height / 2 });

/** It lies outside the screen. */
function isAside(node: Container, { a, b, c, d, tx, ty }: Matrix): boolean {
  const { left, right, top, bottom } = bordersOf(node);
  const across = [left, right].flatMap((x) => [top, bottom].map((y) => tx + x * a + y * c));
  const down = [left, right].flatMap((x) => [top, bottom].map((y) => ty + x * b + y * d));
  return (
    Math.max(...across) < 0 ||
    Math.max(...down) < 0 ||
    Math.min(...across) > SCREEN.width ||
    Math.min(...down) > SCREEN.height
  );
}

/**
 * Without the parts that are noise, with their paths before them. What is shaken as a whole is seen as if it stood
 * still.
 */
export function sceneOf(
  stage: Container,
  noise?: RegExp,
  shaken?: string,
  { isLively = false, isExact = false } = {},
): Scene {
  const seen: Scene = new Map();
  const visit = (node: Container, above: string, outside: Matrix, alphaAbove: number, canTouch: boolean): void => {
    const alpha = alphaAbove * node.alpha;
    if (!node.visible || alpha < FAINT) return;
    node.updateLocalTransform();
    const place = outside.clone().append(node.localTransform);
    const { label, eventMode, interactiveChildren } = node;
    const path = pathTo(node, above);
    const isTouched = canTouch && eventMode !== 'none';
    const looks = [...lookOf(node, place), ...(isTouched && listens(node) ? ['button'] : [])];
    if (looks.length > 0 && !isAside(node, place)) {
      const hasMiddle = node instanceof Mesh || (isExact && node instanceof ViewContainer);
      const { x, y } = place.apply(hasMiddle ? middleOf(node.bounds) : { x: 0, y: 0 });
      const where = ` at ${Math.round(x)},${Math.round(y)}${percent(alpha, ' clear')}`;
      const parts = looks.map((look) => look + where).filter((part) => !noise?.test(`${path}: ${part}`));
      seen.set(path, [...(seen.get(path) ?? []), ...parts]);
    }
    if (node instanceof QuadLayer && !('members' in node)) {
      const { names, x: middleX, y: middleY } = picturesOf(node);
      const where = isLively ? ` around ${middleX},${middleY}` : '';
      if (names.length > 0 && !noise?.test(path)) seen.set(path, [`${names.join(', ')}${where}`]);
    }
    if (label === shaken && (place.tx || place.ty))
      seen.set(path, [`shaken at ${Math.round(place.tx)},${Math.round(place.ty)}`]);
    const inside = label === shaken ? outside : place;
    for (const child of 'members' in node ? (node as Flock).members.children : node.children)
      visit(child, path, inside, alpha, isTouched && interactiveChildren !== false);
  };
  visit(stage, '', new Matrix(), 1, true);
  return seen;
}
