import { gsap } from 'gsap';
import { Rectangle } from 'pixi.js';
import type { FederatedPointerEvent, Text } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../core/texts.ts';
import { fitWidth, outline } from '../../../ui/extensions/text.ts';
import type { TextureButton } from '../../../ui/widgets/TextureButton.ts';
import { BettingComponentsBase } from '../framework/BettingComponentsBase.ts';
import { Anchor, makeText } from '../framework/makeText.ts';
import { Md5LinkPanel } from '../framework/panels/Md5LinkPanel.ts';
import { TaiXiuBetBoard } from './board/TaiXiuBetBoard.ts';
import { TaiXiuBetMorePanel } from './board/TaiXiuBetMorePanel.ts';
import { TaiXiuChipSelector } from './chips/TaiXiuChipSelector.ts';
import { BUTTON_ATLAS, game, makeButton } from './game.ts';
import { TaiXiuBoardPanel } from './panels/TaiXiuBoardPanel.ts';
import { TaiXiuMyInfoText } from './panels/TaiXiuMyInfoText.ts';
import { TaiXiuStatisticsButton } from './panels/TaiXiuStatisticsButton.ts';
import { TaiXiuTableName } from './panels/TaiXiuTableName.ts';
import { TaiXiuUserListButton } from './panels/TaiXiuUserListButton.ts';
import { TaiXiuDiceShaker } from './round/TaiXiuDiceShaker.ts';
import { TaiXiuRoundClock } from './round/TaiXiuRoundClock.ts';
import { TaiXiuSeatRing } from './seats/TaiXiuSeatRing.ts';
import { ANNOUNCEMENT, tahomaBold } from './styles.ts';
import { Swipe } from './Swipe.ts';
import { TaiXiuChat } from './TaiXiuChat.ts';
import { TaiXiuMenu } from './TaiXiuMenu.ts';

const SLIDE_SECONDS = 0.5;
const CHIP_ROW_Y = 632;
const LABEL_MARGIN = 12;

type PointerEvent = Pick<FederatedPointerEvent, 'pointerId' | 'global'>;

/** Builds the room's components, and slides between the main board and the combination panel. */
export class TaiXiuComponentController extends BettingComponentsBase {
  timeBetMC!: TaiXiuRoundClock;
  md5MC!: Md5LinkPanel;
  buttonUserInBoard!: TaiXiuUserListButton;
  boardInfo!: TaiXiuTableName;
  resultDicesMc!: TaiXiuDiceShaker;
  compoBetMoreGroup!: TaiXiuBetMorePanel;
  betGroup!: TaiXiuBetBoard;
  boardMC!: TaiXiuBoardPanel;
  compoBetCoin!: TaiXiuChipSelector;
  userInfoPlay!: TaiXiuSeatRing;
  textInfo!: TaiXiuMyInfoText;
  hayDatCuocMC!: Text;
  buttonLichSuCuoc!: TaiXiuStatisticsButton;
  btnCuocThem!: TextureButton;
  labelCuoc!: Text;
  btnUndo!: TextureButton;
  compoMenu!: TaiXiuMenu;

  readonly swipe = new Swipe();

  initInGame(): void {
    this._addPanels();
    this._addBoards();
    this._addButtons();
    this._addEffects();
    // A bet can't be taken back, so the undo button is never shown.
    for (const component of [this.timeBetMC, this.buttonLichSuCuoc, this.btnUndo]) component.visible = false;
    this._listenForSwipes();
  }

  private _addPanels(): void {
    const { layerComponent: layer, layerBackground } = game();
    this.timeBetMC = this.add('timeBetMC', new TaiXiuRoundClock(), layer, 576, 8);
    this.md5MC = this.add('md5MC', new Md5LinkPanel(), layer, 0, 597);
    this.buttonUserInBoard = this.add('buttonUserInBoard', new TaiXiuUserListButton(), layer, 1120, 25);
    this.boardInfo = this.add('boardInfo', new TaiXiuTableName(), layer, 10, 45);
    this.boardMC = this.add('boardMC', new TaiXiuBoardPanel(), layerBackground);
    this.compoBetCoin = this.add('compoBetCoin', new TaiXiuChipSelector(), layer, 0, CHIP_ROW_Y);
    this.compoBetCoin.x = (AppInfo.appRealWidth - this.compoBetCoin.width) / 2;
    this.userInfoPlay = this.add('userInfoPlay', new TaiXiuSeatRing(), layer);
    this.textInfo = this.add('textInfo', new TaiXiuMyInfoText(), layer, 0, 645);
  }

