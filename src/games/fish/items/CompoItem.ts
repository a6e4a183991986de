import { Container } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlas, textures } from '../../../net/resources/Atlases.ts';
import {
  BAG_GUNS,
  checkTypeItemUse,
  gunOfItem,
  hasSeconds,
  ITEM_GROUP,
  ITEM_KIND,
  TypeItem,
} from '../../../rules/fish/items.ts';
import { MovieButton } from '../../../ui/widgets/MovieButton.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { canOpenBag } from '../seats/SeatState.ts';
import type { BagItem } from './BagItem.ts';
import { ItemInUse } from './ItemInUse.ts';
import { ItemPanel } from './ItemPanel.ts';
import { ATLAS } from './ItemPicture.ts';
import type { ItemSlot } from './ItemSlot.ts';
import { itemRecord } from './myItems.ts';
import type { ItemRecord } from './myItems.ts';
import { startChainHunt } from './startChainHunt.ts';
import { ThrowItemLayer } from './ThrowItemLayer.ts';
import { MIDDLE } from '../room/places.ts';

/** The server's message that a player uses an item. */
export interface ItemUse {
  itemId: number;
  kind: number;
  seconds: number;
  /** The count that is left. */
  quantity: number;
  targetUserId: number;
}

const { FREE, FREZZE, TOMATO, BRICK, TORPEDO, LightningChain } = ITEM_KIND;
const FREEZING_FISH = 18;
/** The top left corner of the bag by seat, from the seat's origin on the screen. */
const PLACES = [
  { x: -154, y: -112 },
  { x: 108, y: -110 },
  { x: 108, y: 55 },
  { x: -154, y: 57 },
];
/** The middle of a countdown icon in tournaments, from the bag's corner. */
const TOURNAMENT_ICON = { x: -45, y: -25 };

/** The items of a player: those in use on every seat, and on my own the bag to choose from. */
export class CompoItem extends Container {
  /** Called whenever the seconds of an item are over. */
  callBackCompleteTimer?: () => void;
  private readonly _inUse = new Set<ItemInUse>();
  private readonly _panel?: ItemPanel;
  private readonly _btnMain?: MovieButton;
  private _effectItem?: ThrowItemLayer;
  /** The boss gun of an item that I have used, until the server lists it. */
  private _awaitedGun?: number;

  constructor(private readonly _seat: CompoBaseStation) {
    super({ label: 'compoItem', position: PLACES[_seat.basePosition] ?? PLACES[0] });
    if (!_seat.isMe) return;
    this._btnMain = this.addChild(
      new MovieButton(textures(ATLAS, 'btnBag'), undefined, undefined, undefined, 'btnBag'),
    );
    this._btnMain.movie.animationSpeed = 0.25;
    const { width, height } = this._btnMain.movie;
    const { x, y } = this.place;
    // The panel opens from the bag's corner that faces the middle of the room.
    const corner = { x: x + (_seat.layout.side > 0 ? width : 0), y: y + (_seat.isAtTop ? height : 0) };
    this._panel = _seat.room.layerEffect.addChild(new ItemPanel(_seat, corner, (slot) => this.onIconClick(slot)));
    this._btnMain.callBackMouseClick = () => this._panel?.showIconEmotion();
    this.enabledInventory();
  }

  /** Not every room has bags. */
  static isOffered(): boolean {
    return Boolean(PreLoaderConfig.CompoItemConfig?.enable) && Atlas.has(ATLAS);
  }

  get usingItem(): boolean {
    return this._inUse.size > 0;
  }

  get place(): PointData {
    return { x: this._seat.position.x + this.position.x, y: this._seat.position.y + this.position.y };
  }

  /** After every change on the seat. */
  show(): void {
    const { state } = this._seat;
    this.activeBag(canOpenBag(state));
    // The seconds of a gift and the open panel of guns stand in the bag's place.
    if (this._btnMain) this._btnMain.visible = state.gift === undefined && !state.isChoosingGun;
  }

  /** Whether the bag's button takes presses. */
  activeBag(isActive: boolean): void {
    if (this._btnMain) this._btnMain.movie.interactButtonMode = isActive;
    if (!isActive) this.close();
  }

  getItemByType(id: number): BagItem | undefined {
    return this._panel?.listItem.find(({ record }) => record.ID === id)?.item;
  }

  updateQuality(id: number, quantity: number): void {
    this._panel?.setQuantity(id, quantity);
    this.enabledInventory();
  }

  /** Gives the slots, in their order, new labels and counts. */
  updateItemInfo(items: readonly Pick<ItemRecord, 'Name' | 'Quantity'>[]): void {
    items.forEach(({ Name, Quantity }, i) => {
      const slot = this._panel?.listItem[i];
      if (!slot) return;
      slot.title = Name;
      this.updateQuality(slot.record.ID, Quantity);
    });
  }

