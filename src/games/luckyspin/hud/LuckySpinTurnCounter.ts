import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { drawnButton, drawnPlate } from '../../../ui/drawnTexture.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { centredText } from '../../shared/sceneParts.ts';

const [WIDTH, HEIGHT] = [190, 64];
/** Reaches a little beyond the plate. */
const WHEEL = HEIGHT + 8;
const GOLD = ['#fff3b8', '#f5b521', '#a86408'];
const WEDGES = ['#e32636', '#ffc21f', '#1f6fe0', '#a23cf0', '#2fa83c', '#ff7a00', '#12a594', '#d01f7c'];

// The game's atlases have no pictures for it.
const plate = drawnPlate(WIDTH, HEIGHT, { fill: '#170134d9', edge: '#f5b521', radius: HEIGHT / 2, line: 3 });
const wheel = drawnButton(
  WHEEL,
  (context) => {
    const angle = (2 * Math.PI) / WEDGES.length;
    for (const [index, color] of WEDGES.entries()) {
      context.fillStyle = color;
      context.beginPath();
      context.moveTo(0, 0);
      context.arc(0, 0, WHEEL / 2 - 5, index * angle, (index + 1) * angle);
      context.fill();
    }
    context.fillStyle = GOLD[1]!;
    context.beginPath();
    context.arc(0, 0, 9, 0, 2 * Math.PI);
    context.fill();
  },
  [WHEEL / 2, ...GOLD],
);

/** The turns left, beside a small wheel. */
export class LuckySpinTurnCounter extends GameCompo {
  override label = 'compoTurnHaving';
  txtNumTurn!: Text;

  protected build(): void {
    const middle = HEIGHT / 2;
    this.addChild(new Sprite(plate()), new Sprite({ texture: wheel(), anchor: 0.5, x: middle, y: middle }));
    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 38, fontWeight: 'bold', fill: 0xffe27a } as const;
    this.txtNumTurn = this.addChild(centredText('', style, (WIDTH + HEIGHT) / 2 - 4, middle));
    this.txtNumTurn.label = 'txtNumTurn';
    this.eventMode = 'none';
  }
}
