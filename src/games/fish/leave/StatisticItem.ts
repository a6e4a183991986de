import { Container, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { isSeason } from '../../../core/skin.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { outline, toTextStyle } from '../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../ui/extensions/text.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { swimFramesOf } from '../fish/fishFrames.ts';
import { isSkeletonType, SkeletonMovie } from '../fish/SkeletonMovie.ts';

/** The type's payout as a multiple of the shot's price. */
export interface Ratio {
  type: number;
  minRatio: number;
  maxRatio: number;
}

interface ItemLook {
  picture: () => Texture;
  /** Of the picture, and of a skeleton in its place. */
  width: number;
  skeletonWidth: number;
  /** The sign before the number, and its middle. */
  times: string;
  timesX: number;
  style: TextStyleRecord;
  /** What changes in the number once the player has caught one. */
  caught: TextStyleRecord;
}

const WHITE = 0xffffff;
const GREEN = 0x00ff00;
const SKELETON_SPEED = 0.8;
const RATIO_SIZE = 20;

/** The lunar new year has a font of its own. */
export const seasonFont = (usual: string): string => (isSeason('LunarYear') ? fontName('AgudaBlack') : usual);

/** A kind of fish, and a number beside it. */
export abstract class StatisticItem extends Container {
  private readonly _times: Text;

  constructor(
    readonly type: number,
    private readonly _look: ItemLook,
  ) {
    super({ label: String(type) });
    this.addChild(this._makeIcon());
    const style = toTextStyle(_look.style);
    this._times = this.addChild(new Text({ text: _look.times, anchor: 0.5, x: _look.timesX, style, visible: false }));
  }

  showCount(count = 0): void {
    this._showNumber(String(count), 10, count ? this._look.caught : {});
  }

  /** Only the picture for a type that isn't in the list. */
  showRatio(ratio?: Ratio): void {
    if (!ratio) return;
    const { minRatio, maxRatio } = ratio;
    const text = minRatio === maxRatio ? String(minRatio) : `(${minRatio}-${maxRatio})`;
    this._showNumber(text, this._times.width / 2, { fontSize: RATIO_SIZE });
  }

  private _showNumber(text: string, gap: number, changes: TextStyleRecord): void {
    const style = toTextStyle({ ...this._look.style, ...changes });
    this._times.visible = true;
    this.addChild(new Text({ text, style, anchor: { x: 0, y: 0.5 }, x: this._times.x + gap, y: 2 }));
  }

  private _makeIcon(): Sprite {
    const { picture, width, skeletonWidth } = this._look;
    const skeleton = isSkeletonType(this.type) ? new SkeletonMovie(this.type, SKELETON_SPEED) : undefined;
    const icon = skeleton ?? new Sprite(picture());
    skeleton?.play();
    icon.anchor.set(0.5);
    icon.scale.set((skeleton ? skeletonWidth : width) / icon.texture.width);
    return icon;
  }
}

export class StatisticFishItem extends StatisticItem {
  constructor(type: number) {
    super(type, {
      picture: () => swimFramesOf(type)[0]!,
      width: 70,
      skeletonWidth: 80,
      times: 'x',
      timesX: 60,
      style: { fontFamily: seasonFont('Arial'), fontSize: 25, fill: WHITE },
      caught: { fill: GREEN, fontWeight: 'bold' },
    });
  }
}

export class StatisticBossItem extends StatisticItem {
  constructor(type: number) {
    super(type, {
      picture: () => texture('AtlasEffectsInGame', `Boss${type}Icon`),
      width: 150,
      skeletonWidth: 150,
      times: 'x ',
      timesX: 100,
      style: {
        fontFamily: seasonFont(fontName('TahomaBold')),
        fontWeight: 'bold',
        fontSize: 25,
        fill: WHITE,
        ...outline(0x1a0a30, 4),
      },
      caught: { fill: GREEN, stroke: WHITE },
    });
  }
}
