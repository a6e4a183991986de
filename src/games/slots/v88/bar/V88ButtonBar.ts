import type { Container } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { OWN_ATLAS } from '../../../../net/resources/ownPictures.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { SlotControlBarBase } from '../../framework/bar/SlotControlBarBase.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { SoundButton } from '../../parts/hud/SoundButton.ts';
import { WinClass } from '../../framework/SlotBoardBase.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { BtnAutoSpin, V88TurboButton } from './switches.ts';
import { BtnSpin } from './BtnSpin.ts';
import { V88GoldHourButton } from './V88GoldHourButton.ts';
import type { V88ItemBetPanel } from './V88ItemBetPanel.ts';

declare module '../../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    EnableTurboBoot?: boolean;
    isShowBtnGuide?: boolean;
  }
}

type Place = readonly [x: number, y: number];

/** `smallSize` is the width of the guide and help buttons. */
const LAYOUTS = {
  usual: {
    spin: [1055, 402],
    auto: [1042, 587],
    volume: [1160, 593],
    guide: [1090, 660],
    help: [1126, 660],
    smallSize: 36,
  },
  turbo: {
    spin: [1055, 340],
    auto: [1042, 588],
    volume: [1160, 595],
    guide: [1110, 660],
    help: [1180, 660],
    smallSize: 56,
  },
} as const;

const PICTURES = {
  back: { atlas: atlas.button, up: 'Vovarodu88BtnBackGame', hover: 'Vovarodu88BtnBackGameHover' },
  soundOn: { atlas: atlas.button, up: 'btnSoundOn', hover: 'btnSoundOnHover' },
  soundOff: { atlas: atlas.button, up: 'btnSoundOff' },
  guide: { atlas: atlas.button, up: 'btnGuidUp', hover: 'btnGuidHover' },
  help: { atlas: OWN_ATLAS, up: 'BtnRules' },
} satisfies Record<string, ButtonPictures>;

const SMALL_WIN_SECONDS = 2;

/** The buttons at the right edge. The bet and the amounts, which it keeps up to date, lie on the bet panel. */
export class V88ButtonBar extends SlotControlBarBase {
  declare btnSpin: BtnSpin;
  btnAutoSpin!: BtnAutoSpin;
  btnGoldHour!: V88GoldHourButton;

  private get _panel(): V88ItemBetPanel {
    return game().componentController.compoBet;
  }

  protected build(): void {
    const { popupController: popups } = game();
    const { spin, auto, volume, guide, help, smallSize } = LAYOUTS[PreLoaderConfig.EnableTurboBoot ? 'turbo' : 'usual'];
    const addSmall = (button: ActionButton, place: Place): void =>
      void this._add(button, place).scale.set(smallSize / button.upSprite.width);

    this._add(new ActionButton(PICTURES.back, 'btnBack', () => this.display.showWaitingRoom()), [1200, 0]).visible =
      false;
    this.btnSpin = this._add(new BtnSpin(), spin);
    this.btnAutoSpin = this._add(new BtnAutoSpin(), auto);
    this._add(new SoundButton(PICTURES.soundOn, PICTURES.soundOff, 'btnVolume'), volume);
    if (PreLoaderConfig.isShowBtnGuide) {
      addSmall(new ActionButton(PICTURES.guide, 'btnGuide', () => popups.showPopupMiniGame()), guide);
    }
    addSmall(new ActionButton(PICTURES.help, 'btnHelp', () => popups.showPopupTutorialV88()), help);
    this.btnGoldHour = this._add(new V88GoldHourButton(), [20, 96]);
    this.btnGoldHour.visible = false;
    if (PreLoaderConfig.EnableTurboBoot) this._add(new V88TurboButton(), [1100, 526]);

    this.coins = this._panel.itemBetCoin.coins;
    this.betControls.push(...this._panel.listItemBet, this._panel.itemBetCoin);
  }

  private _add<Button extends Container>(button: Button, [x, y]: Place): Button {
    button.position.set(x, y);
    return this.addChild(button);
  }

  // The bet

  override updateTextWhenChangeBetCoin(): void {
    this._panel.updateMyBetCoin();
    this.display.checkJackpotCanPlay();
  }

  override updateTextWhenChangeRowBet(): void {
    this.updateTextWhenChangeBetCoin();
  }

  // The win

  /** Counts the last spin's win up, a medium or big one on the plate too. Returns the seconds that it takes. */
  updateCoinWin(level: WinClass): number {
    const seconds = [SMALL_WIN_SECONDS, PreLoaderConfig.DurationBigWin1, PreLoaderConfig.DurationBigWin2][level]!;
    this.tweenCoinWin(this.board.coinWin, seconds);
    if (level !== WinClass.normal)
      game().componentController.bgBigWin.updateCoinBigWin(seconds, level === WinClass.big);
    return seconds;
  }

  override stopTweenCoinWin(): void {
    super.stopTweenCoinWin();
    game().componentController.bgBigWin.hide();
  }

  // The buttons

  override enableAllBtn(isEnabled: boolean): void {
    super.enableAllBtn(isEnabled);
    const { compoGroupShare } = game().componentController;
    if (isEnabled) compoGroupShare?.enableButton();
    else compoGroupShare?.disableButton();
  }

  override changeNumBtnSpin(label: number | string): void {
    if (typeof label === 'number') this.btnSpin.changeNumber(label);
    else this.btnSpin.hindeNumber();
  }

  protected override dressLabel(): void {
    this.btnSpin.updateDigits();
  }
}
