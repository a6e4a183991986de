/*
 * Shows a full-screen display with a heading, either the reward effect or the new level's emblem,
 * over a row of items. `showReward` and `showLevelUp` choose the heading and pass the items to
 * `showItem`, which calls `show` to reset and open the display and then lays out the row. A tap,
 * the button or the timer from `autoHide` leads to `hide`; its closing tween ends in `_close`,
 * which clears the display and runs `callBack`. That is how a new level can follow the rewards in
 * the same display.
 */
import { gsap } from 'gsap';
import { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { listText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { CompoBase } from '../../../ui/widgets/CompoBase.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { keepClear } from '../../../ui/widgets/keepClear.ts';
import { makeShade } from '../../../ui/widgets/makeShade.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { sprite } from './bannerParts.ts';
import { LevelUpEffect } from './LevelUpEffect.ts';
import { RewardEffect } from './RewardEffect.ts';
import { RewardItem } from './RewardItem.ts';
import type { LevelRecord, RewardRecord } from './RewardRecord.ts';

const SECONDS = 0.5;
const AUTO_HIDE_SECONDS = 2;
/** Items stand this much closer than they are wide. */
const OVERLAP = 30;
/** The banner stands this far above the screen's middle, and the items' background as far below. */
const SPREAD = 90;
/** Behind a wider row the background is stretched. */
const NARROW_ROW = 580;

/** Fills the screen with what the player has received, or with the new level, or with one after the other. */
export class GroupReward extends CompoBase {
  /** Runs once after the display has closed. */
  callBack?: () => void;

  private readonly _content = new Container({ label: 'content' });
  private readonly _levelUpEffect = new LevelUpEffect();
  private readonly _btnReceive = keepClear(new SpriteButton(texture('AtlasButton', 'btnReceiveUp'), 'btnReceive'));
  private readonly _background = new Container({ label: 'bgGetReward' });
  private readonly _rewardEffect = new RewardEffect();
  private readonly _row = new Container({ label: 'rewards' });
  /**
   * Grows to the longest row shown so far; the items are reused.
   */
  private readonly _items = [new RewardItem()];
  private readonly _middle = { x: AppInfo.appRealWidth / 2, y: AppInfo.appRealHeight / 2 };
  private readonly _backgroundWidth: number;
  private _pendingHide?: gsap.core.Tween;

  constructor() {
    super();
    this.name = 'groupReward';
    this.visible = false;
    const overlay = this.addChild(keepClear(makeShade(0.8, 'overlay'), true));
    overlay.mouseclick = () => this.hide();

    const [left, right] = [sprite('bgGetReward'), sprite('bgGetReward')];
    // Mirrored about the joint, the left half covers 0 to one width and the right half the next.
    left.scaleX = -1;
    left.x = right.x = right.width;
    this._background.addChild(left, right);
    // The unstretched width, kept because `showItem` changes the background's width.
    this._backgroundWidth = this._background.width;
    this._background.y = this._middle.y - this._background.height / 2 + SPREAD;
    this._row.y = this._background.y + this._items[0]!.cellHeight / 2;
    this._dressButton();

    // With position and pivot both on the screen's middle, the content scales about that point,
    // while its parts are placed in plain screen coordinates.
    this._content.position.copyFrom(this._middle);
    this._content.pivot.copyFrom(this._middle);
    this._content.addChild(this._levelUpEffect, this._btnReceive, this._background, this._rewardEffect, this._row);
    this._rewardEffect.position.set(
      this._middle.x - this._rewardEffect.joint,
      this._middle.y - this._rewardEffect.height / 2 - SPREAD,
    );
    this.addChild(this._content);
    // Players tap on what they see, and that closes the display as well.
    for (const part of this._content.children) if (part !== this._btnReceive) part.eventMode = 'none';
  }

  /** With a level, the player's new one follows when the rewards were taken. */
  showReward(rewards: RewardRecord[] | null | undefined, level?: number | string | null): void {
    // Kept until `_close`, so the level opens after the rewards have shrunk away.
    if (level) this.callBack = () => this.showLevelUp({ Level: level });
    this._levelUpEffect.hide();
    this._rewardEffect.show();
    this.showItem(rewards ?? []);
  }

  showLevelUp({ Level, Data = [] }: LevelRecord, autoHide = false): void {
    this._rewardEffect.hide();
    this._levelUpEffect.show(Level);
    this.showItem(Data);
    // Comes after `showItem`, whose `show` would kill the timer and which sets the button's
    // visibility itself.
    if (autoHide) this.autoHide();
  }

  autoHide(): void {
    this._btnReceive.visible = false;
    this._pendingHide?.kill();
    this._pendingHide = gsap.delayedCall(AUTO_HIDE_SECONDS, () => this.hide());
  }

  show(): void {
    const { _content: content, _row: row } = this;
    this._pendingHide?.kill();
    // A closing tween left running would end in `_close` and hide what is being opened.
    gsap.killTweensOf([content, row]);
    content.addChild(row);
    row.scale.set(1);
    row.alpha = 1;

    this.visible = true;
    gsap.fromTo(content, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1, duration: SECONDS, ease: 'back.out(1)' });
  }

  showItem(rewards: RewardRecord[]): void {
    const { _row: row, _background: background, _items: items } = this;
    const hasItems = rewards.length > 0;
    // Comes before the loop, where an item with a `Texture` may start the timer that `show` kills.
    this.show();
    row.removeChildren();
    this._levelUpEffect.position.set(this._middle.x - this._levelUpEffect.middle, hasItems ? 123 : 250);
    row.visible = background.visible = this._btnReceive.visible = hasItems;
    for (const item of items) item.hide();

    const spacing = items[0]!.cellWidth - OVERLAP;
    rewards.forEach((reward, index) => {
      const item = (items[index] ??= new RewardItem());
      item.updateItem(reward);
      item.x = index * spacing;
      row.addChild(item);
      if (reward.Texture) this.autoHide();
    });
    // The cells overlap, so with cells 130 wide three items need 3 × 100 + 30 = 330.
    const width = spacing * rewards.length + OVERLAP;
    row.scale.set(Math.min(1, AppInfo.appRealWidth / width));
    // Centres the row by its first and last origins: three items spaced 100 apart at full scale
    // stand at -100, 0 and 100 from the middle.
    row.x = this._middle.x - (row.scaleX * spacing * (rewards.length - 1)) / 2;
    // A narrow row sets the width back, as a wider one may have stretched it before.
    background.width = width > NARROW_ROW ? width * row.scaleX : this._backgroundWidth;
    background.x = this._middle.x - background.width / 2;
  }

  /** The lobby shows the new balance behind the closing display. Its news and gifts would open over a game. */
  hide(): void {
    const { _content: content, _row: row } = this;
    const { screenController } = AppInfo.preLoader;
    if (screenController.isLobby()) screenController.lobbyScreen.refreshUserInfo();
    // Taps during the half second of opening or closing don't close the display. The timer is
    // killed after this check, so such a tap doesn't cancel the automatic closing.
    if (gsap.isTweening(content)) return;
    this._pendingHide?.kill();
    gsap.to(row, { alpha: 0, duration: SECONDS });
    gsap.to(content, {
      scaleX: 0,
      scaleY: 0,
      duration: SECONDS,
      ease: 'back.in(1)',
      onComplete: () => this._close(),
    });
  }

  forgetPlayer(): void {
    this._pendingHide?.kill();
    gsap.killTweensOf(this._content);
    // Dropped before `_close`, which would otherwise show the new level that was to follow.
    this.callBack = undefined;
    this._close();
  }

  private _close(): void {
    this._content.scale.set(1);
    this._rewardEffect.hide();
    this._levelUpEffect.hide();
    this.visible = false;
    for (const item of this._items) item.hide();
    const { callBack } = this;
    // Cleared before the call, so that a callback which opens the display again can set a new one.
    this.callBack = undefined;
    callBack?.();
  }

  private _dressButton(): void {
    const { _btnReceive: btnReceive } = this;
    btnReceive.position.set(this._middle.x - btnReceive.width / 2, 600);
    btnReceive.mouseclick = () => this.hide();
    const label = btnReceive.createLabel(listText('Receive').toUpperCase(), {
      fontFamily: fontName('UTMHanzel'),
      fontSize: 25,
      fontWeight: 'bold',
      align: 'center',
      fill: [0x7a0d0d, 0x1a0505],
    });
    // A label wider than the button less 30 is shrunk to fit: 200 in a room of 160 gives a scale
    // of 0.8.
    const room = btnReceive.texture.width - 30;
    if (label.width > room) label.scale.set(room / label.width);
  }
}
