import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import type { Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { messageText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import { countAmount } from '../../../../core/utilities/countAmount.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import type { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { ParticleArtEffect } from '../../../../ui/particles/ParticleArtEffect.ts';
import { addCompo, centredSprite, centredText } from '../../../shared/sceneParts.ts';
import { POPUP_CENTRE } from '../../framework/effects/WinPopupBase.ts';
import { makeBackdrop, SHADE_ALPHA } from '../../framework/shade.ts';
import { showToast } from '../../framework/showToast.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { makeFlash, makeMovie, scaled, startMovie } from '../../lineb/motion.ts';
import { atlas } from '../atlases.ts';
import { game } from '../game.ts';
import { numberStyle, titleStyle } from '../textStyles.ts';
import { DedOzirGiftCover } from './DedOzirGiftCover.ts';

const POSITION_X_ITEM_COVER = [350, 650, 950, 450, 800, 350, 650, 950];
const POSITION_Y_ITEM_COVER = [200, 200, 200, 380, 380, 550, 550, 550];
const BANNER_REST_X = 750;
const PANEL_SECONDS = 1.2;
const COUNT_SECONDS = 5;
/** From the start of the closing to the next automatic spin. */
const SECONDS_TO_NEXT_SPIN = 2;
const SLIDE = { duration: 1, ease: 'none' };

/** Eight covers, one pick, and a prize that is the meter's coins times the cover's value. */
export class DedOzirGiftGame extends SlotCompo {
  /** A cover can be picked. */
  private _isOpen = false;
  private readonly _overlay = makeBackdrop();
  private readonly _panel = new Container(POPUP_CENTRE);
  private readonly _banner = new Container({ x: BANNER_REST_X });
  private _fireMC!: MovieClip;
  private _border!: MovieClip;
  private _txtCoinCollect!: Text;
  private _listItemCover: DedOzirGiftCover[] = [];
  private _coinParticle!: ParticleArtEffect;
  private _timeOut?: Delay;
  private _course?: gsap.core.Timeline;

  protected build(): void {
    this._panel.addChild(
      centredSprite(texture(atlas.background, 'bgFreeSpin')),
      centredSprite(texture(atlas.freeSpin, 'bgHeaderFreeSpin'), 0, -250),
      centredText(messageText('txtHeaderBonusGame'), titleStyle(32), 0, -250),
    );
    this._fireMC = makeFlash(textures(atlas.effect, 'fireDragon'), { ...POPUP_CENTRE, scale: 3, speed: 0.5 });
    this._border = this._banner.addChild(
      makeMovie(textures(atlas.effect, 'BoderCollectCoin'), { speed: 1 / 8, anchor: { x: 0, y: 0 } }),
    );
    const { width, height } = this._border;
    this._txtCoinCollect = this._banner.addChild(centredText('', numberStyle(25, 0xffffcc), (width + 53) / 2));
    this._txtCoinCollect.y = (height - this._txtCoinCollect.height) / 2 + 10;
    this.addChild(this._overlay, this._panel, this._fireMC, this._banner);

    this._listItemCover = POSITION_X_ITEM_COVER.map((x, id) =>
      this.addChild(new DedOzirGiftCover(id, { x, y: POSITION_Y_ITEM_COVER[id]! })),
    );
    for (const cover of this._listItemCover) cover.mouseclick = () => this.onItemClick(cover.id);
    this._coinParticle = addCompo(
      this,
      new ParticleArtEffect(PreLoaderConfig.ParticleAnimationMiniGame, PreLoaderConfig.ParticleCoinWinMiniGame),
    );
    this.visible = false;
  }

  playEffectMiniGame(): void {
    const { gameBoard, componentController, soundController } = game();
    const { TimeOpenMiniGame } = PreLoaderConfig;
    this._isOpen = true;
    this._enableCovers(false);
    const hint = StringUtils.formatString(messageText('TimerAutoOpenMiniGame'), String(TimeOpenMiniGame));
    showToast(hint);
    this._timeOut = this.after(TimeOpenMiniGame, () => this.onItemClick(0));
    soundController.cue('playDragonBanner');
    this._txtCoinCollect.text = Coin(gameBoard.setBetRate(gameBoard.bonusCoin));
    componentController.compoCollectMiniGame.resetBonusInfo();
    componentController.compoCollectMiniGame.visible = false;
    this.visible = true;

    this._playBorder('BoderCollectCoin');
    startMovie(this._fireMC);
    this._course = this.keep(gsap.timeline({ onComplete: () => this._flyCoversIn() }))
      .fromTo(this._banner, { x: BANNER_REST_X }, { x: POPUP_CENTRE.x - this._border.width / 2, ...SLIDE }, 0)
      .fromTo(this._overlay, { alpha: 0 }, { alpha: SHADE_ALPHA / 2, ...SLIDE }, 0)
      .fromTo(this._panel, scaled(0), { ...scaled(1), duration: PANEL_SECONDS, ease: 'back.out(2)' }, 0);
  }

  private _flyCoversIn(): void {
    let flying = this._listItemCover.length;
    for (const cover of this._listItemCover)
      cover.flyIn(0.1 * cover.id, () => this._enableCovers(--flying === 0 && this._isOpen));
  }

  private _enableCovers(isEnabled: boolean): void {
    for (const cover of this._listItemCover) cover.interactButtonMode = isEnabled;
  }

  onItemClick(id: number): void {
    if (!this._isOpen) return;
    this._isOpen = false;
    this._timeOut?.kill();
    this._enableCovers(false);
    game().soundController.cue('playBigWin');
    this._listItemCover[id]!.playMC();
    this._coinParticle.playParticle(625, 720);
    game().requestController.sendChooseMiniGameGift(id);
  }

  /** `coinWin` is in server units; `values` are the multipliers of all covers. */
  showEffectWin(coinWin: number, values: number[]): void {
    game().gameBoard.addWin(coinWin);
    values.forEach((value, id) => this._listItemCover[id]?.showResultTxtValue(value));
    const count = { from: 0, to: game().gameBoard.setBetRate(coinWin), seconds: COUNT_SECONDS, ease: 'power1.out' };
    const show = (amount: number): void => void (this._txtCoinCollect.text = Coin(amount));
    this.keep(gsap.timeline({ onComplete: () => this.hideEffectMiniGame() }))
      .add(countAmount(this._txtCoinCollect, count, show))
      .to(this._txtCoinCollect, { ...scaled(1.5), duration: 0.2, yoyo: true, repeat: 9 });
  }

  hideEffectMiniGame(): void {
    this._playBorder('BoderCollectCoinRe');
    this._coinParticle.stopParticle();
    for (const cover of this._listItemCover) cover.flyOut();
    const onComplete = (): void => {
      this.closeAtOnce();
      game().displayController.endBonusGame(SECONDS_TO_NEXT_SPIN - PANEL_SECONDS);
    };
    this._course = this.keep(gsap.timeline({ onComplete }))
      .to(this._banner, { x: BANNER_REST_X, ...SLIDE, onComplete: () => this._payOut() }, 0)
      .to(this._overlay, { alpha: 0, ...SLIDE }, 0)
      .to(this._panel, { ...scaled(0), duration: PANEL_SECONDS, ease: 'back.in(2)' }, 0);
  }

  private _payOut(): void {
    const { componentController, displayController } = game();
    const { compoCollectMiniGame: meter, compoBet } = componentController;
    const { x, y } = compoBet.itemBetCoin.coins.balances[0]!;
    displayController.effectCoinFly.playEffect(meter.placeOf(meter.txtCoinWin), { x, y });
    displayController.updateCoin();
  }

  /** Gives the screen back: at the end, or when the server has refused the pick. */
  closeAtOnce(): void {
    this._isOpen = false;
    this._timeOut?.kill();
    this._course?.kill();
    this._coinParticle.stopParticle();
    for (const cover of this._listItemCover) cover.reset();
    this.visible = false;
    game().componentController.compoCollectMiniGame.visible = true;
  }

  private _playBorder(frames: string): void {
    this._border.textures = textures(atlas.effect, frames);
    startMovie(this._border);
  }
}
