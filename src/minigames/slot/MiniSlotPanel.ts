/*
 * Leads a spin through the parts of the slot, which know little of each other and are linked by
 * observers here. `startSpin` clears the last win and sends bet and lines; `playResult` hands the
 * turn to the reels. When they have stopped, the line drawer shows the winning lines, and each
 * line makes the reels show its symbols. After the last line the spin is finished, the lines are
 * replayed and the count-down for auto play may start.
 */
import { Configs } from '../../core/Configs.ts';
import type { SlotTurn } from '../../net/protocol/miniGames.ts';
import { ownTexture } from '../MiniGameResources.ts';
import { placeFromCentre } from '../shared/looks.ts';
import type { Offset } from '../shared/looks.ts';
import { MiniBetChooser } from '../shared/MiniBetChooser.ts';
import { MiniButtonBar } from '../shared/MiniButtonBar.ts';
import { MiniSpriteButton } from '../shared/MiniSpriteButton.ts';
import { MiniWinEffect } from '../shared/MiniWinEffect.ts';
import { SpinPanel } from '../shared/SpinPanel.ts';
import { MiniSlotBackground } from './MiniSlotBackground.ts';
import { MiniSlotControls } from './MiniSlotControls.ts';
import type { MiniSlotGame } from './MiniSlotGame.ts';
import { MiniSlotLineDrawer } from './MiniSlotLineDrawer.ts';
import { MiniSlotReelSet } from './MiniSlotReelSet.ts';
import { MiniSlotTables } from './MiniSlotTables.ts';

/** `reels` and `bet` are the middles of these parts. */
type Layout = Record<'reels' | 'bet' | 'controls' | 'bar', Offset>;

const DEFAULT_LAYOUT: Layout = { reels: [0, -8], bet: [-180, -8], controls: [0, 170], bar: [208, -168] };
const PRODUCT_LAYOUT: Layout = { reels: [15, 24], bet: [-226, 24], controls: [234, 8], bar: [296, -104] };
const CLOSE_INSET = { x: 14, y: 20 };

/** The slot machine: the reels run, the winning lines are drawn, and then win and balance show. */
export class MiniSlotPanel extends SpinPanel<SlotTurn> {
  readonly compoBackground = new MiniSlotBackground();
  readonly compoReels = new MiniSlotReelSet();
  readonly compoLines = new MiniSlotLineDrawer();
  readonly compoBet = new MiniBetChooser('miniSlotBet', Configs.MiniSlotConfig.ListBet, { columns: 1, height: 250 });
  readonly compoControls: MiniSlotControls;
  readonly effectCoinWin = new MiniWinEffect();

  private readonly _bar: MiniButtonBar;
  private readonly _btnClose = new MiniSpriteButton(ownTexture('btnClose'), 'miniSlotClose');

  constructor(protected readonly game: MiniSlotGame) {
    super();
    const { compoBackground, compoReels, compoLines, compoBet } = this;
    this.compoControls = new MiniSlotControls(game);
    this._bar = new MiniButtonBar('miniSlot', game.configGame, game.popupManager);
    // The lines are added after the reels so that they are drawn over the symbols.
    compoBackground.content.addChild(compoReels, compoLines);
    game.layerComponent.addChild(compoBackground, compoBet, this.compoControls, this._bar, this._btnClose);
    game.layerEffect.addChild(this.effectCoinWin, this.compoWarning);
    this.compoControls.onSpin.add(() => this.sendSpin());
    compoBet.onChange.add(() => compoBackground.updateCoinJackpotChange(this.valueBet));
    compoReels.onScrolled.add((turn) => compoLines.showListLineWin(turn));
    compoLines.onLine.add((line) => compoReels.showListItemByIndex(line));
    compoLines.onComplete.add(() => this._onLinesShown());
    this._btnClose.pointerTap(() => game.hide());
    // All lines are bet until the picker says otherwise, so the count starts at the length of the
    // full list.
    this.updateLineBet(MiniSlotTables.ListLine.length);
    this._layOut(DEFAULT_LAYOUT);
  }

  get controls(): MiniSlotControls {
    return this.compoControls;
  }

  get isAutoSpin(): boolean {
    return this.compoControls.isAutoSpin;
  }

  /**
   * Button and bet chooser must get the same count, so a change of the lines should come through
   * here. The line picker calls it whenever it hides.
   */
  updateLineBet(count: number): void {
    this.compoControls.updateLineBet(count);
    this.compoBet.updateTimes(count);
  }