  /** The boss guns that wait in the bag. */
  getListGunBossActive(): number[] {
    return this._records.flatMap(({ Type, IsActiveItem }) => (IsActiveItem ? [] : (BAG_GUNS[Type] ?? [])));
  }

  /** The item that holds this boss gun. */
  getDataGunBoss(boss: number): ItemRecord | undefined {
    return this._records.find(({ Type }) => BAG_GUNS[Type] === boss);
  }

  onIconClick({ record: { ID } }: ItemSlot): void {
    AppInfo.preLoader.soundController.playButtonClick();
    if (TypeItem[ID]) return this._throwLayer.showEffectBoom(ID);
    this._seat.room.requestController.userUseItem(ID);
    this._panel?.close();
  }

  startUserItem(use: ItemUse): void {
    const { itemId, kind, seconds, quantity } = use;
    const group = checkTypeItemUse(kind);
    this._panel?.setQuantity(itemId, quantity);
    if (group === ITEM_GROUP.TYPE_ITEM_EFFECT) this._handlerItemEffect(use);
    if (group === ITEM_GROUP.TYPE_GUN_BOSS) this._handlerGunBoss(kind);
    if (kind === TORPEDO) this._seat.updateTimeEndEffect(seconds);
    if (hasSeconds(kind)) this._run(itemId, kind, seconds);
  }

  /** Takes the gun of a used item as soon as the server's list of my boss guns has it. */
  takeListedGun(): void {
    const gun = AppInfo.MyInfo.ListBossGun?.findLast(({ type }) => type === this._awaitedGun);
    if (!gun) return;
    this._awaitedGun = undefined;
    this._seat.change({ bossGun: gun.type, isLent: true });
    this._seat.compoGun.isAvailable = gun.isAvailable ?? 0;
  }

  /** Hides an empty bag. Using the last item doesn't, because its seconds are shown here. */
  enabledInventory(): void {
    if (this._panel) this.visible = this._panel.listItem.some(({ quantity }) => quantity > 0);
  }

  close(): void {
    if (this._panel?.isOpen) this._panel.showIconEmotion();
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._seat.room.stopDelays(this);
    // Notifies whatever waits for an item's end, so that it doesn't wait forever.
    this._inUse.clear();
    this.callBackCompleteTimer?.();
    this._effectItem?.dispose();
    this._panel?.destroy();
    super.destroy({ children: true });
  }

  private get _records(): ItemRecord[] {
    return this._panel?.listItem.map(({ record }) => record) ?? [];
  }

  private get _throwLayer(): ThrowItemLayer {
    return (this._effectItem ??= new ThrowItemLayer(this._seat));
  }

  private _handlerItemEffect({ itemId, kind, seconds, targetUserId }: ItemUse): void {
    const seat = this._seat;
    if (kind === FREZZE) seat.room.displayController.wins.effectFishDie(FREEZING_FISH, MIDDLE, 0);
    if (kind === TOMATO || kind === BRICK) this._throw(itemId, targetUserId);
    if (kind === LightningChain && seat.isMe) startChainHunt(seat, seconds, this);
  }

  private _handlerGunBoss(kind: number): void {
    if (BAG_GUNS[kind]) this._seat.change({ bossGun: BAG_GUNS[kind], isLent: true });
    else if (this._seat.isMe) {
      this._awaitedGun = gunOfItem(kind);
      this.takeListedGun();
    }
  }

  private _throw(itemId: number, targetUserId: number): void {
    const target = this._seat.room.seats.getUserSeatByUserID(targetUserId);
    this._throwLayer.hideChoice();
    if (target) this._throwLayer.playEffectBoom(target, itemId);
    this.close();
  }

  private _run(itemId: number, kind: number, seconds: number): void {
    const item = new ItemInUse(kind, itemRecord(itemId), () => {
      this._inUse.delete(item);
      this._tellSeat();
      this.callBackCompleteTimer?.();
    });
    if (AppInfo.GameInfo.tournamentRoom) item.position.copyFrom(TOURNAMENT_ICON);
    else if (this._seat.isAtTop) item.position.set(item.frameSize.width / 2, item.frameSize.height / 2);
    item.visible = this._seat.isMe || !AppInfo.GameInfo.tournamentRoom;
    this._inUse.add(this.addChild(item));
    item.effectStartCD(seconds);
    this._tellSeat();
  }

  private _tellSeat(): void {
    if (this.destroyed) return;
    const kinds = [...this._inUse].map(({ kind }) => kind);
    this._seat.change({ hasItem: this.usingItem, hasFreeItem: this._seat.isMe && kinds.includes(FREE) });
  }
}
