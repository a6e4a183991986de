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
import type { Overlay } from '../Overlay.ts';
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
export class GroupReward extends CompoBase implements Overlay {
  /** Runs once after the display has closed. */
  callBack?: () => void;

  private readonly content = new Container({ label: 'content' });
  private readonly levelUpEffect = new LevelUpEffect();
  private readonly btnReceive = new SpriteButton(texture('AtlasButton', 'btnReceiveUp'), 'btnReceive');
  private readonly background = new Container({ label: 'bgGetReward' });
  private readonly rewardEffect = new RewardEffect();
  private readonly row = new Container({ label: 'rewards' });
  private readonly items = [new RewardItem()];
  private readonly middle = { x: AppInfo.appRealWidth / 2, y: AppInfo.appRealHeight / 2 };
  private readonly backgroundWidth: number;
  private pendingHide?: gsap.core.Tween;

  constructor() {
    super();
    this.name = 'groupReward';
    this.visible = false;
    const overlay = this.addChild(keepClear(makeShade(0.8, 'overlay')));
    overlay.mouseclick = () => this.hide();

    const [left, right] = [sprite('bgGetReward'), sprite('bgGetReward')];
    left.scaleX = -1;
    left.x = right.x = right.width;
    this.background.addChild(left, right);
    this.backgroundWidth = this.background.width;
    this.background.y = this.middle.y - this.background.height / 2 + SPREAD;
    this.row.y = this.background.y + this.items[0]!.cellHeight / 2;
    this.dressButton();

    this.content.position.copyFrom(this.middle);
    this.content.pivot.copyFrom(this.middle);
    this.content.addChild(this.levelUpEffect, this.btnReceive, this.background, this.rewardEffect, this.row);
    this.rewardEffect.position.set(
      this.middle.x - this.rewardEffect.joint,
      this.middle.y - this.rewardEffect.height / 2 - SPREAD,
    );
    this.addChild(this.content);
    // Players tap on what they see, and that closes the display as well.
    for (const part of this.content.children) if (part !== this.btnReceive) part.eventMode = 'none';
  }

  /** With a level, the player's new one follows when the rewards were taken. */
  showReward(rewards: RewardRecord[] | null | undefined, level?: number | string | null): void {
    if (level) this.callBack = () => this.showLevelUp({ Level: level });
    this.levelUpEffect.hide();
    this.rewardEffect.show();
    this.showItem(rewards ?? []);
  }

  showLevelUp({ Level, Data = [] }: LevelRecord, autoHide = false): void {
    this.rewardEffect.hide();
    this.levelUpEffect.show(Level);
    this.showItem(Data);
    if (autoHide) this.autoHide();
  }

  autoHide(): void {
    this.btnReceive.visible = false;
    this.pendingHide?.kill();
    this.pendingHide = gsap.delayedCall(AUTO_HIDE_SECONDS, () => this.hide());
  }

  show(): void {
    const { content, row } = this;
    this.pendingHide?.kill();
    gsap.killTweensOf([content, row]);
    content.addChild(row);
    row.scale.set(1);
    row.alpha = 1;

    this.visible = true;
    gsap.fromTo(content, { scaleX: 0, scaleY: 0 }, { scaleX: 1, scaleY: 1, duration: SECONDS, ease: 'back.out(1)' });
  }

  showItem(rewards: RewardRecord[]): void {
    const { row, background, items } = this;
    const hasItems = rewards.length > 0;
    this.show();
    row.removeChildren();
    this.levelUpEffect.position.set(this.middle.x - this.levelUpEffect.middle, hasItems ? 123 : 250);
    row.visible = background.visible = this.btnReceive.visible = hasItems;
    for (const item of items) item.hide();

    const spacing = items[0]!.cellWidth - OVERLAP;
    rewards.forEach((reward, index) => {
      const item = (items[index] ??= new RewardItem());
      item.updateItem(reward);
      item.x = index * spacing;
      row.addChild(item);
      if (reward.Texture) this.autoHide();
    });
    const width = spacing * rewards.length + OVERLAP;
    row.scale.set(Math.min(1, AppInfo.appRealWidth / width));
    row.x = this.middle.x - (row.scaleX * spacing * (rewards.length - 1)) / 2;
    background.width = width > NARROW_ROW ? width * row.scaleX : this.backgroundWidth;
    background.x = this.middle.x - background.width / 2;
  }

  /** The lobby shows the new balance behind the closing display. Its news and gifts would open over a game. */
  hide(): void {
    const { content, row } = this;
    const { screenController } = AppInfo.preLoader;
    if (screenController.isLobby()) screenController.lobbyScreen.refreshUserInfo();
    this.pendingHide?.kill();
    if (gsap.isTweening(content)) return;
    gsap.to(row, { alpha: 0, duration: SECONDS });
    gsap.to(content, {
      scaleX: 0,
      scaleY: 0,
      duration: SECONDS,
      ease: 'back.in(1)',
      onComplete: () => this.close(),
    });
  }

  settle(): void {
    this.callBack = undefined;
    this.close();
  }

  private close(): void {
    this.content.scale.set(1);
    this.rewardEffect.hide();
    this.levelUpEffect.hide();
    this.visible = false;
    for (const item of this.items) item.hide();
    const { callBack } = this;
    this.callBack = undefined;
    callBack?.();
  }

  private dressButton(): void {
    const { btnReceive } = this;
    btnReceive.position.set(this.middle.x - btnReceive.width / 2, 600);
    btnReceive.mouseclick = () => this.hide();
    const label = btnReceive.createLabel(listText('Receive').toUpperCase(), {
      fontFamily: fontName('UTMHanzel'),
      fontSize: 25,
      fontWeight: 'bold',
      align: 'center',
      fill: [0x7a0d0d, 0x1a0505],
    });
    const room = btnReceive.texture.width - 30;
    if (label.width > room) label.scale.set(room / label.width);
  }
}
