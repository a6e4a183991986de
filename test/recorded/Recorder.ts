// It draws random numbers while it loads, so it must be there before the first seed.
import 'gsap/EasePack';
import { gsap } from 'gsap';
import { AbstractText, Color, Graphics, Matrix, Sprite, Ticker } from 'pixi.js';
import type { ColorSource, Container, NineSliceSprite, Text } from 'pixi.js';
import { expect, vi } from 'vitest';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import * as fairness from '../../sandbox/fairness.ts';
import { Flock } from '../../src/ui/particles/Flock.ts';
import { listens, SCREEN } from '../BenchScreen.ts';
import { LobbyBench } from '../lobbyBench.ts';
import { playerOf } from '../seeds.ts';
import { without } from './without.ts';

const FEW = 4;
/** Less can't be seen. */
const FAINT = 0.05;
/** Above all that belongs to a screen. */
const SHELL = /^\/preLoader(\/layerScreen)?/;

/** Nothing for the whole. */
const percent = (part: number, unit = ''): string => {
  const rounded = Math.round(part * 20) * 5;
  return rounded === 100 ? '' : ` ${rounded}%${unit}`;
};

/** Without amounts, which may count. */
const wordsIn = (part: string): string => (/^".*"/s.exec(part)?.[0] ?? '').replace(/\d[\d.,]*/g, '0');

/** Nothing for white. */
function colourOf(source: ColorSource): string {
  const hex = new Color(source).toHex();
  return hex === '#ffffff' ? '' : ` ${hex}`;
}

/** An object's size, and how it is turned. */
function formOf({ a, b, c, d }: Matrix): string {
  const [wide, high] = [Math.hypot(a, b), Math.hypot(c, d)];
  const size = percent(wide) === percent(high) ? percent(wide) : percent(wide, ' wide') + percent(high, ' high');
  const angle = Math.round((Math.atan2(b, a) * 36) / Math.PI) * 5;
  return `${size}${a * d < b * c ? ' mirrored' : ''}${angle % 360 === 0 ? '' : ` ${(angle + 360) % 360}°`}`;
}

