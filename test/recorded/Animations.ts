import type { Container, Texture } from 'pixi.js';
import { vi } from 'vitest';
import { MovieClip } from '../../src/ui/extensions/MovieClip.ts';
import { Emitter } from '../../src/ui/particles/Emitter.ts';
import type { Frames } from '../../src/ui/particles/Frames.ts';
import { isShown, pathTo } from '../benchParts.ts';

/** Pictures a second of a movie whose speed is 1. */
const RATE = 60;
/** They belong to the app around the games. */
const OTHERS = /\/Lobby\/|miniGameButton/;

// oxlint-disable-next-line typescript/unbound-method -- called with their objects below
const [{ update }, { start }] = [MovieClip.prototype, Emitter.prototype];

const pathOf = (node: Container): string => pathTo(node, node.parent ? pathOf(node.parent) : '');

/** Such as "Coin1-27". Symbols differ only in the first of their numbers. */
function nameOf(pictures: readonly Texture[]): string {
  const [first = '', last = ''] = [pictures[0], pictures.at(-1)].map((picture) => picture?.label);
  const name = first.replace(/\d+(?=\D)/g, '*');
  return first === last ? name : `${name}-${/\d*$/.exec(last)![0]}`;
}

const timesOf = (rate: number, loop: boolean): string =>
  `${Math.round(rate * 10) / 10} a second${loop ? ' again and again' : ''}`;

/**
 * The animations that a player sees from now on: which pictures follow each other and how quickly, and how particles fly.
 * A visit's text has them at its end, since on the screen they never rest.
 */
export class Animations {
  private readonly _lines = new Set<string>();
  private readonly _told = new WeakMap<MovieClip, { pictures: readonly Texture[]; speed: number }>();

  constructor() {
    const noteMovie = (movie: MovieClip): void => this._noteMovie(movie);
    const noteEmitter = (emitter: Emitter): void => this._noteEmitter(emitter);
    vi.spyOn(MovieClip.prototype, 'update').mockImplementation(function (this: MovieClip, ticker) {
      noteMovie(this);
      update.call(this, ticker);
    });
    vi.spyOn(Emitter.prototype, 'start').mockImplementation(function (this: Emitter, x, y) {
      noteEmitter(this);
      start.call(this, x, y);
    });
  }

  get lines(): string[] {
    return [...this._lines].toSorted();
  }

  private _noteMovie(movie: MovieClip): void {
    const { textures: pictures, animationSpeed: speed, loop, pingPong } = movie;
    const told = this._told.get(movie);
    if (pictures.length < 2 || (told?.pictures === pictures && told.speed === speed) || !isShown(movie)) return;
    this._told.set(movie, { pictures, speed });
    this._note('movie', movie, `${nameOf(pictures)} ${timesOf(speed * RATE, loop)}${pingPong ? ' and back' : ''}`);
  }

  private _noteEmitter(emitter: Emitter): void {
    const { _frames: animations } = emitter as unknown as { _frames: Frames[] };
    const looks = animations.map(({ pictures, framerate, loop }) => {
      const name = nameOf(pictures.map(({ texture }) => texture));
      return pictures.length > 1 ? `${name} ${timesOf(framerate, loop)}` : name;
    });
    const { ease: _, ...settings } = emitter.config;
    this._note('particles', emitter.parent, `${looks.join(', ')} ${JSON.stringify(settings).replaceAll('"', '')}`);
  }

  private _note(kind: string, node: Container, text: string): void {
    const path = pathOf(node);
    if (!OTHERS.test(path)) this._lines.add(`+ ${kind} ${path.replace(/\d+/g, '*')}: ${text}`);
  }
}