  override giveUpSpin(): void {
    // Auto play ends only if the spin is given up while its result is awaited. The state is read
    // before the base class handles the call, which may change it.
    if (this.state === 'waiting') this.compoControls.offAutoSpin();
    super.giveUpSpin();
  }

  disableAllButton(isDisabled: boolean): void {
    this.compoControls.disableButton(isDisabled);
    this.compoBet.disableAllButton(isDisabled);
  }

  override forgetPlayer(): void {
    super.forgetPlayer();
    // If the picker exists, its reset ends in `updateLineBet` of this panel, so the lines button
    // and the bet chooser follow. If it was never opened, they still have the full count.
    this.game.popupManager.betAllLines();
    this.compoBackground.updateMatch();
    this._clearWin();
  }

  updateSkinOmbrel(): void {
    // The parts change their look before the layout runs, because `_layOut` measures the reels'
    // frame, the bet chooser and the background.
    for (const part of [this.compoBackground, this.compoReels, this.compoControls]) part.updateSkinOmbrel();
    this.compoBet.usePlaques();
    this._layOut(PRODUCT_LAYOUT);
  }

  protected startSpin(): void {
    this._clearWin();
    // The wait begins before the request goes out, so that the panel is ready for the answer.
    this.awaitResult();
    this.game.requestManager.sendSpin(this.valueBet, this.game.popupManager.lineBet);
  }

  protected playResult(turn: SlotTurn): void {
    this.compoBackground.updateMatch(turn.matchId);
    this.compoReels.startScroll(turn);
  }

  protected abortSpin(): void {
    this.compoReels.abort();
    // Hiding the lines also drops their stored replay, so an aborted turn can't be shown again.
    this.compoLines.hide();
  }

  private _clearWin(): void {
    this.compoLines.hide();
    this.compoReels.stopShowItemWin();
  }

  /** The lines are played once more while the player may already spin; the end of that replay clears them. */
  private _onLinesShown(): void {
    // The end of the lines is reported twice for a win, and the state tells the two apart: the
    // first comes while it is 'showing' and finishes the spin, the second belongs to the replay.
    // With three lines at half a second each, the first comes after 1.5 seconds and the replay,
    // which makes two passes, takes 3 more. Without a winning line the first report comes at once
    // and there is nothing to replay.
    if (this.state !== 'showing') return this._clearWin();
    this.finishSpin(this.compoReels.dataTurn!.coinWin);
    this.compoLines.reShowListLineWin();
    this.compoControls.startCountdownAuto();
  }

  private _layOut({ reels: [x, y], bet, controls, bar }: Layout): void {
    const { compoReels: reels, compoBackground: background } = this;
    const { FIRST_CELL } = MiniSlotLineDrawer;
    placeFromCentre(background);
    // The reels lie inside the background, whose origin is already the screen's centre, so the
    // offset is used directly. Their own origin is the frame's top-left corner: for the offset [0,
    // -8] and a frame of 300 by 240 they go to -150, -128.
    reels.position.set(x - reels.frame.width / 2, y - reels.frame.height / 2);
    // Moves the drawer so that its `FIRST_CELL` lands on the reels' first cell. If the reels are
    // at -150, -128 and their first cell is at 50, 60, the drawer goes to -150 + 50 - 36 = -136
    // and -128 + 60 - 52.5 = -120.5.
    this.compoLines.position.set(
      reels.x + reels.firstCell.x - FIRST_CELL.x,
      reels.y + reels.firstCell.y - FIRST_CELL.y,
    );
    placeFromCentre(this.compoBet, bet[0] - this.compoBet.width / 2, bet[1]);
    placeFromCentre(this.compoControls, ...controls);
    placeFromCentre(this._bar, ...bar);
    // Measured from the background's top-right corner: for a size of 600 by 400 the button is at
    // 286, -180 from the centre.
    placeFromCentre(
      this._btnClose,
      background.size.width / 2 - CLOSE_INSET.x,
      CLOSE_INSET.y - background.size.height / 2,
    );
    // These two are in the effect layer and not in the background, so they need the screen's
    // centre added to reach the middle of the reels.
    for (const effect of [this.effectCoinWin, this.compoWarning]) placeFromCentre(effect, x, y);
  }
}
