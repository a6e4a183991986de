// It draws random numbers while it loads, so it must be there before the first seed.
import 'gsap/EasePack';
import { AbstractText, Matrix, Sprite } from 'pixi.js';
import type { Container, Text } from 'pixi.js';
import { expect } from 'vitest';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import { listens } from '../BenchScreen.ts';
import { LobbyBench } from '../lobbyBench.ts';
import { playerOf } from '../seeds.ts';

/** Less can't be seen. */
const FAINT = 0.05;
/** Above all that belongs to a screen. */
const SHELL = /^\/preLoader(\/layerScreen)?/;

/** Nothing for the whole. */
const percent = (part: number, unit = ''): string => {
  const rounded = Math.round(part * 20) * 5;
  return rounded === 100 ? '' : ` ${rounded}%${unit}`;
};

/** What an object shows by itself, without its children. */
function lookOf(node: Container, size: number): string[] {
  if (node instanceof AbstractText) {
    const { fontSize } = (node as Text).style;
    return node.text === '' ? [] : [`"${node.text}" ${Math.round(Number(fontSize) * size)}px`];
  }
  const { label } = node instanceof Sprite ? node.texture : {};
  return label && label !== 'EMPTY' ? [`${label}${percent(size)}`] : [];
}

/** All that can be seen and tapped, with its place, by the labels that lead there. */
function sceneOf(stage: Container): Map<string, string> {
  const seen = new Map<string, string>();
  const visit = (node: Container, above: string, outside: Matrix, alphaAbove: number, canTouch: boolean): void => {
    const alpha = alphaAbove * node.alpha;
    if (!node.visible || alpha < FAINT) return;
    node.updateLocalTransform();
    const place = outside.clone().append(node.localTransform);
    const { label, constructor, eventMode, interactiveChildren } = node;
    const path = label && label !== constructor.name ? `${above}/${label}` : above;
    const isTouched = canTouch && eventMode !== 'none';
    const parts = [...lookOf(node, Math.hypot(place.a, place.b)), ...(isTouched && listens(node) ? ['button'] : [])];
    for (const part of parts) {
      let key = path;
      for (let other = 2; seen.has(key); other++) key = `${path}#${other}`;
      seen.set(key, `${part} at ${Math.round(place.tx)},${Math.round(place.ty)}${percent(alpha, ' clear')}`);
    }
    for (const child of node.children) visit(child, path, place, alpha, isTouched && interactiveChildren !== false);
  };
  visit(stage, '', new Matrix(), 1, true);
  return seen;
}

/**
 * Writes down a player's visit: all that comes to rest on the screen, sounds, and what the app asks its servers for.
 * The same visit always reads the same.
 */
export class Recorder {
  private readonly _lines: string[] = [];
  /** What the last lines say of the screen. */
  private readonly _written = new Map<string, string>();
  private _before = new Map<string, string>();
  private _seconds = 0;
  private _starts = new Map<object, number>();

  /** In the lobby, as a new guest. */
  static async inLobby(config?: ConfigRecord): Promise<Recorder> {
    playerOf(1);
    return new Recorder(await LobbyBench.inLobby(config));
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

  /** Compares all that was written with the file, or writes it anew with `-u`. */
  async end(file: string): Promise<void> {
    await expect(`${this._lines.join('\n').trimStart()}\n`).toMatchFileSnapshot(file);
  }

  private _messages(): string[] {
    return this.bench.network.said.splice(0).map((message) => `→ ${message}`);
  }

  private _sounds(): string[] {
    const playing = this.bench.sounds.filter(({ paused }) => !paused);
    const lines = playing
      .filter((sound) => sound.starts !== this._starts.get(sound))
      .map(({ address, loop, volume }) => `♪ ${address}${loop ? ' again and again' : ''}${percent(volume)}`);
    this._starts = new Map(this.bench.sounds.map((sound) => [sound, sound.starts]));
    return lines;
  }

  /** Without what moves. */
  private _changes(): string[] {
    const now = sceneOf(this.bench.stage);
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
      if (this._before.get(key) !== what || this._written.get(key) === what) continue;
      write(key, '+', what);
      this._written.set(key, what);
    }
    this._before = now;
    return [...lines].map(([path, parts]) => `${path}: ${parts.join(' · ')}`);
  }
}
