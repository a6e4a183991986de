import { gsap } from 'gsap';
import type { PointData } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { label } from '../styles.ts';
import { CollectGame } from './CollectGame.ts';
import type { CollectAnswer } from './CollectGame.ts';
import type { CollectItem } from './CollectItem.ts';
import { CollectShellItem } from './CollectShellItem.ts';
import { MAX_FLOOR, ShellTowerFloors } from './ShellTowerFloors.ts';
import { ShellTowerInfo } from './ShellTowerInfo.ts';

const SHELLS = 14;
const COLUMNS = 5;
/** The shells are stacked on the home of the one in the middle. */
const MIDDLE_SHELL = 7;
/** Where the winning numbers fly: the ratio of the info bar. */
const RATIO_PLACE = { x: 705, y: 695 };
const ARROW = 0;
const WON = 1;
const NEXT_FLOOR = 2;
/** Seconds from the last pick of a floor until all shells open, and until they are gathered. */
const REVEAL = 2;
const ROUND_END = 5;
/** Seconds to wait for an answer. */
const PATIENCE = 5;

/** Two arrows lead to the next floor, two equal numbers end the climb and pay. */
export class CollectShellGame extends CollectGame<CollectShellItem> {
  protected readonly background = 'bgBonusGameThanTai';
  protected readonly time = PreLoaderConfig.MiniGameInGameConfig.BonusLuckyDragon.TimeAutoChoiceShell;
  protected readonly textAutoChoice = label('countdown', 40, '', 640, 35);
  private readonly _tower = new ShellTowerFloors();
  private readonly _info = new ShellTowerInfo();
  private _floorIndex = 1;
  private _isLocked = true;
  private _unanswered?: gsap.core.Tween;

  override openItemChoice(answer: CollectAnswer): void {
    const shell = this.listItem[answer.itemId];
    if (!shell || shell.isOpen) return;
    this._unanswered?.kill();
    this.lockItems(false);
    shell.pick(answer.value, () => {
      if (answer.value === ARROW) this._keepArrow(shell);
    });
    if (answer.state || answer.values.length) this._endRound(answer);
    else if (this.autoChoice) this.after(0.7, () => this.chooseNext());
    else this.timerAutoChoice.start(this.time);
  }

  protected override build(): void {
    super.build();
    this._tower.position.set(120, 70);
    this._info.position.set(390, 650);
    this.addChild(this._tower, this._info, this.textAutoChoice);
    for (let id = 0; id < SHELLS; id++) {
      const shell = new CollectShellItem(id, 'ItemShell', (item) => this.onClickItem(item));
      shell.position.copyFrom(this.homeOf(MIDDLE_SHELL, shell.pictureHeight));
      shell.resetDefault();
      this.listItem.push(this.addChild(shell));
    }
    this._tower.setActiveFloorItem(this._floorIndex, true);
    this._info.updateTextInfo(this.start.point);
  }

  protected override homeOf(id: number, height: number): PointData {
    return { x: 310 + 190 * (id % COLUMNS), y: 120 + height * Math.floor(id / COLUMNS) };
  }

  /** The first time nobody can press before all lie in their places. */
  protected override deal(): void {
    this._move(false);
    this.timerAutoChoice.start(this.time);
    this.after(0.1 * SHELLS + 0.3, () => this.lockItems(false));
  }

  /** One at a time: the server would count the next one for the next floor if this one ends the floor. */
  protected override onClickItem({ id }: CollectItem): void {
    this.lockItems(true);
    this._unanswered = this.after(PATIENCE, () => {
      this.lockItems(false);
      if (this.autoChoice) this.chooseNext(id + 1);
    });
    this.room.requestController.userChoiceShell(this.start.bonusId, id);
  }

  protected override lockItems(isLocked: boolean): void {
    this._isLocked = isLocked;
    super.lockItems(isLocked);
  }

  /** Time that runs out between two floors, or before an answer, picks nothing. */
  protected override chooseNext(from?: number): void {
    if (!this._isLocked) super.chooseNext(from);
  }

  private _keepArrow(shell: CollectShellItem): void {
    const floor = this._tower.floor(this._floorIndex);
    const slot = floor?.getStackIndex();
    if (!floor || !slot) return;
    shell.sendArrow(this.toLocal(slot.position, floor));
    this.after(1.2, () => floor.setActiveArrow(slot));
  }

  private _endRound(answer: CollectAnswer): void {
    const { state, values } = answer;
    const isOver = state === WON || state === NEXT_FLOOR;
    if (isOver) this.lockItems(true);
    this.after(REVEAL, () => this.openRest(values));
    if (!isOver) return;
    if (state === WON) this.bookWin(answer);
    this.after(ROUND_END, () => {
      this.finish();
      if (state === WON) this._showEffectWin(answer);
      else this._climb();
    });
  }

  private _climb(): void {
    this._move(true);
    this.after(0.1 * SHELLS + 0.3, () => {
      for (const shell of this.listItem) shell.resetDefault();
      this.lockItems(false);
      this._floorIndex = Math.min(this._floorIndex + 1, MAX_FLOOR);
      this._tower.setActiveFloorItem(this._floorIndex, true);
      this.after(2, () => {
        this._move(false);
        this.timerAutoChoice.start(this.time);
      });
    });
  }

  /** To their places one after the other, or back onto the stack. */
  private _move(isBack: boolean): void {
    const { homes, listItem } = this;
    listItem.forEach(({ position }, i) => {
      const { x, y } = homes[isBack ? MIDDLE_SHELL : i]!;
      const turn = isBack ? listItem.length - 1 - i : i;
      gsap.to(position, { x, y, duration: 0.4, delay: 0.1 * turn, ease: isBack ? 'back.in(1.2)' : 'back.out(1.2)' });
    });
  }

  private _showEffectWin({ value, won }: CollectAnswer): void {
    const pair = this.listItem.filter((shell) => shell.isPicked && shell.value === value).slice(0, 2);
    for (const shell of pair) shell.sendNumber(RATIO_PLACE);
    this.showWon(won);
    this.after(0.7, () => this._info.updateTextInfo(this.start.point, value, won));
    this.after(2, () => this.leave());
    this.after(4, () => {
      this.payOut();
      this.dispose();
    });
  }
}
