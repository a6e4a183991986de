import { messageText } from '../../../../core/texts.ts';
import type { GemPick } from '../../../../net/protocol/super777.ts';
import { addCompo } from '../../../shared/sceneParts.ts';
import { AutoPicker } from '../../parts/bonus/AutoPicker.ts';
import { makeBackdrop } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import type { Delay } from '../../framework/SlotCompo.ts';
import { game } from '../game.ts';
import { getInfoGem } from './gems.ts';
import { Super777BonusItem } from './Super777BonusItem.ts';
import { Super777BonusResultPopup } from './Super777BonusResultPopup.ts';
import { Super777FlyingGem } from './Super777FlyingGem.ts';
import { TreasureInfoBar } from './TreasureInfoBar.ts';
import { TreasureMap } from './TreasureMap.ts';

/** The top left corner of each spot. */
// prettier-ignore
const listIndexItems = [
  [346, -11], [562, -49], [160, 36], [814, 41], [150, 248], [355, 190],
  [548, 195], [798, 188], [372, 365], [588, 390], [837, 426], [981, 323],
] as const;

/** In seconds. */
const TIMES = { firstAutoPick: 5, nextAutoPick: 2, endPopup: 3, leave: 5 };

/** The treasure map: the player opens one spot at a time, until the server's answer carries a win. */
export class Super777TreasureBonusGame extends SlotCompo {
  listItemBonus: Super777BonusItem[] = [];
  protected override readonly countDownDrop = 60;

  private _map!: TreasureMap;
  private _bar!: TreasureInfoBar;
  private _itemBonusWin!: Super777FlyingGem;
  private _effectEndBonusGame!: Super777BonusResultPopup;
  private _autoPicker!: AutoPicker;
  /** The spot whose answer has not come yet. */
  private _asked?: Super777BonusItem | undefined;
  private _ending?: Delay;

  protected build(): void {
    this.visible = false;
    this.addChild(makeBackdrop());
    this._map = addCompo(this, new TreasureMap());
    this._bar = this.addChild(new TreasureInfoBar());
    this.listItemBonus = listIndexItems.map(([x, y], index) => {
      const spot = this.addChild(new Super777BonusItem(index, () => this._onClickItem(index)));
      return Object.assign(spot, { x, y });
    });
    this._itemBonusWin = this.addChild(new Super777FlyingGem());
    this._effectEndBonusGame = addCompo(this, new Super777BonusResultPopup());
    const choices = (): number[] => this._closedSpots.map(({ indexBonus }) => indexBonus);
    this._autoPicker = addCompo(this, new AutoPicker({ choices, pick: (index) => this._sendItemBonus(index) }));
  }

  /** `picks` are those already made, when a half-played game goes on. */
  override show(bet: number, picks: GemPick[] = []): void {
    game().soundController.cue('playStartBonus');
    this.visible = true;
    this._bar.visible = false;
    this._bar.addBonusInfo();
    this._bar.resetItem();
    this._bar.updateCoinBetBonusGame(bet);
    for (const { itx, iid } of picks) {
      this.listItemBonus[itx]!.open();
      this._light(iid);
    }
    this._map.effectStartBonus(() => this._playBonusGame(picks.at(-1)));
  }

  /** Takes the answer to a pick. */
  openItem(pick: GemPick): void {
    const spot = this._asked;
    if (spot?.indexBonus !== pick.itx) {
      console.warn('Dropped a gem that nothing waited for');
      this.cancelPick();
      return;
    }
    this._asked = undefined;
    game().gameBoard.isMiniGame = !pick.wcoin;
    const gem = getInfoGem(pick.iid);
    const onLanded = (): void => {
      this._light(pick.iid);
      this._goOn(pick);
    };
    if (gem) this._itemBonusWin.showEffectItem(gem, spot.position, onLanded);
    else onLanded();
  }

  /** After a lost connection, the server's picks tell whether the last one has reached it. */
  catchUp(picks: GemPick[]): void {
    if (!this._asked) return;
    const answer = picks.find(({ itx }) => itx === this._asked?.indexBonus);
    if (answer) this.openItem(answer);
    else game().requestController.sendIndexItemMiniGame(this._asked.indexBonus);
  }

  /** The pick was refused, so the player may choose again. */
  cancelPick(): void {
    if (!this._asked) return;
    this._asked.close();
    this._asked = undefined;
    this._autoPicker.stop();
    this.enabledItemBonus(true);
  }

  leave(): void {
    this.hide();
  }

  enabledItemBonus(enabled: boolean): void {
    for (const spot of this.listItemBonus) spot.enabledItem(enabled);
  }

  /** Closes the game, in whatever state it is, and hands back to the reels. */
  override hide(): void {
    const { soundController, displayController, gameBoard } = game();
    this.visible = false;
    this._asked = undefined;
    this._ending?.kill();
    this._autoPicker.stop();
    this._map.stop();
    this._itemBonusWin.resetItemWin();
    this._effectEndBonusGame.hide();
    for (const spot of this.listItemBonus) spot.resetItem();
    soundController.cue(gameBoard.isFreeSpin ? 'playSoundSpecialEvent' : 'playSoundBackground');
    displayController.endBonusGame();
  }

  private get _closedSpots(): Super777BonusItem[] {
    return this.listItemBonus.filter(({ isChoose }) => !isChoose);
  }

  private _playBonusGame(lastPick?: GemPick): void {
    const { soundController, gameBoard } = game();
    soundController.cue('playBGBonus');
    this._bar.visible = true;
    for (const spot of this.listItemBonus) spot.showItemBonus();
    this._goOn(lastPick);
    if (!gameBoard.autoSpinSelected || lastPick?.wcoin) return;
    this._autoPicker.start(TIMES.firstAutoPick, messageText('MessageAutoPlayMiniGame'));
  }

  private _onClickItem(index: number): void {
    this._autoPicker.stop();
    this._sendItemBonus(index);
  }

  private _sendItemBonus(index: number): void {
    const { soundController, requestController } = game();
    this.enabledItemBonus(false);
    soundController.cue('playBoomBonus');
    this._asked = this.listItemBonus[index]!;
    this._asked.open();
    // A new connection may still be asking where the game stands. Then `catchUp` sends the pick.
    requestController.sendIndexItemMiniGame(index);
  }

  private _light(gemId: number): void {
    const gem = getInfoGem(gemId);
    if (gem) this._bar.light(gem);
  }

  private _goOn(lastPick?: GemPick): void {
    if (lastPick?.wcoin) return this._showResultItems(lastPick.wcoin, lastPick.rd ?? []);
    this.enabledItemBonus(true);
    this._autoPicker.next(TIMES.nextAutoPick);
  }

  private _showResultItems(coins: number, gemIds: number[]): void {
    game().gameBoard.addBonusWin(coins);
    this._bar.showWin(coins);
    for (const spot of this._closedSpots) {
      const gem = getInfoGem(gemIds[spot.indexBonus]);
      if (gem) spot.showResultItem(gem);
    }
    this._ending = this.after(TIMES.endPopup, () =>
      this._effectEndBonusGame.showResultBonus(coins, () => this._onCompleteShowResult()),
    );
  }

  private _onCompleteShowResult(): void {
    this._ending = this.countDown(messageText('MessageEndMiniGame'), TIMES.leave, () => this.hide());
  }
}
