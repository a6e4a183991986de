import { Point } from 'pixi.js';
import type { Container, PointData } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';

export interface PlacementMembers {
  /** The node's name: the same as `label`. */
  name: string | null;
  scaleX: number;
  scaleY: number;
  /** Part of the width on which the pivot stands. It is worked out when it is set, not when the content changes. */
  anchorX: number;
  anchorY: number;
  get anchor(): PointData;
  set anchor(value: PointData | number);
  readonly numChildren: number;
  containChild(child: Container): boolean;
  contains(child: Container): boolean;
  isDestroyed(): boolean;
  setToCenterScreen(): void;
  setXToCenterScreen(): void;
  setYToCenterScreen(): void;
  /** Whether the hand cursor shows over the node. */
  buttonMode: boolean;
  /** Interactive and with the hand cursor, both at once. */
  interactButtonMode: boolean;
  interactiveButton: boolean;
  set mouseChildren(value: boolean);
}

const anchors = new WeakMap<Container, Point>();

function anchorOf(node: Container): Point {
  let anchor = anchors.get(node);
  if (!anchor) anchors.set(node, (anchor = new Point()));
  return anchor;
}

/** Sprites and texts have an anchor of their own; only its shorthands are shared. */
function hasOwnAnchor(node: Container): node is Container & { _anchor: Point } {
  return '_anchor' in node;
}

const wholePixel = (value: number): number => Math.floor(value + 0.5);

/** Half of the free room, in whole pixels, as all centred screens count it. */
const centered = (room: number): number => Math.trunc(room) >> 1;

export const placementMixin: object & ThisType<Container> = {
  get name() {
    return this.label ?? null;
  },
  set name(value: string | null) {
    this.label = value as string;
  },

  // Nodes stand on whole pixels, or texts and thin lines blur. Destroyed nodes have no position left.
  get x() {
    return this.position?.x ?? 0;
  },
  set x(value: number) {
    if (this.position) this.position.x = wholePixel(value);
  },
  get y() {
    return this.position?.y ?? 0;
  },
  set y(value: number) {
    if (this.position) this.position.y = wholePixel(value);
  },

  get scaleX() {
    return this.destroyed ? 1 : this.scale.x;
  },
  set scaleX(value: number) {
    if (!this.destroyed) this.scale.x = value;
  },
  get scaleY() {
    return this.destroyed ? 1 : this.scale.y;
  },
  set scaleY(value: number) {
    if (!this.destroyed) this.scale.y = value;
  },

  get anchorX() {
    return hasOwnAnchor(this) ? this._anchor.x : anchorOf(this).x;
  },
  set anchorX(value: number) {
    if (hasOwnAnchor(this)) {
      this._anchor.x = value;
      return;
    }
    anchorOf(this).x = value;
    this.pivot.x = this.scale.x === 0 ? 0 : (value * this.width) / this.scale.x;
  },
  get anchorY() {
    return hasOwnAnchor(this) ? this._anchor.y : anchorOf(this).y;
  },
  set anchorY(value: number) {
    if (hasOwnAnchor(this)) {
      this._anchor.y = value;
      return;
    }
    anchorOf(this).y = value;
    this.pivot.y = this.scale.y === 0 ? 0 : (value * this.height) / this.scale.y;
  },
  get anchor() {
    return anchorOf(this);
  },
  set anchor(value: PointData | number) {
    this.anchorX = typeof value === 'number' ? value : value.x;
    this.anchorY = typeof value === 'number' ? value : value.y;
  },

  get numChildren() {
    return this.children.length;
  },
  containChild(child: Container) {
    return child.parent === this;
  },
  contains(child: Container) {
    return child.parent === this;
  },
  isDestroyed() {
    return this.destroyed;
  },

  setToCenterScreen() {
    this.setXToCenterScreen();
    this.setYToCenterScreen();
  },
  setXToCenterScreen() {
    this.x = centered(AppInfo.appRealWidth - this.width);
  },
  setYToCenterScreen() {
    this.y = centered(AppInfo.appRealHeight - this.height);
  },

  get buttonMode() {
    return this.cursor === 'pointer';
  },
  set buttonMode(value: boolean) {
    this.cursor = value ? 'pointer' : 'default';
  },
  get interactButtonMode() {
    return !!this.interactive && this.buttonMode;
  },
  set interactButtonMode(value: boolean) {
    this.interactive = value;
    this.buttonMode = value;
  },
  get interactiveButton() {
    return this.interactButtonMode;
  },
  set interactiveButton(value: boolean) {
    this.interactButtonMode = value;
  },
  set mouseChildren(value: boolean) {
    for (const child of this.children) child.interactive = value;
  },

  // The app puts labels and decorations into sprites everywhere. They are drawn; only a warning forbids it.
  get allowChildren() {
    return true;
  },
  set allowChildren(_value: boolean) {},
};
