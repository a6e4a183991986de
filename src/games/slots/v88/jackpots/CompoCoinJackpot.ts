import { Sprite } from 'pixi.js';
import type { Container, Text, Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { jackpotNames } from '../../../../net/protocol/slots.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth, toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import type { LockPlace } from '../../framework/jackpots/CompoLockJackpot.ts';
import { JackpotPanelBase } from '../../framework/jackpots/JackpotPanelBase.ts';
import { atlas } from '../atlases.ts';

/** From Mini to Grand. `amountY` counts from the plate's middle, the lock's places from its corner. */
const TIERS = [
  { x: 1050, y: 252, amountY: 10, lockX: 145, iconY: 55, bannerY: 20 },
  { x: 1028, y: 178, amountY: 12, lockX: 145, iconY: 55, bannerY: 20 },
  { x: 975, y: 88, amountY: 18, lockX: 165, iconY: 65, bannerY: 30 },
  { x: 880, y: 4, amountY: 2, lockX: 185, iconY: 60, bannerY: 20 },
];

const AMOUNT_COLOURS = {
  Open: { fill: ['#feffa9', '#feffa9', '#fdff48', '#feffa9'], stroke: '#be2704' },
  Disable: { fill: '#777777', stroke: '#000000' },
};
type Look = keyof typeof AMOUNT_COLOURS;

/** How far right of the plate's middle the amount stands, and the plate's rim beside it. */
const AMOUNT_X = 25;
const RIM = 20;

function lockOf(tier: number): LockPlace {
  const { lockX: x, iconY, bannerY } = TIERS[tier]!;
  return {
    icon: { x, y: iconY, scale: 0.8 },
    banner: { x, y: bannerY, scale: 0.6 },
    level: {
      fontFamily: fontName('fontHelvetins'),
      fontSize: 30,
      fontWeight: 'normal',
      lineJoin: 'bevel',
      strokeThickness: 3,
    },
    tints: false,
  };
}

const amountStyle = (colours: TextStyleRecord): TextStyleRecord => ({
  fontFamily: fontName('fontHelvetins'),
  fontSize: 25,
  ...colours,
});

/** A plate with its amount written on it. It doesn't pulse, and a lock doesn't tint it. */
class V88JackpotPlate extends JackpotItem {
  private readonly _plate: Sprite;
  private readonly _amount: Text;

  constructor(tier: number) {
    super(tier, lockOf(tier), { always: true });
    const { x, y, amountY } = TIERS[tier]!;
    this.position.set(x, y);
    this._plate = this.addChild(new Sprite({ texture: this._pictureOf('Open'), label: jackpotNames[tier]! }));
    this._amount = this.addChild(
      centredText(
        '0',
        amountStyle({ fill: '#ffe382' }),
        this._plate.width / 2 + AMOUNT_X,
        this._plate.height / 2 + amountY,
      ),
    );
    this._amount.label = `coin${tier}`;
    this._amount.visible = PreLoaderConfig.IsShowCoinJackpot ?? false;
  }

  get target(): Container {
    return this._plate;
  }

  protected set shade(tint: number) {
    this._plate.tint = tint;
  }

  protected showAmount(text: string): void {
    this._amount.text = text;
    fitWidth(this._amount, this._plate.width - 2 * (AMOUNT_X + RIM));
  }

  activeItemJackpot(on: boolean): void {
    const look = on ? 'Open' : 'Disable';
    this._plate.texture = this._pictureOf(look);
    this._amount.style = toTextStyle(amountStyle(AMOUNT_COLOURS[look]));
  }

  private _pictureOf(look: Look): Texture {
    return texture(atlas.jackpot, `Jackpot${jackpotNames[this.tier]}${look}`);
  }
}

export class CompoCoinJackpot extends JackpotPanelBase {
  protected override readonly explosionOffset = { x: 140, y: 45 };

  protected makeItem(tier: number): JackpotItem {
    return new V88JackpotPlate(tier);
  }
}
