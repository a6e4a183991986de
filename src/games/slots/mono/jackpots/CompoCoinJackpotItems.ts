import type { Sprite } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { outline } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { writeSized } from '../../framework/fontSizeByLength.ts';
import type { SizesByLength } from '../../framework/fontSizeByLength.ts';
import { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import { JackpotPanelBase } from '../../framework/jackpots/JackpotPanelBase.ts';
import { BubbleTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import type { JackpotTooltip } from '../../framework/jackpots/JackpotTooltip.ts';
import { atlas } from '../atlases.ts';
import { centredMovie, lettering } from '../looks.ts';

/** The smallest jackpot first. */
const PLATES = [
  { x: 703, y: 57, plate: 'BgMini', glow: 'jackpotMini' },
  { x: 554, y: 56, plate: 'BgMinor', glow: 'jackpotMinor' },
  { x: 870, y: 46, plate: 'BgMaJor', glow: 'jackpotMajor' },
  { x: 392, y: 41, plate: 'BgGrand', glow: 'jackpotGrand' },
];
const AMOUNT_SIZES: SizesByLength = { 0: 22, 7: 20, 10: 18, 13: 16, 16: 14 };
const LIT_TINT = 0x81fe9c;

const amountStyle = (): TextStyleRecord => ({
  ...lettering('RozivovoSlotNumberJackpot', 20, ['#ffffff', '#ffde00', '#ffde00']),
  ...outline('#272727', 2),
  fillGradientStops: [0.15],
  padding: 0,
  dropShadow: { color: '#272727', alpha: 0.6, angle: 1.1, distance: 2 },
});

/** A jackpot's plate. It glows while the stake reaches it. */
class ItemJackpot extends JackpotItem {
  readonly target: Sprite;
  private readonly _animation: MovieClip;
  private readonly _txtCoinJackpotType = centredText('0', amountStyle(), 0, 5);

  constructor(tier: number) {
    super(tier, undefined, { fixedTime: 'once' });
    const { x, y, plate, glow } = PLATES[tier]!;
    this.label = `ItemJackpot${tier}`;
    this.position.set(x, y);
    this.target = centredSprite(texture(atlas.button, plate));
    this._animation = centredMovie(textures(atlas.effectBackground, glow), 0.15);
    this._txtCoinJackpotType.visible = PreLoaderConfig.IsShowCoinJackpot ?? false;
    this.addChild(this.target, this._animation, this._txtCoinJackpotType);
    this.activeItemJackpot(false);
  }

  activeItemJackpot(isOn: boolean): void {
    this.target.interactButtonMode = this._animation.visible = isOn;
    this._txtCoinJackpotType.tint = isOn ? LIT_TINT : 0xffffff;
    this._txtCoinJackpotType.alpha = isOn ? 1 : 0.6;
    if (isOn) this._animation.gotoAndPlay(0);
    else this._animation.gotoAndStop(0);
  }

  protected set shade(tint: number) {
    this.target.tint = tint;
  }

  protected showAmount(text: string): void {
    writeSized(this._txtCoinJackpotType, text, AMOUNT_SIZES);
  }
}

export class CompoCoinJackpotItems extends JackpotPanelBase {
  protected makeItem(tier: number): JackpotItem {
    return new ItemJackpot(tier);
  }

  protected override makeTooltip(): JackpotTooltip {
    return new BubbleTooltip();
  }

  protected override get canLight(): boolean {
    return true;
  }
}
