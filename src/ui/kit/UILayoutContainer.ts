import type { ContainerChild } from 'pixi.js';
import { UIControl } from './UIControl.ts';

/**
 * The base of what places its children. It does so before it is next seen or measured, or at once with `autoUpdate`.
 * A change of a child's size or visibility goes unnoticed: the owner then calls `updatePositionChild`.
 */
export abstract class UILayoutContainer extends UIControl {
  private _space = 0;
  private _widthCustom = 0;
  private _heightCustom = 0;
  private _isAdding = false;

  constructor(private readonly _autoUpdate = false) {
    super();
    this.on('childRemoved', () => this._update());
    this.onRender = () => this._render();
  }

  protected abstract placeChildren(): void;

  /** Gap between two children; they overlap when it is negative. */
  get space(): number {
    return this._space;
  }
  set space(value: number) {
    this._space = value;
    this._update();
  }
  /** What every child counts as; 0 takes its own size. */
  get widthCustom(): number {
    return this._widthCustom;
  }
  set widthCustom(value: number) {
    this._widthCustom = value;
    this._update();
  }
  get heightCustom(): number {
    return this._heightCustom;
  }
  set heightCustom(value: number) {
    this._heightCustom = value;
    this._update();
  }

  override get width(): number {
    this._render();
    return super.width;
  }
  override set width(value: number) {
    super.width = value;
  }
  override get height(): number {
    this._render();
    return super.height;
  }
  override set height(value: number) {
    super.height = value;
  }

  override addChild<U extends ContainerChild[]>(...children: U): U[0] {
    // The scene graph adds several children through this method one by one.
    const isOutermost = !this._isAdding;
    this._isAdding = true;
    const first = super.addChild(...children);
    if (isOutermost) {
      this._isAdding = false;
      this._update();
    }
    return first;
  }
  override addChildAt<U extends ContainerChild>(child: U, index: number): U {
    const added = super.addChildAt(child, index);
    this._update();
    return added;
  }
  override setChildIndex(child: ContainerChild, index: number): void {
    super.setChildIndex(child, index);
    this._update();
  }
  override swapChildren<U extends ContainerChild>(child: U, other: U): void {
    super.swapChildren(child, other);
    this._update();
  }

  /** Lays the children out at once. */
  updatePositionChild(): void {
    this._isDirty = false;
    this.placeChildren();
    this.emit('layout');
  }

  _update(): void {
    this._isDirty = true;
    if (this._autoUpdate) this.updatePositionChild();
  }

  _render(): void {
    if (this._isDirty) this.updatePositionChild();
  }
}
