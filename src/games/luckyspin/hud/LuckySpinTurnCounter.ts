import { Container, Graphics } from 'pixi.js';
import type { Text } from 'pixi.js';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { centredText } from '../../shared/sceneParts.ts';

const PLATE = { width: 190, height: 64, color: 0x170134, rim: 0xffcf33 };
const WEDGE_COLORS = [0xe32636, 0xfff3c4, 0x1f6fe0, 0xfff3c4, 0x2fb344, 0xfff3c4, 0xf0449b, 0xfff3c4];

/** The turns left, beside a small wheel. It is drawn here, because the game's atlases have no picture for it. */
export class LuckySpinTurnCounter extends GameCompo {
  override label = 'compoTurnHaving';
  txtNumTurn!: Text;

  protected build(): void {
    const { width, height, color, rim } = PLATE;
    const middle = height / 2;
    const plate = new Graphics();
    plate.roundRect(0, 0, width, height, middle).fill({ color, alpha: 0.85 }).stroke({ color: rim, width: 3 });
    plate.circle(middle, middle, middle + 4).fill(rim);
    const step = (2 * Math.PI) / WEDGE_COLORS.length;
    WEDGE_COLORS.forEach((wedge, i) => {
      plate
        .moveTo(middle, middle)
        .arc(middle, middle, middle - 1, i * step, (i + 1) * step)
        .fill(wedge);
    });
    plate.circle(middle, middle, 7).fill(rim);
    // The stage is drawn without antialiasing.
    this.addChild(new Container({ children: [plate] })).cacheAsTexture({ antialias: true });
    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 38, fontWeight: 'bold', fill: 0xffe27a } as const;
    this.txtNumTurn = this.addChild(centredText('', style, (width + height) / 2 - 4, middle));
    this.txtNumTurn.label = 'txtNumTurn';
    this.eventMode = 'none';
  }
}
