import { Sprite } from 'pixi.js';
import type { BitmapText, PointData } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { SlotControlBarBase } from '../../framework/bar/SlotControlBarBase.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { lineB } from '../lineB.ts';
import type { BottomBarBase } from './BottomBarBase.ts';
import { lockablePictures } from './buttons.ts';

export interface TopButtonPlaces {
  back: PointData;
  tutorial: PointData;
  volume: PointData;
}

/**
 * Spin, auto spin, back, tutorial and sound. The framework reaches the whole bar through this class,
 * so it hands the amounts on to the bottom bar.
 */
export abstract class ButtonBarBase extends SlotControlBarBase {
  protected btnBack!: ActionButton;
  protected txtNumberFree!: BitmapText;
  protected abstract readonly atlas: string;

  private _btnTutorial!: ActionButton;
  private _btnVolumeOn!: ActionButton;
  private _btnVolumeOff!: ActionButton;
  private _btnScrollFreeSpin!: Sprite;
  private _btnScrollFreeSpinDisable!: Sprite;

  abstract resetAutoSpin(): void;

  protected abstract buildButtons(): void;

  protected abstract onClickTutorial(): void;

  private get _bottomBar(): BottomBarBase {
    return lineB().componentController.compoBet.itemBetCoin;
  }

  protected build(): void {
    const { txtBetRate, txtCoinBet, txtNumberRow, coins } = this._bottomBar;
    [this.txtBetCoin, this.txtTotalBetCoin, this.coins] = [txtBetRate, txtCoinBet, coins];
    this.txtNumRow = txtNumberRow;
    this.betControls.push(this._bottomBar);
    this.buildButtons();
  }

  // The buttons along the top

  protected addTopButtons({ back, tutorial, volume }: TopButtonPlaces): void {
    this.btnBack = this._addButton('BtnBackGame', 'btnBackGame', back, () => this.onClickBack());
    this._btnTutorial = this._addButton('BtnTutorial', 'btnTutorial', tutorial, () => this.onClickTutorial());
    this._btnVolumeOn = this._addButton('BtnVolumeOn', 'btnVolumeOn', volume, () => this.onClickVolume());
    this._btnVolumeOff = this._addButton('BtnVolumeOff', 'btnVolumeOff', volume, () => this.onClickVolume());
    AppInfo.VisibilityMuteAll = true;
    this._showVolume();
  }

  private _addButton(pictures: string, name: string, place: PointData, action: () => void): ActionButton {
    const button = this.addChild(new ActionButton(lockablePictures(this.atlas, pictures), name, action));
    button.position.copyFrom(place);
    return button;
  }

  protected enableTopButtons(isEnabled: boolean): void {
    for (const button of [this.btnBack, this._btnTutorial, this._btnVolumeOn, this._btnVolumeOff])
      button.enabled = isEnabled;
  }

  onClickBack(): void {
    this.display.showWaitingRoom();
    this.resetAutoSpin();
  }

  onClickVolume(): void {
    const { soundController } = lineB();
    soundController.IsMuteAll = !soundController.IsMuteAll;
    if (!soundController.IsMuteAll) soundController.startMusic();
    this._showVolume();
  }

  private _showVolume(): void {
    const { IsMuteAll } = lineB().soundController;
    this._btnVolumeOn.visible = !IsMuteAll;
    this._btnVolumeOff.visible = AppInfo.OriginalMuteAll = IsMuteAll;
  }

  // The free-spin face. It lets taps through, so that the player can go on after a refused free spin.

  protected addFreeSpinFace(dimmedOffset: PointData, counter: BitmapText): void {
    const addFace = (frame: string, { x, y }: PointData): Sprite => {
      const place = { x: this.btnSpin.x + x, y: this.btnSpin.y + y };
      return this.addChild(new Sprite({ texture: texture(this.atlas, frame), ...place, eventMode: 'none' }));
    };
    this._btnScrollFreeSpin = addFace('BtnFreeEnable', { x: 0, y: 0 });
    this._btnScrollFreeSpinDisable = addFace('BtnFreeDisable', dimmedOffset);
    this.txtNumberFree = this.addChild(counter);
    counter.label = 'txtNumberFree';
  }

  /** The face stays, with a count of 0, until the result of the free spins has been shown. */
  override changeNumBtnSpin(label: number | string): void {
    if (typeof label === 'number') this.updateNumberFreeSpin();
    else if (!this.board.isFreeSpin) this.resetItemScrollNormal();
  }

  updateNumberFreeSpin(): void {
    this.txtNumberFree.text = String(this.board.totalFreeSpin);
    this.enableItemFreeSpin();
  }

  enableItemFreeSpin(): void {
    this._btnScrollFreeSpin.visible = this.txtNumberFree.visible = true;
    this._btnScrollFreeSpinDisable.visible = false;
    this.txtNumberFree.alpha = 1;
  }

  disableItemFreeSpin(): void {
    this.updateNumberFreeSpin();
    this._btnScrollFreeSpinDisable.visible = true;
  }

  resetItemScrollNormal(): void {
    this._btnScrollFreeSpin.visible = this._btnScrollFreeSpinDisable.visible = this.txtNumberFree.visible = false;
  }

  // The bottom bar

  override updateTextWhenChangeBetCoin(notify = false): void {
    super.updateTextWhenChangeBetCoin(notify);
    this._bottomBar.checkDisableButtonLeftRight();
  }
}
