import { Sprite } from 'pixi.js';
import type { Text } from 'pixi.js';
import { drawnTexture } from '../../../ui/drawnTexture.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import { centredText } from '../../shared/sceneParts.ts';

const PLATE = { width: 190, height: 64 };
/** How far the wheel reaches beyond the plate. */
const OVERHANG = 4;
const WEDGES = ['#e32636', '#ffc21f', '#1f6fe0', '#a23cf0', '#2fa83c', '#ff7a00', '#12a594', '#d01f7c'];

/** Drawn here, because the game's atlases have no picture for it. */
const picture = drawnTexture(PLATE.width + 2 * OVERHANG, PLATE.height + 2 * OVERHANG, (context) => {
  const radius = PLATE.height / 2;
  const gold = context.createLinearGradient(0, -radius, 0, radius);
  for (const [index, color] of ['#fff3b8', '#f5b521', '#a86408'].entries()) gold.addColorStop(index / 2, color);
  const disc = (size: number, from = 0, to = 2 * Math.PI): void => {
    context.beginPath();
    context.moveTo(0, 0);
    context.arc(0, 0, size, from, to);
    context.fill();
  };

  context.translate(OVERHANG + radius, OVERHANG + radius);
  Object.assign(context, { fillStyle: '#170134d9', strokeStyle: gold, lineWidth: 3 });
  context.beginPath();
  context.roundRect(1.5 - radius, 1.5 - radius, PLATE.width - 3, PLATE.height - 3, radius);
  context.fill();
  context.stroke();

  context.fillStyle = gold;
  disc(radius + OVERHANG);
  const step = (2 * Math.PI) / WEDGES.length;
  for (const [index, color] of WEDGES.entries()) {
    context.fillStyle = color;
    disc(radius - 1, index * step, (index + 1) * step);
  }
  const shade = context.createRadialGradient(0, 0, 0, 0, 0, radius);
  for (const [stop, color] of ['#0006', '#0000', '#fff3', '#0005'].entries()) shade.addColorStop(stop / 3, color);
  context.fillStyle = shade;
  disc(radius - 1);
  context.fillStyle = gold;
  disc(9);
});

/** The turns left, beside a small wheel. */
export class LuckySpinTurnCounter extends GameCompo {
  override label = 'compoTurnHaving';
  txtNumTurn!: Text;

  protected build(): void {
    const { width, height } = PLATE;
    this.addChild(new Sprite({ texture: picture(), x: -OVERHANG, y: -OVERHANG }));
    const style = { fontFamily: fontName('fontHelvetins'), fontSize: 38, fontWeight: 'bold', fill: 0xffe27a } as const;
    this.txtNumTurn = this.addChild(centredText('', style, (width + height) / 2 - 4, height / 2));
    this.txtNumTurn.label = 'txtNumTurn';
    this.eventMode = 'none';
  }
}
