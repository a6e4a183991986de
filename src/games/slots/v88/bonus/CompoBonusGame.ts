import type { Container, PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { TextStyleRecord } from '../../../../ui/extensions/text.ts';
import { CoinPickGameBase } from '../../parts/bonus/CoinPickGameBase.ts';
import type { CoinPickLook } from '../../parts/bonus/CoinPickGameBase.ts';
import type { PrizePopupLook } from '../../parts/bonus/PrizePopup.ts';
import type { PrizeTableLook } from '../../parts/bonus/PrizeTable.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { whiteStyle } from '../textStyles.ts';
import { V88BonusTutorialPanel } from './V88BonusTutorialPanel.ts';

const COINS = { count: 15, perRow: 5, left: 150, pitch: 180 };
const SMALL_SLOTS = { xs: [1085, 1135, 1185], slotSize: 0.3 };
const PRIZE_X = 1150;

/** The prize table, from the top. */
const ROWS = [
  { xs: [1075, 1130, 1185], slotSize: 0.37, y: 93, prizeY: 50, fontSize: 25, rate: { x: 1215, y: 82, scale: 0.85 } },
  { ...SMALL_SLOTS, y: 197, prizeY: 168, fontSize: 20, rate: { x: 1212, y: 185, scale: 0.8 } },
  { ...SMALL_SLOTS, y: 287, prizeY: 257, fontSize: 19, rate: { x: 1215, y: 275, scale: 0.75 } },
  { ...SMALL_SLOTS, y: 377, prizeY: 347, fontSize: 17, rate: { x: 1220, y: 365, scale: 0.7 } },
  { ...SMALL_SLOTS, y: 466, prizeY: 435, fontSize: 16, rate: { x: 1220, y: 455, scale: 0.65 } },
];

const prizeStyle = (fontSize: number, strokeThickness: number): TextStyleRecord => ({
  ...whiteStyle(fontSize),
  fill: ['#fbf824', '#ffab18', '#ffff00'],
  stroke: '#000000',
  strokeThickness,
});

const coinPlaces = (coinHeight: number): PointData[] =>
  Array.from({ length: COINS.count }, (_, index) => ({
    x: COINS.left + COINS.pitch * (index % COINS.perRow),
    y: coinHeight + COINS.pitch * Math.floor(index / COINS.perRow),
  }));

const tableLook = (): PrizeTableLook => ({
  rows: ROWS.map(({ xs, y, slotSize, prizeY, fontSize, rate }) => ({
    slots: xs.map((x) => ({ x, y })),
    slotSize,
    prize: { x: PRIZE_X, y: prizeY, style: prizeStyle(fontSize, 2) },
    rate,
  })),
  coin: {
    closed: texture(atlas.bonusGame, 'CoinNormal'),
    opening: textures(atlas.bonusCoin, 'CoinOpen'),
    faces: textures(atlas.bonusGame, 'ItemsCoin'),
  },
  flip: { fromScaleX: 0.1, seconds: 0.25 },
  times: texture(atlas.bonusGame, 'TextRate_x'),
  digits: textures(atlas.bonusGame, 'TextRate_'),
});

const prizeLook = (): PrizePopupLook => ({
  background: texture(atlas.bonusBackground, 'BgPopup'),
  picture: { texture: texture(atlas.bonusBackground, 'NameNotifyWin'), x: -17, y: -90 },
  title: { key: 'BonusGame.txtPopupNotify', x: -35, y: -110, anchor: 0, style: whiteStyle(26) },
  amount: { x: 140, y: 80, style: prizeStyle(42, 5) },
  room: 380,
});

const buttonLook = (up: string, hover: string, y: number) => ({
  up: texture(atlas.button, up),
  hover: texture(atlas.button, hover),
  x: 1120,
  y,
});

export class CompoBonusGame extends CoinPickGameBase {
  protected get look(): CoinPickLook {
    const table = tableLook();
    return {
      background: texture(atlas.bonusBackground, 'bg'),
      title: texture(atlas.bonusBackground, 'TitleBonus'),
      coins: coinPlaces(table.coin.closed.height),
      table,
      fountains: {
        textures: textures(atlas.bonusBackground, 'AnimationCoinFly'),
        places: [0, 888].map((x) => ({ x, y: 105 })),
      },
      helpButton: buttonLook('btnGuidUp', 'btnGuidHover', 540),
      closeButton: { ...buttonLook('Vovarodu88BtnBackGame', 'Vovarodu88BtnBackGameHover', 620), scale: 0.82 },
      prize: prizeLook(),
      fairnessStyle: whiteStyle(14),
      helpSlide: { duration: 0.5, easeOut: 'none' },
    };
  }

  protected override get hasHelpButton(): boolean {
    return true;
  }

  protected override get secondsToAutoPlay(): number {
    return PreLoaderConfig.TimeAutoPlayMiniGame;
  }

  /** The finished game waits for the player, in automatic play too. */
  protected override get secondsToAutoClose(): undefined {
    return undefined;
  }

  protected makeHelpSheet(): Container {
    return new V88BonusTutorialPanel();
  }

  protected override playPickSound(): void {
    game().soundController.cue('playCoinPickV88');
  }

  protected override onAutoPick(): void {
    this.playPickSound();
  }

  override effectWinMiniGame(coins: number): void {
    game().soundController.cue('playWinBonus');
    super.effectWinMiniGame(coins);
  }

  leave(): void {
    game().soundController.cue('playEEFBonusEnd');
    game().componentController.compoDoorClose.onShowDoorClose(true);
  }
}
