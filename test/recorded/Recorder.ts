// It draws random numbers while it loads, so it must be there before the first seed.
import 'gsap/EasePack';
import { gsap } from 'gsap';
import { Ticker } from 'pixi.js';
import { expect, vi } from 'vitest';
import type { ConfigRecord } from '../../sandbox/config/ConfigPart.ts';
import * as fairness from '../../sandbox/fairness.ts';
import { MiniGameButton } from '../../src/minigames/menu/MiniGameButton.ts';
import type { Platform } from '../../src/platform/Platform.ts';
import { isWithin } from '../../src/ui/isWithin.ts';
import { LobbyBench } from '../lobbyBench.ts';
import { playerOf } from '../seeds.ts';
import { percent, sceneOf } from './sceneOf.ts';
import type { Scene } from './sceneOf.ts';
import { without } from './without.ts';

/** Above all that belongs to a screen. */
const SHELL = /(?<=^(\+ \w+ )?)\/preLoader(\/layerScreen)?/;

/** Without amounts, which may count. */
const wordsIn = (part: string): string => (/^".*"/s.exec(part)?.[0] ?? '').replace(/\d[\d.,]*/g, '0');

const colourIn = (part: string): string => /^".*" \S+( #\w+)?/s.exec(part)?.[1] ?? '';

/** The name of its picture, without its number. */
const pictureIn = (part: string): string => (/^["b]/.test(part) ? '' : part.split(' ')[0]!.replace(/\d*…?$/, ''));

/** To 100 pixels. */
const roughPlaceIn = (part: string): string =>
  (/ at -?\d+,-?\d+/.exec(part)?.[0] ?? '').replace(/\d+/g, (pixels) => String(Math.round(Number(pixels) / 100) * 100));

interface Change {
  sign: string;
  path: string;
  parts: readonly string[];
}

const common = (parts: readonly string[], others: readonly string[]): string[] =>
  without(parts, without(parts, others));

/** Those of an object and of all above it, the topmost first. */
function pathsTo(path: string): string[] {
  const labels = path.split('/');
  return labels.slice(1).map((_, index) => labels.slice(0, index + 2).join('/'));
}

/** Objects of a kind that are told one by one. */
const FEW = 3;

/** Many of a kind are told by their number and their middle. */
function gather(parts: string[]): string[] {
  const kinds = new Map<string, string[]>();
  for (const part of parts) {
    const kind = /^["\d]/.test(part) ? part : part.split(' ')[0]!.replace(/\d+$/, '');
    kinds.set(kind, [...(kinds.get(kind) ?? []), part]);
  }
  return [...kinds].flatMap(([kind, some]) => {
    if (some.length <= FEW) return some;
    if (!some[0]!.includes(' at ')) return [`${some.length} ${kind}`];
    const places = some.map((part) => / at (-?\d+),(-?\d+)/.exec(part)!.slice(1).map(Number) as [number, number]);
    const middle = [0, 1].map((axis) => Math.round(places.reduce((sum, place) => sum + place[axis]!, 0) / some.length));
    return [`${some.length} ${kind} around ${middle.join()}`];
  });
}

export interface Start {
  /** Keys that replace those of the portal's configuration. */
  config?: ConfigRecord;
  noise?: RegExp;
  /** What the phone has. */
  services?: Partial<Platform>;
}

/**
 * Writes down a player's visit, the same each time:
 *
 * ```
 * > tap btnSpin                        what the player does, or what happens
 * 4 s                                  since the beginning
 *   → games {"c":"g","p":{"cmd":1}}    what the app asks a server for, or opens
 *   ♪ /content/sounds/Spin.mp3         what is heard, `(2 times)` within a second
 *   + /bar/txtCoin: "500" 20px at 9,9  what has come to rest on the screen, where a finger touches something: `button`
 *   ~ /bar/txtWin: "+300" 20px at 9,9  a text that has passed by
 *   - /popup                           what is gone, unless another picture or text has taken its place
 * ```
 *
 * Objects are found by their labels. A `*` stands for any number, since rows of a list are much alike.
 */
export class Recorder {
  /** Also what moves is written down. Only for scenes with little in them. */
  isLively = false;
  /** Also pictures that pass by are written down, and where the middles of objects are. */
  isExact = false;
  /** Only sounds are written down, and also when a single one is ended. One that nobody ends is taken to sound on. */
  hearsOnly = false;
  /** Seconds from look to look. */
  pace = 1;
  /** The label of what shakes as a whole. Its parts are written as if it stood still. */
  shaken?: string;
  /** Requests, and objects with their paths, that never rest and tell nothing. */
  noise?: RegExp;

  private readonly _lines: string[] = [];
  /** What the last lines say of the screen. */
  private readonly _written: Scene = new Map();
  private _before: Scene = new Map();
  private _seconds = 0;
  private _starts = new Map<object, number>();
  private _endless: string[] = [];

  /** At the sign-in screen. */
  static async atSignIn<Visit extends Recorder>(
    this: new (bench: LobbyBench) => Visit,
    { config, noise, services }: Start = {},
  ): Promise<Visit> {
    // The clock goes on from test to test, and times round differently later.
    gsap.globalTimeline.clear();
    gsap.updateRoot(0);
    Ticker.shared.lastTime = 0;
    playerOf(1);
    // It waits by chance.
    vi.spyOn(MiniGameButton.prototype, 'replayAnimation').mockReturnValue();
    // Players see the proof that a result was fixed before the betting. Equal results have different ones.
    const sealed: string[] = [];
    vi.spyOn(fairness, 'sealedKey').mockImplementation((result) => {
      sealed.push(result);
      return `${result}-${sealed.filter((one) => one === result).length}`;
    });
    const visit = new this(await LobbyBench.start(config, services));
    if (noise) visit.noise = noise;
    await visit.waitUntil(5);
    visit.bench.network.said.length = 0;
    return visit;
  }

  /** In the lobby, as a new guest. */
  static async inLobby<Visit extends Recorder>(this: new (bench: LobbyBench) => Visit, start?: Start): Promise<Visit> {
    const visit = await Recorder.atSignIn.call(this, start);
    await visit.signIn();
    return visit as Visit;
  }

  /** What has been written until then is kept when a visit can't be played on. */
  static latest?: Recorder;

  constructor(readonly bench: LobbyBench) {
    Recorder.latest = this;
  }

  /** Up to the lobby, where the written visit begins. */
  async signIn(): Promise<void> {
    await this.bench.signIn();
    await this.waitUntil(10);
    await this.startHere();
  }

  /**
   * Passes the time up to this second since the app's start, and starts chance anew: what is loaded for the first time
   * takes longer.
   */
  async waitUntil(second: number): Promise<void> {
    await this.bench.pass(second - performance.now() / 1000);
    playerOf(1);
    this.bench.portal.random.reseed(1);
  }

  /** What has been seen until now isn't written. */
  async startHere(): Promise<void> {
    await this.watch(2);
    this._lines.length = this._seconds = 0;
  }

  /** Taps what has this label or text. */
  async tap(name: string, seconds = 1): Promise<void> {
    const { bench } = this;
    const node = bench.find(name);
    // The rest of the visit may be as it was.
    if (!node) return this.step(`tap ${name}, which is missing`, () => {}, seconds);
    const isCovered = bench.isBusy || (!isWithin(node, bench.cover(node)) && !bench.pointOn(node));
    await this.step(`tap ${name}${isCovered ? ', which is covered' : ''}`, () => bench.tap(name), seconds);
  }

  /** One after the other, with two seconds to look. */
  async tapAll(...names: string[]): Promise<void> {
    for (const name of names) await this.tap(name, 2);
  }

  /** Lets something happen, and watches for some seconds. */
  async step(what: string, happen: () => unknown, seconds = 1): Promise<void> {
    this._lines.push(`\n> ${what}`);
    await happen();
    await this.watch(seconds);
  }

  /** Lines about what has been noted apart from the screen. */
  write(what: string, lines: readonly string[]): void {
    this._lines.push(`\n> ${what}`, ...lines.map((line) => `  ${line.replace(SHELL, '')}`));
  }

  async watch(seconds: number): Promise<void> {
    for (; seconds > 0; seconds -= this.pace) {
      await this.bench.pass(this.pace);
      this._seconds += this.pace;
      const changes = this.hearsOnly ? this._sounds() : [...this._messages(), ...this._sounds(), ...this._changes()];
      if (changes.length > 0) this._lines.push(`${this._seconds} s`, ...changes.map((line) => `  ${line}`));
    }
  }

  /** Compares all that was written with the file, or writes it anew with `-u`. */
  async end(file: string): Promise<void> {
    await expect(this.text).toMatchFileSnapshot(`texts/${file}`);
  }

  get text(): string {
    return `${this._lines.join('\n').trimStart()}\n`;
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
      .map((sound) => {
        const { address, loop, volume, starts } = sound;
        const times = starts - (this._starts.get(sound) ?? 0);
        return `♪ ${address}${times > 1 ? ` (${times} times)` : ''}${loop ? ' again and again' : ''}${percent(volume)}`;
      });
    this._starts = new Map(this.bench.sounds.map((sound) => [sound, sound.starts]));
    const endless = playing.filter(({ loop }) => loop || this.hearsOnly).map(({ address }) => address);
    const ended = this._endless.filter((address) => !endless.includes(address));
    this._endless = endless;
    return [...lines, ...ended.map((address) => `♪ ${address} ends`)];
  }

  private _changes(): string[] {
    const now = this._look();
    const changes = [...this._passed(now), ...this._gone(now), ...this._come(now)];
    this._before = now;
    /** By paths without numbers, since rows of a list are much alike. */
    const lines = new Map<string, string[]>();
    for (const { sign, path, parts } of changes) {
      const start = `${sign} ${path.replace(SHELL, '').replace(/\d+/g, '*')}`;
      lines.set(start, [...(lines.get(start) ?? []), ...parts]);
    }
    return [...lines].map(([start, parts]) => {
      const places = start.startsWith('+');
      const told = this.isLively ? gather(parts.map((part) => (places ? part : part.replace(/ at .*/, '')))) : parts;
      return told.length > 0 ? `${start}: ${told.join(' · ')}` : start;
    });
  }

  private _look(): Scene {
    const { stage, isBusy, startupNotice } = this.bench;
    const scene = sceneOf(stage, this.noise, this.shaken, this);
    if (isBusy) scene.set('/spinner', ['turns']);
    if (startupNotice) scene.set('/notice', [`"${startupNotice}"`]);
    return scene;
  }

  /** Texts that have gone without a rest, as they were last seen, and the names of such pictures. */
  private _passed(now: Scene): Change[] {
    if (this.isLively) return [];
    return [...this._before].flatMap(([path, before]) => {
      const known = [this._written, now].flatMap((scene) => scene.get(path) ?? []);
      const look = (part: string): string => wordsIn(part) + (this.isExact ? colourIn(part) : '');
      const looks = known.map(look);
      const parts = before.filter((part) => part.startsWith('"') && !looks.includes(look(part)));
      if (this.isExact) {
        const names = new Set(['', ...known.map(pictureIn)]);
        const passing = before.filter((part) => !names.has(pictureIn(part)));
        parts.push(...gather([...new Set(passing.map((part) => pictureIn(part) + roughPlaceIn(part)))]));
      }
      return parts.length > 0 ? [{ sign: '~', path, parts }] : [];
    });
  }

  /** Of what has gone as a whole, only the topmost object. */
  private _gone(now: Scene): Change[] {
    const there = new Set([...now.keys()].flatMap(pathsTo));
    const changes: Change[] = [];
    const wholes = new Set<string>();
    for (const [path, parts] of this._written) {
      if (now.has(path)) continue;
      this._written.delete(path);
      const whole = pathsTo(path).find((above) => !there.has(above));
      if (whole) wholes.add(whole);
      else changes.push({ sign: '-', path, parts });
    }
    for (const path of wholes) {
      const numbers = path.match(/\d+/g);
      changes.push({ sign: '-', path, parts: numbers ? [numbers.join(' ')] : [] });
    }
    return changes;
  }

  /** What has come to rest, or what moves too in a lively visit, and what is missing beside it. */
  private _come(now: Scene): Change[] {
    return [...now].flatMap(([path, parts]) => {
      const known = this._written.get(path) ?? [];
      const resting = this.isLively ? parts : common(parts, this._before.get(path) ?? []);
      const fresh = without(resting, known);
      // As long as no part is missing, they have only changed.
      const isLess = parts.length < known.length;
      const left = isLess || fresh.length > 0 ? without(known, parts) : [];
      if (known.length + fresh.length > 0) this._written.set(path, [...without(known, left), ...fresh]);
      return [
        ...(isLess ? [{ sign: '-', path, parts: left }] : []),
        ...(fresh.length > 0 ? [{ sign: '+', path, parts: fresh }] : []),
      ];
    });
  }
}
