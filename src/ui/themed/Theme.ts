import type { Container } from 'pixi.js';
import type { TextStyleRecord } from '../extensions/text.ts';
import { addDefaultSkins } from './defaultSkins.ts';

export type SkinMaker = () => Container;

/** The looks of the themed controls: a skin factory for each kind of control and each of its states. */
export class Theme {
  private static _shared?: Theme;

  /** Used by controls that get no theme of their own, and for every skin that a theme lacks. */
  static get global(): Theme {
    if (!Theme._shared) addDefaultSkins((Theme._shared = new Theme()));
    return Theme._shared;
  }

  textStyle: TextStyleRecord & { fontSize: number } = { fontFamily: 'Arial', fontSize: 20, fill: 0xffffff };
  /** The length of a scroll bar's thumb, or its width in a horizontal bar. */
  thumbSize = 20;

  private readonly _skins = new Map<string, SkinMaker>();

  setSkin(skinName: string, state: string, make: SkinMaker): this {
    this._skins.set(`${skinName}/${state}`, make);
    return this;
  }

  getSkin(skinName: string, state: string): Container | undefined {
    const key = `${skinName}/${state}`;
    return (this._skins.get(key) ?? Theme._shared?._skins.get(key))?.();
  }
}