  private _addBoards(): void {
    const { layerGroupBet: layer } = game();
    this.compoBetMoreGroup = this.add('compoBetMoreGroup', new TaiXiuBetMorePanel(), layer, AppInfo.appRealWidth);
    this.betGroup = this.add('betGroup', new TaiXiuBetBoard(this.compoBetMoreGroup), layer, 30, 110);
    this.compoBetMoreGroup.hide();
  }

  private _addButtons(): void {
    const { layerComponent: layer } = game();
    const toggle = makeButton(BUTTON_ATLAS, 'BtnBet', 'BtnBetHover', 'BtnBetDown');
    const undo = makeButton(BUTTON_ATLAS, 'BTN_Undo_UP', 'BTN_Undo_HOVER', 'BTN_Undo_DOWN');
    this.buttonLichSuCuoc = this.add('buttonLichSuCuoc', new TaiXiuStatisticsButton(), layer, 1200, -2);
    this.buttonLichSuCuoc.scale.x = 0.8;
    this.btnCuocThem = this.add('btnCuocThem', toggle, layer, 1118, 652);
    this.btnUndo = this.add('btnUndo', undo, layer, 1118, 652);
    const style = { ...tahomaBold(24), ...outline(0x4a2000, 4) };
    const { width, height } = toggle.upSprite;
    this.labelCuoc = toggle.addChild(makeText('', style, width / 2, height / 2, Anchor.CENTRE));
    toggle.mouseclick = () => this._slideTo(!game().gameBoard.isCuocThem);
    this._labelToggle();
  }

  private _addEffects(): void {
    const { layerEffect: layer } = game();
    const invitation = makeText(messageText('DatDzo'), ANNOUNCEMENT, 0, 0, Anchor.CENTRE);
    this.resultDicesMc = this.add('resultDicesMc', new TaiXiuDiceShaker(), layer, 570, 210);
    this.hayDatCuocMC = this.add('hayDatCuocMC', invitation, layer, 640, 100);
    this.compoMenu = this.add('compoMenu', new TaiXiuMenu(), layer, 1200, 15);
    if (PreLoaderConfig.CompoChat?.visible) this.compoChat = this.add('compoChat', new TaiXiuChat(), layer);
  }

  // The slide

  private _listenForSwipes(): void {
    const scene = game();
    scene.eventMode = 'static';
    scene.hitArea = new Rectangle(0, 0, AppInfo.appRealWidth, AppInfo.appRealHeight);
    scene.on('pointerdown', (event) => this.handleTouchStart(event));
    scene.on('pointermove', (event) => this.handleTouchMove(event));
    for (const end of ['pointerup', 'pointerupoutside'] as const) scene.on(end, () => this.swipe.cancel());
  }

  handleTouchStart({ pointerId, global }: PointerEvent): void {
    const scene = game();
    if (!scene.gameBoard.isShowPopup) this.swipe.press(pointerId, scene.toLocal(global));
  }

  handleTouchMove({ pointerId, global }: PointerEvent): void {
    const scene = game();
    const direction = !scene.gameBoard.isShowPopup && this.swipe.move(pointerId, scene.toLocal(global));
    if (direction) this._slideTo(direction === 'left');
  }

  private _slideTo(isCuocThem: boolean): void {
    const { gameBoard, layerTaiXiu } = game();
    Object.assign(gameBoard, { isCuocThem, isTweenCuoc: true });
    this.betGroup.show();
    this.compoBetMoreGroup.show();
    this.btnCuocThem.interactButtonMode = false;
    this._labelToggle();
    gsap.to(layerTaiXiu, {
      x: isCuocThem ? -AppInfo.appRealWidth : 0,
      duration: SLIDE_SECONDS,
      overwrite: true,
      onComplete: () => this.onCompleteMoveLayer(),
    });
  }

  onCompleteMoveLayer(): void {
    const { gameBoard } = game();
    (gameBoard.isCuocThem ? this.betGroup : this.compoBetMoreGroup).hide();
    this.btnCuocThem.interactButtonMode = true;
    gameBoard.isTweenCuoc = false;
  }

  private _labelToggle(): void {
    this.labelCuoc.text = messageText(game().gameBoard.isCuocThem ? 'LabelMainBet' : 'LabelMoreBet');
    fitWidth(this.labelCuoc, this.btnCuocThem.upSprite.width - 2 * LABEL_MARGIN);
  }
}
