import { BitmapText, Text } from 'pixi.js';
import type { Container } from 'pixi.js';
import { toTextStyle } from '../../../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { fontName } from '../../../../ui/widgets/fontName.ts';
import { JackpotItem } from '../../framework/jackpots/JackpotItem.ts';
import { plateLock } from '../../framework/jackpots/CompoLockJackpot.ts';
import { ItemJackpotType } from '../../framework/jackpots/ItemJackpotType.ts';
import { pony } from '../textStyles.ts';

/** The smallest jackpot first. `amountSize` is in points; `amountGap` is measured from the name's lower edge. */
const tiers = [
  { x: 1040, y: 458, nameSize: 18, amountSize: 14, amountGap: 22, lockY: 25 },
  { x: 1050, y: 370, nameSize: 22, amountSize: 14, amountGap: 24, lockY: 25 },
  { x: 1060, y: 280, nameSize: 26, amountSize: 16, amountGap: 24, lockY: 30 },
  { x: 1068, y: 180, nameSize: 36, amountSize: 18, amountGap: 28, lockY: 40 },
];

const PIXELS_PER_POINT = 4 / 3;

const shadow = (angle: number, blur: number) => ({ alpha: 1, angle, blur, color: '#000000', distance: 2 });

const glowStyle = (size: number): TextStyleRecord => ({
  ...pony(size, 3),
  fontWeight: 'bold',
  fill: '#67e8fc',
  stroke: '#2fe2fe',
  dropShadow: shadow(1.5, 15),
  padding: 20,
});

const nameStyle = (size: number): TextStyleRecord => ({
  ...pony(size, 1),
  // As heavy as the glow, so that their letters lie on each other.
  fontWeight: 'bold',
  fill: ['#eafdff', '#9ef2ff'],
  dropShadow: shadow(1, 10),
  padding: 20,
});

/** One jackpot: its name over a glow, and its amount. */
export class ItemJackpot extends JackpotItem {
  readonly lblEffectJackpot: Text;
  readonly bgJackpotType: Text;
  /** It counts all the time, and a bitmap text needn't be painted anew for each figure. */
  readonly txtCoinJackpotType: BitmapText;

  constructor(tier: number) {
    const { x, y, nameSize, amountSize, amountGap, lockY } = tiers[tier]!;
    super(tier, plateLock(lockY, -5, 'UTMHELVETINS'), { always: true, fixedTime: 'always' });
    this.name = `ItemJackpot${tier}`;
    this.position.set(x, y);
    const centred = (text: string, style: TextStyleRecord, left: number, top: number): Text =>
      this.addChild(new Text({ text, style: toTextStyle(style), anchor: 0.5, x: left, y: top }));
    this.lblEffectJackpot = centred(ItemJackpotType.getBgByType(tier), glowStyle(nameSize), 0, 0);
    this.bgJackpotType = centred(ItemJackpotType.getBgByType(tier), nameStyle(nameSize), -2, -2);
    const style = { fontFamily: fontName('fontPony'), fontSize: amountSize * PIXELS_PER_POINT, fill: '#000000' };
    const position = { x: -2, y: this.bgJackpotType.height / 2 + amountGap };
    this.txtCoinJackpotType = this.addChild(new BitmapText({ text: '0', style, anchor: 0.5, position }));
    this.activeItemJackpot(false);
  }

  get target(): Container {
    return this.bgJackpotType;
  }

  activeItemJackpot(on: boolean): void {
    this.bgJackpotType.interactButtonMode = on;
    this.txtCoinJackpotType.alpha = on ? 1 : 0.6;
    for (const node of [this.lblEffectJackpot, this.bgJackpotType]) {
      this.pulse(node, on ? 1.2 : 1, 'elastic.out(1.5, 0.2)');
    }
  }

  protected showAmount(text: string): void {
    this.txtCoinJackpotType.text = text;
  }

  protected set shade(tint: number) {
    this.bgJackpotType.tint = this.txtCoinJackpotType.tint = tint;
  }
}
