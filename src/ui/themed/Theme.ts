import type { Container } from 'pixi.js';
import type { TextStyleRecord } from '../extensions/text.ts';
import { addDefaultSkins } from './defaultSkins.ts';

export type SkinMaker = () => Container;

/** The looks of the themed controls: a skin factory for each kind of control and each of its states. */
export class Theme {
  private static shared?: Theme;

  /** Used by controls that get no theme of their own, and for every skin that a theme lacks. */
  static get global(): Theme {
    if (!Theme.shared) addDefaultSkins((Theme.shared = new Theme()));
    return Theme.shared;
  }

  textStyle: TextStyleRecord & { fontSize: number } = { fontFamily: 'Arial', fontSize: 20, fill: 0xffffff };
  /** The length of a scroll bar's thumb, or its width in a horizontal bar. */
  thumbSize = 20;

  private readonly skins = new Map<string, SkinMaker>();

  setSkin(skinName: string, state: string, make: SkinMaker): this {
    this.skins.set(`${skinName}/${state}`, make);
    return this;
  }

  getSkin(skinName: string, state: string): Container | undefined {
    const key = `${skinName}/${state}`;
    return (this.skins.get(key) ?? Theme.shared?.skins.get(key))?.();
  }
}