/** What an object shows by itself, without its children. */
function lookOf(node: Container, place: Matrix): string[] {
  if (node instanceof AbstractText) {
    if (node.text === '') return [];
    const { fontSize, fill } = (node as Text).style;
    const colour = colourOf(Color.isColorLike(fill) ? fill : 'white') || colourOf(node.tint);
    return [`"${node.text}" ${Math.round(Number(fontSize) * Math.hypot(place.a, place.b))}px${colour}`];
  }
  if (node instanceof Graphics) {
    const { width, height } = node.bounds;
    return width > 0 ? [`shape ${Math.round(width)}x${Math.round(height)}${formOf(place)}`] : [];
  }
  const { texture, width, height } = node as NineSliceSprite;
  const name = texture?.label ?? (texture?.source.resource as { src?: string } | undefined)?.src;
  if (!name || name === 'EMPTY') return [];
  const size = node instanceof Sprite ? '' : ` ${Math.round(width)}x${Math.round(height)}`;
  const tint = node.tint === 0xffffff ? '' : ` #${node.tint.toString(16).padStart(6, '0')}`;
  return [`${name}${size}${formOf(place)}${tint}`];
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

/** What can be seen and tapped, by the labels that lead there. */
type Scene = Map<string, string[]>;

function sceneOf(stage: Container, shaken?: string): Scene {
  const seen: Scene = new Map();
  const visit = (node: Container, above: string, outside: Matrix, alphaAbove: number, canTouch: boolean): void => {
    const alpha = alphaAbove * node.alpha;
    if (!node.visible || alpha < FAINT) return;
    node.updateLocalTransform();
    const place = outside.clone().append(node.localTransform);
    const { label, constructor, eventMode, interactiveChildren } = node;
    const path = label && label !== constructor.name ? `${above}/${label}` : above;
    const isTouched = canTouch && eventMode !== 'none';
    const looks = [...lookOf(node, place), ...(isTouched && listens(node) ? ['button'] : [])];
    if (looks.length > 0 && !isAside(node, place)) {
      const where = ` at ${Math.round(place.tx)},${Math.round(place.ty)}${percent(alpha, ' clear')}`;
      seen.set(path, [...(seen.get(path) ?? []), ...looks.map((look) => look + where)]);
    }
    if (label === shaken && (place.tx || place.ty))
      seen.set(path, [`shaken at ${Math.round(place.tx)},${Math.round(place.ty)}`]);
    const inside = label === shaken ? outside : place;
    for (const child of node instanceof Flock ? node.members.children : node.children)
      visit(child, path, inside, alpha, isTouched && interactiveChildren !== false);
  };
  visit(stage, '', new Matrix(), 1, true);
  return seen;
}

const common = (parts: readonly string[], others: readonly string[]): string[] =>
  without(parts, without(parts, others));

/** Those of an object and of all above it, the topmost first. */
function pathsTo(path: string): string[] {
  const labels = path.split('/');
  return labels.slice(1).map((_, index) => labels.slice(0, index + 2).join('/'));
}

/** Many of a kind are told by their number and their middle. */
function gather(parts: string[]): string[] {
  const kinds = new Map<string, string[]>();
  for (const part of parts) {
    const kind = /^["\d]/.test(part) ? part : part.split(' ')[0]!.replace(/\d+$/, '');
    kinds.set(kind, [...(kinds.get(kind) ?? []), part]);
  }
  return [...kinds].flatMap(([kind, some]) => {
    if (some.length < FEW) return some;
    if (!some[0]!.includes(' at ')) return [`${some.length} ${kind}`];
    const places = some.map((part) => / at (-?\d+),(-?\d+)/.exec(part)!.slice(1).map(Number) as [number, number]);
    const middle = [0, 1].map((axis) => Math.round(places.reduce((sum, place) => sum + place[axis]!, 0) / some.length));
    return [`${some.length} ${kind} around ${middle.join()}`];
  });
}

/**
 * Passes the time up to this second since the app's start, and starts chance anew: what is loaded for the first time takes
 * longer.
 */
export async function waitUntil(second: number, bench: LobbyBench): Promise<void> {
  await bench.pass(second - performance.now() / 1000);
  playerOf(1);
  bench.portal.random.reseed(1);
}

/**
 * Writes down a player's visit: all that comes to rest on the screen, sounds, and what the app asks its servers for.
 * The same visit always reads the same.
 */
export class Recorder {
  /** Also what moves is written down. Only for scenes with little in them. */
  isLively = false;
  /** Seconds from look to look. */
  pace = 1;
  /** The label of what shakes as a whole. Its parts are written as if it stood still. */
  shaken?: string;
  /** Paths and pictures that never rest and tell nothing. */
  noise?: RegExp;

  private readonly _lines: string[] = [];
  /** What the last lines say of the screen. */
  private readonly _written: Scene = new Map();
  private _before: Scene = new Map();
  private _seconds = 0;
  private _starts = new Map<object, number>();
  private _endless: string[] = [];

  /** In the lobby, as a new guest. */
  static async inLobby<Visit extends Recorder>(
    this: new (bench: LobbyBench) => Visit,
    config?: ConfigRecord,
  ): Promise<Visit> {
    // The clock goes on from test to test, and times round differently later.
    gsap.globalTimeline.clear();
    gsap.updateRoot(0);
    Ticker.shared.lastTime = 0;
    playerOf(1);
    // Players see the proof that a result was fixed before the betting.
    vi.spyOn(fairness, 'sealedKey').mockImplementation((result) => `${result}-${performance.now()}`);
    const bench = await LobbyBench.start(config);
    await waitUntil(5, bench);
    await bench.signIn();
    await waitUntil(10, bench);
    return new this(bench);
  }

  constructor(readonly bench: LobbyBench) {
    bench.network.said.length = 0;
  }

  /** Taps what has this label or text. */
  async tap(name: string, seconds = 1): Promise<void> {
    await this.step(`tap ${name}`, () => this.bench.tap(name), seconds);
  }

  /** Lets something happen, and watches for some seconds. */
  async step(what: string, happen: () => unknown, seconds = 1): Promise<void> {
    this._lines.push(`\n> ${what}`);
    await happen();
    await this.watch(seconds);
  }

  async watch(seconds: number): Promise<void> {
    for (; seconds > 0; seconds -= this.pace) {
      await this.bench.pass(this.pace);
      this._seconds += this.pace;
      const changes = [...this._messages(), ...this._sounds(), ...this._changes()];
      if (changes.length > 0) this._lines.push(`${this._seconds} s`, ...changes.map((line) => `  ${line}`));
    }
  }

  /** What has been written until now isn't compared. */
  startHere(): void {
    this._lines.length = this._seconds = 0;
  }

  /** Compares all that was written with the file, or writes it anew with `-u`. */
  async end(file: string): Promise<void> {
    await expect(`${this._lines.join('\n').trimStart()}\n`).toMatchFileSnapshot(`texts/${file}`);
  }

  private _messages(): string[] {
    const said = this.bench.network.said.splice(0).filter((message) => !this.noise?.test(message));
    const times = new Map<string, number>();
    for (const message of said) times.set(message, (times.get(message) ?? 0) + 1);
    return [...times].map(([message, count]) => `→ ${message}${count > 1 ? ` (${count} times)` : ''}`);
  }

  private _sounds(): string[] {
    const playing = this.bench.sounds.filter(({ paused, muted }) => !paused && !muted);
    const lines = playing
      .filter((sound) => sound.starts !== this._starts.get(sound))
      .map(({ address, loop, volume }) => `♪ ${address}${loop ? ' again and again' : ''}${percent(volume)}`);
    this._starts = new Map(this.bench.sounds.map((sound) => [sound, sound.starts]));
    const endless = playing.filter(({ loop }) => loop).map(({ address }) => address);
    const ended = this._endless.filter((address) => !endless.includes(address));
    this._endless = endless;
    return [...lines, ...ended.map((address) => `♪ ${address} ends`)];
  }

  /** What moves only in a lively visit. In others, texts that go without a rest are written as they were last seen. */
  private _changes(): string[] {
    const { _written: written, _before: before } = this;
    const { stage, isBusy, startupNotice } = this.bench;
    const now = sceneOf(stage, this.shaken);
    if (isBusy) now.set('/spinner', ['turns']);
    if (startupNotice) now.set('/notice', [`"${startupNotice}"`]);
    /** By paths without numbers, since rows of a list are much alike. */
    const lines = new Map<string, string[]>();
    const write = (sign: string, path: string, parts: readonly string[]): void => {
      const start = `${sign} ${path.replace(SHELL, '').replace(/\d+/g, '*')}`;
      lines.set(start, [...(lines.get(start) ?? []), ...parts]);
    };
    for (const [path, parts] of this.isLively ? [] : before) {
      const [known, there] = [written, now].map((scene) => (scene.get(path) ?? []).map(wordsIn));
      const passed = parts
        .filter((part) => part.startsWith('"') && ![...known!, ...there!].includes(wordsIn(part)))
        .filter((part) => !this.noise?.test(`${path}: ${part}`));
      if (passed.length > 0) write('~', path, passed);
    }
    const there = new Set([...now.keys()].flatMap(pathsTo));
    const gone = new Set<string>();
    for (const [path, parts] of written) {
      if (now.has(path)) continue;
      written.delete(path);
      const whole = pathsTo(path).find((above) => !there.has(above));
      if (whole) gone.add(whole);
      else write('-', path, parts);
    }
    for (const path of gone) write('-', path, [path.match(/\d+/g)?.join(' ') ?? []].flat());
    for (const [path, all] of now) {
      const parts = this.noise ? all.filter((part) => !this.noise?.test(`${path}: ${part}`)) : all;
      const known = written.get(path) ?? [];
      const resting = this.isLively ? parts : common(parts, before.get(path) ?? []);
      const fresh = without(resting, known);
      // As long as no part is missing, they have only changed.
      const isLess = parts.length < known.length;
      const left = isLess || fresh.length > 0 ? without(known, parts) : [];
      if (isLess) write('-', path, left);
      if (fresh.length > 0) write('+', path, fresh);
      if (known.length + fresh.length > 0) written.set(path, [...without(known, left), ...fresh]);
    }
    this._before = now;
    return [...lines].map(([start, parts]) => {
      const places = start.startsWith('+');
      const told = this.isLively ? gather(parts.map((part) => (places ? part : part.replace(/ at .*/, '')))) : parts;
      return told.length > 0 ? `${start}: ${told.join(' · ')}` : start;
    });
  }
}
