import { Container, Sprite, Text } from 'pixi.js';
import { textures, texture } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Banner } from '../../framework/waiting/WaitingRoomBase.ts';
import { atlas } from '../atlases.ts';
import { captionStyle } from '../textStyles.ts';

const rows = 4;
export const reelsAt = 438;

/** A text on the left, and small reels that show what it means. */
export abstract class BannerReels extends SlotCompo implements Banner {
  protected readonly cells: MovieClip[] = [];
  protected reels!: Container;
  protected abstract readonly description: string;

  abstract play(): void;
  abstract rest(): void;

  protected build(): void {
    const frame = this.addChild(new Sprite({ texture: texture(atlas.waitingRoom, 'bgScroll'), x: reelsAt }));
    this.reels = frame.addChild(new Container());
    const back = this.reels.addChild(new Sprite(texture(atlas.waitingRoom, 'scrollWaiting')));
    back.position.set(22, 18);
    for (let cell = 0; cell < 5 * rows; cell++) {
      const movie = this.reels.addChild(new MovieClip());
      movie.anchor.set(0.5);
      movie.scale.set(0.56);
      movie.loop = false;
      movie.animationSpeed = 0.2;
      movie.position.set(92 + 101 * Math.floor(cell / rows), 50 + 70 * (cell % rows));
      this.cells.push(movie);
    }
    const style = toTextStyle({
      ...captionStyle(34),
      align: 'center',
      wordWrap: true,
      wordWrapWidth: 370,
      lineHeight: 50,
    });
    const text = this.addChild(new Text({ text: this.description, style, anchor: 0.5 }));
    text.position.set(reelsAt / 2 - 12, frame.height / 2 - 16);
  }

  /** The symbols, reel by reel. */
  protected showSymbols(symbols: readonly number[]): void {
    this.cells.forEach((cell, index) => {
      cell.textures = textures(atlas.item, `item${symbols[index]}Run`);
      cell.loop = false;
      cell.gotoAndStop(0);
    });
  }
}
