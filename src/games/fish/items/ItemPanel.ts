import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { listText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { bagText } from './bagText.ts';
import { ATLAS } from './ItemPicture.ts';
import { ItemSlot } from './ItemSlot.ts';
import { myItems } from './myItems.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Bags with items in the fish rooms. */
    CompoItemConfig?: { enable: boolean; itemPerLine: number };
  }
}

const CELL = 100;
const MARGIN = 20;
/** An empty panel is as large as if a slot of this size stood at this place. */
const EMPTY = { place: 40, width: 84, height: 82 };
const OPENING = 0.3;
/** Seconds that a chosen item may wait for the server. */
const PATIENCE = 3;

/** All my items, beside the bag and above everything else in the room. */
export class ItemPanel extends Container {
  readonly listItem = myItems().map((record) => new ItemSlot(record));
  isOpen = false;
  private readonly _veil: Graphics;
  private readonly _sheet = new Container({ label: 'itemSheet', scale: 0, visible: false });
  private readonly _background = new Sprite(texture(ATLAS, 'bg'));
  private readonly _empty = bagText(listText('NoItem'), { fontSize: 25, wordWrap: true, wordWrapWidth: 250 });

  constructor(
    private readonly _seat: CompoBaseStation,
    /** The corner that it opens from. */
    place: PointData,
    choose: (slot: ItemSlot) => void,
  ) {
    super({ label: 'itemPanel', position: place });
    const { appRealWidth, appRealHeight } = AppInfo;
    this._veil = Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0xffffff, 0.3);
    this._veil.position.set(-place.x, -place.y);
    this._veil.visible = false;
    this._veil.mouseclick = () => this.showIconEmotion();
    this._veil.eventMode = 'static';
    this._background.eventMode = 'static';
    this._sheet.addChild(this._background, this._empty, ...this.listItem);
    this.addChild(this._veil, this._sheet);
    for (const slot of this.listItem) slot.mouseclick = () => choose(slot);
    this._updateBG();
  }

  /** Opens or closes the panel. */
  showIconEmotion(): void {
    this.isOpen = !this.isOpen;
    // Above everything, also above the coins that fly meanwhile.
    if (this.isOpen) this._seat.room.addChild(this);
    this._veil.visible = this.isOpen;
    this._sheet.visible = true;
    const size = this.isOpen ? 1 : 0;
    gsap.to(this._sheet.scale, {
      x: size,
      y: size,
      duration: OPENING,
      ease: this.isOpen ? 'back.out' : 'back.in',
      overwrite: true,
      onComplete: () => void (this._sheet.visible = this.isOpen),
    });
  }

  /** Nothing can be chosen until the server has answered, or has had its time. */
  close(): void {
    if (this.isOpen) this.showIconEmotion();
    this._enable(false);
    this._seat.room.after(PATIENCE, () => this._enable(true), this);
  }

  setQuantity(itemId: number, quantity: number): void {
    const slot = this.listItem.find(({ record }) => record.ID === itemId);
    if (slot) slot.quantity = quantity;
    this._seat.room.stopDelays(this);
    this._enable(true);
    this._updateBG();
  }

  override destroy(): void {
    if (this.destroyed) return;
    this._seat.room.stopDelays(this);
    super.destroy({ children: true });
  }

  private _enable(isEnabled: boolean): void {
    for (const slot of this.listItem) slot.enabled = isEnabled;
  }

  /** The sheet keeps its corner at the bag, wherever the seat is. */
  private _updateBG(): void {
    const { side, up } = this._seat.layout;
    const shown = this.listItem.filter(({ visible }) => visible);
    const perLine = PreLoaderConfig.CompoItemConfig?.itemPerLine || 4;
    const slot = this.listItem[0]?.texture ?? EMPTY;
    const reach = (cells: number): number => (cells ? (cells - 1) * CELL + MARGIN : EMPTY.place) + MARGIN;
    const width = reach(Math.min(shown.length, perLine)) + slot.width;
    const height = reach(Math.ceil(shown.length / perLine)) + slot.height;
    const left = side > 0 ? 0 : -width;
    const top = up > 0 ? -height : 0;
    this._background.position.set(left, top);
    this._background.setSize(width, height);
    this._empty.visible = !shown.length;
    this._empty.position.set(left + width / 2, top + height / 2);
    shown.forEach((one, i) => {
      const [x, y] = [(i % perLine) * CELL + MARGIN, Math.floor(i / perLine) * CELL + MARGIN];
      one.position.set(left + x + slot.width / 2, top + y + slot.height / 2);
      one.originalPivot = null;
    });
  }
}
