import { Container } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlases, textures } from '../../../net/resources/Atlases.ts';
import { gunOfItem, hasSeconds, ITEM_KIND, skillOfItem, THROWN_ITEMS } from '../../../rules/fish/items.ts';
import { MovieButton } from '../../../ui/widgets/MovieButton.ts';
import { MIDDLE } from '../sidegames/SideWin.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { placeOnSeat } from '../seats/seatLayout.ts';
import { canOpenBag } from '../seats/SeatState.ts';
import type { BagItem } from './BagItem.ts';
import { startChainHunt } from './ChainHunt.ts';
import { ItemInUse } from './ItemInUse.ts';
import { ItemPanel } from './ItemPanel.ts';
import { ATLAS } from './ItemPicture.ts';
import type { ItemSlot } from './ItemSlot.ts';
import { myItems } from './myItems.ts';
import { ThrowItemLayer } from './ThrowItemLayer.ts';

/** The server's word that a player uses an item. */
export interface ItemUse {
  itemId: number;
  kind: number;
  seconds: number;
  /** What he has left of it. */
  quantity: number;
  targetUserId: number;
}

const { FREE, FREEZE, TOMATO, BRICK, LIGHTNING_CHAIN } = ITEM_KIND;
const FREEZING_FISH = 18;
const CLEAR_OF_GUN = 36;

/** The items of a player: those in use on every seat, and on my own the bag to choose from. */
export class CompoItem extends Container {
  /** Called whenever the seconds of an item are over. */
  callBackCompleteTimer?: () => void;
  private readonly _inUse = new Set<ItemInUse>();
  private readonly _panel?: ItemPanel;
  private readonly _button?: MovieButton;
  private _throws?: ThrowItemLayer;

  constructor(private readonly _seat: CompoBaseStation) {
    super({ label: 'compoItem' });
    placeOnSeat(this, _seat.layout, -100, -92);
    if (!_seat.isMe) return;
    this._button = this.addChild(new MovieButton(textures(ATLAS, 'btnBag'), undefined, undefined, undefined, 'btnBag'));
    this._button.movie.animationSpeed = 0.25;
    this._button.position.set(-this._button.movie.width / 2, -this._button.movie.height / 2);
    const place = { x: _seat.position.x + this.position.x, y: _seat.position.y + this.position.y };
    this._panel = _seat.room.layerEffect.addChild(new ItemPanel(_seat, place, (slot) => this._choose(slot)));
    this._button.callBackMouseClick = () => this._panel?.toggle();
    this._hideEmptyBag();
  }

  /** Not every room has bags. */
  static isOffered(): boolean {
    return Boolean(PreLoaderConfig.CompoItemConfig?.enable) && Atlases.has(ATLAS);
  }

  get usingItem(): boolean {
    return this._inUse.size > 0;
  }

  get place(): PointData {
    return { x: this._seat.position.x + this.position.x - 20, y: this._seat.position.y + this.position.y - 20 };
  }

  /** After every change on the seat. */
  show(): void {
    const isOpen = canOpenBag(this._seat.state);
    if (this._button) this._button.visible = isOpen;
    if (!isOpen) this.close();
  }

  getItemByType(id: number): BagItem | undefined {
    return this._panel?.slots.find(({ record }) => record.ID === id)?.item;
  }

  updateQuality(id: number, quantity: number): void {
    this._panel?.setQuantity(id, quantity);
    this._hideEmptyBag();
  }

  startUserItem({ itemId, kind, seconds, quantity, targetUserId }: ItemUse): void {
    const seat = this._seat;
    this._panel?.setQuantity(itemId, quantity);
    const gun = gunOfItem(kind);
    if (gun) seat.change({ bossGun: gun, isLent: true });
    // A torpedo takes its time from the item.
    if (skillOfItem(kind) && seconds > 0) seat.compoGun.effectTime = seconds;
    if (kind === FREEZE) seat.room.displayController.wins.effectFishDie(FREEZING_FISH, MIDDLE, 0);
    if (kind === TOMATO || kind === BRICK) this._throw(itemId, targetUserId);
    if (hasSeconds(kind)) this._run(itemId, kind, seconds);
    if (kind === LIGHTNING_CHAIN && seat.isMe) startChainHunt(seat, seconds, this);
  }

  close(): void {
    if (this._panel?.isOpen) this._panel.toggle();
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._seat.room.stopDelays(this);
    // Whatever waits for the end of an item must not wait for ever.
    this._inUse.clear();
    this.callBackCompleteTimer?.();
    this._throws?.dispose();
    this._panel?.destroy();
    super.destroy({ children: true });
  }

  private get _throwLayer(): ThrowItemLayer {
    return (this._throws ??= new ThrowItemLayer(this._seat));
  }

  private _choose({ record: { ID } }: ItemSlot): void {
    AppInfo.preLoader.soundController.playButtonClick();
    if (THROWN_ITEMS[ID]) {
      this._throwLayer.showEffectBoom(ID);
      return;
    }
    this._seat.room.requestController.userUseItem(ID);
    this._panel?.close();
  }

  private _throw(itemId: number, targetUserId: number): void {
    const target = this._seat.room.seats.getUserSeatByUserID(targetUserId);
    this._throwLayer.hideChoice();
    if (target) this._throwLayer.playEffectBoom(target, itemId);
    this.close();
  }

  private _run(itemId: number, kind: number, seconds: number): void {
    const record = myItems().find(({ ID }) => ID === itemId);
    const item = new ItemInUse(kind, record, () => {
      this._inUse.delete(item);
      this._tellSeat();
      this.callBackCompleteTimer?.();
    });
    item.position.x = -CLEAR_OF_GUN * this._seat.layout.side;
    item.visible = this._seat.isMe || !AppInfo.GameInfo.tournamentRoom;
    this._inUse.add(this.addChild(item));
    item.start(seconds);
    this._tellSeat();
  }

  private _tellSeat(): void {
    if (this.destroyed) return;
    const kinds = [...this._inUse].map(({ kind }) => kind);
    this._seat.change({ hasItem: this.usingItem, hasFreeItem: this._seat.isMe && kinds.includes(FREE) });
  }

  /** Once shown, it stays for the visit. */
  private _hideEmptyBag(): void {
    if (this._panel) this.visible = this._panel.slots.some(({ quantity }) => quantity > 0);
  }
}
