// It draws random numbers while it loads, so it must be there before the first seed.
import 'gsap/EasePack';
import { gsap } from 'gsap';
import { AbstractText, Graphics, Matrix, Sprite, Ticker } from 'pixi.js';
import type { Container, NineSliceSprite, Text } from 'pixi.js';
import { expect } from 'vitest';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import { Flock } from '../../src/ui/particles/Flock.ts';
import { listens } from '../BenchScreen.ts';
import { LobbyBench } from '../lobbyBench.ts';
import { playerOf } from '../seeds.ts';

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
    const { fontSize } = (node as Text).style;
    return node.text === '' ? [] : [`"${node.text}" ${Math.round(Number(fontSize) * Math.hypot(place.a, place.b))}px`];
  }
  if (node instanceof Graphics) {
    const { width, height } = node.bounds;
    return width > 0 ? [`shape ${Math.round(width)}x${Math.round(height)}${formOf(place)}`] : [];
  }
  const { texture, width, height } = node as NineSliceSprite;
  if (!texture?.label || texture.label === 'EMPTY') return [];
  const size = node instanceof Sprite ? '' : ` ${Math.round(width)}x${Math.round(height)}`;
  const tint = node.tint === 0xffffff ? '' : ` #${node.tint.toString(16).padStart(6, '0')}`;
  return [`${texture.label}${size}${formOf(place)}${tint}`];
}

/** All that can be seen and tapped, with its place, by the labels that lead there. */
function sceneOf(stage: Container, shaken?: string): Map<string, string> {
  const seen = new Map<string, string>();
  const counts = new Map<string, number>();
  const visit = (node: Container, above: string, outside: Matrix, alphaAbove: number, canTouch: boolean): void => {
    const alpha = alphaAbove * node.alpha;
    if (!node.visible || alpha < FAINT) return;
    node.updateLocalTransform();
    const place = outside.clone().append(node.localTransform);
    const { label, constructor, eventMode, interactiveChildren } = node;
    const path = label && label !== constructor.name ? `${above}/${label}` : above;
    const isTouched = canTouch && eventMode !== 'none';
    const parts = [...lookOf(node, place), ...(isTouched && listens(node) ? ['button'] : [])];
    for (const part of parts) {
      const count = (counts.get(path) ?? 0) + 1;
      counts.set(path, count);
      seen.set(
        `${path}#${count}`,
        `${part} at ${Math.round(place.tx)},${Math.round(place.ty)}${percent(alpha, ' clear')}`,
      );
    }
    if (label === shaken && (place.tx || place.ty))
      seen.set(path, `shaken at ${Math.round(place.tx)},${Math.round(place.ty)}`);
    const inside = label === shaken ? outside : place;
    for (const child of node instanceof Flock ? node.members.children : node.children)
      visit(child, path, inside, alpha, isTouched && interactiveChildren !== false);
  };
  visit(stage, '', new Matrix(), 1, true);
  return seen;
}

/** Many of a kind are told by their number and their middle. */
function gather(parts: string[]): string[] {
  const kinds = new Map<string, string[]>();
  for (const part of parts) {
    const kind = part.startsWith('"') ? part : part.split(' ')[0]!.replace(/\d+$/, '');
    kinds.set(kind, [...(kinds.get(kind) ?? []), part]);
  }
  return [...kinds].flatMap(([kind, some]) => {
    if (some.length < FEW) return some;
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
  /** The label of what shakes as a whole. Its parts are written as if it stood still. */
  shaken?: string;
  /** Paths and pictures that never rest and tell nothing. */
  noise?: RegExp;

  private readonly _lines: string[] = [];
  /** What the last lines say of the screen. */
  private readonly _written = new Map<string, string>();
  private _before = new Map<string, string>();
  private _seconds = 0;
  private _starts = new Map<object, number>();
  private _endless: string[] = [];

  /** In the lobby, as a new guest. */
  static async inLobby(config?: ConfigRecord): Promise<Recorder> {
    // The clock goes on from test to test, and times round differently later.
    gsap.globalTimeline.clear();
    gsap.updateRoot(0);
    Ticker.shared.lastTime = 0;
    playerOf(1);
    const bench = await LobbyBench.start(config);
    await waitUntil(5, bench);
    await bench.signIn();
    await waitUntil(10, bench);
    return new Recorder(bench);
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
    for (; seconds > 0; seconds--) {
      await this.bench.pass(1);
      const changes = [...this._messages(), ...this._sounds(), ...this._changes()];
      if (changes.length > 0) this._lines.push(`${++this._seconds} s`, ...changes.map((line) => `  ${line}`));
      else this._seconds++;
    }
  }

  /** What has been written until now isn't compared. */
  startHere(): void {
    this._lines.length = this._seconds = 0;
  }

  /** Compares all that was written with the file, or writes it anew with `-u`. */
  async end(file: string): Promise<void> {
    await expect(`${this._lines.join('\n').trimStart()}\n`).toMatchFileSnapshot(file);
  }

  private _messages(): string[] {
    const said = this.bench.network.said.splice(0).filter((message) => !this.noise?.test(message));
    const times = new Map<string, number>();
    for (const message of said) times.set(message, (times.get(message) ?? 0) + 1);
    return [...times].map(([message, count]) => `→ ${message}${count > 1 ? ` (${count} times)` : ''}`);
  }

  private _sounds(): string[] {
    const playing = this.bench.sounds.filter(({ paused }) => !paused);
    const lines = playing
      .filter((sound) => sound.starts !== this._starts.get(sound))
      .map(({ address, loop, volume }) => `♪ ${address}${loop ? ' again and again' : ''}${percent(volume)}`);
    this._starts = new Map(this.bench.sounds.map((sound) => [sound, sound.starts]));
    const endless = playing.filter(({ loop }) => loop).map(({ address }) => address);
    const ended = this._endless.filter((address) => !endless.includes(address));
    this._endless = endless;
    return [...lines, ...ended.map((address) => `♪ ${address} ends`)];
  }

  /** What moves only in a lively visit. */
  private _changes(): string[] {
    const now = sceneOf(this.bench.stage, this.shaken);
    /** By paths without numbers, since rows of a list are much alike. */
    const lines = new Map<string, string[]>();
    const write = (key: string, sign: string, what: string): void => {
      const path = `${sign} ${key.replace(SHELL, '').replace(/#\d+$/, '').replace(/\d+/g, '*')}`;
      lines.set(path, [...(lines.get(path) ?? []), what]);
    };
    for (const [key, what] of this._written) {
      if (now.has(key)) continue;
      write(key, '-', what);
      this._written.delete(key);
    }
    for (const [key, what] of now) {
      if (
        this.noise?.test(`${key}: ${what}`) ||
        (!this.isLively && this._before.get(key) !== what) ||
        this._written.get(key) === what
      )
        continue;
      write(key, '+', what);
      this._written.set(key, what);
    }
    this._before = now;
    return [...lines].map(([path, parts]) => `${path}: ${(this.isLively ? gather(parts) : parts).join(' · ')}`);
  }
}
