import { Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { CoinPickGameBase } from '../../parts/bonus/CoinPickGameBase.ts';
import type { CoinPickLook } from '../../parts/bonus/CoinPickGameBase.ts';
import type { PrizeRow } from '../../parts/bonus/PrizeTable.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle } from '../textStyles.ts';

/** Three rows of five. */
const coinPlaces = (coinHeight: number): PointData[] =>
  Array.from({ length: 15 }, (_, index) => ({
    x: 215 + 150 * (index % 5),
    y: coinHeight + 200 * Math.floor(index / 5),
  }));

const prizeStyle = (fontSize: number): TextStyleRecord => ({
  fontFamily: 'Arial',
  fontWeight: 'bold',
  fontSize,
  fill: ['#fbf824', '#ffab18', '#ffff00'],
  stroke: '#000000',
  strokeThickness: 2,
});

const row = (
  y: number,
  slotSize: number,
  prize: [y: number, fontSize: number],
  rate: [x: number, y: number, scale: number],
  xs = [1085, 1135, 1185],
): PrizeRow => ({
  slots: xs.map((x) => ({ x, y })),
  slotSize,
  prize: { x: 1150, y: prize[0], style: prizeStyle(prize[1]) },
  rate: { x: rate[0], y: rate[1], scale: rate[2] },
});

const rows = (): PrizeRow[] => [
  row(115, 0.37, [75, 25], [1215, 100, 0.81], [1085, 1138, 1191]),
  row(197, 0.35, [160, 20], [1212, 185, 0.8]),
  row(285, 0.35, [250, 19], [1215, 270, 0.75]),
  row(370, 0.35, [335, 17], [1220, 355, 0.7]),
  row(450, 0.35, [418, 16], [1220, 440, 0.65]),
];

export class CompoBonusGame extends CoinPickGameBase {
  protected get look(): CoinPickLook {
    const button = (name: string) => ({
      up: texture(atlas.button, `${name}Up`),
      hover: texture(atlas.button, `${name}Hover`),
    });
    const closed = texture(atlas.bonusGame, 'CoinNormal');
    return {
      background: texture(atlas.background, 'BackgroundBounsGame'),
      coins: coinPlaces(closed.height),
      table: {
        rows: rows(),
        coin: {
          closed,
          opening: textures(atlas.effect, 'CoinOpen'),
          faces: textures(atlas.bonusGame, 'ItemsCoin'),
        },
        times: texture(atlas.bonusGame, 'TextRate_x'),
        digits: textures(atlas.bonusGame, 'TextRate_'),
      },
      fountains: {
        textures: textures(atlas.item, 'AnimationCoinFly'),
        places: [
          { x: 0, y: 105 },
          { x: 888, y: 105 },
        ],
      },
      closeButton: { ...button('BtnBackToLobby'), x: 1120, y: 620 },
      helpButton: { ...button('BtnTutorial'), x: 1120, y: 540 },
      prize: {
        background: texture(atlas.background, 'BgPopup'),
        title: { x: 100, y: 0, style: { ...numberStyle(42), align: 'center' } },
        amount: { x: 100, y: 130, style: { ...numberStyle(44), fill: ['#ffffff', '#ffe873', '#ff9d1c'] } },
        room: 400,
      },
    };
  }

  protected makeHelpSheet(): Sprite {
    return new Sprite(texture(atlas.background, 'BgTutorial'));
  }

  protected override playPickSound(): void {
    game().soundController.cue('playCoinPick');
  }

  leave(): void {
    game().componentController.compoDoorClose.onShowDoorClose(true);
  }
}
