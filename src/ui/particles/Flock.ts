import { Container, multiplyColors, Sprite } from 'pixi.js';
import type { DestroyOptions } from 'pixi.js';
import { QuadLayer } from './QuadLayer.ts';
import type { Quad } from './QuadLayer.ts';

/**
 * Draws crowds of small sprites. Its members don't hang in the scene but here: they are sprites, or containers of
 * sprites, without masks, filters, blend modes and touches. A flock stands at the origin of its render group.
 */
export class Flock extends QuadLayer {
  /** From the back to the front. */
  readonly members = new Container();

  override destroy(options?: DestroyOptions): void {
    this.members.destroy(options);
    super.destroy(options);
  }

  protected override fill(): void {
    const members = this.members.children;
    for (let i = 0; i < members.length; i++) {
      const member = members[i]!;
      if (!member.visible) continue;
      member.updateLocalTransform();
      if (member instanceof Sprite) this._show(member);
      const { children } = member;
      for (let k = 0; k < children.length; k++) {
        const child = children[k]!;
        if (child.visible && child instanceof Sprite) this._showPart(child, member);
      }
    }
  }

  private _show(sprite: Sprite): void {
    const quad = this._quadOf(sprite);
    quad.transform = sprite.localTransform;
    quad.color = ((sprite.localAlpha * 255) << 24) | sprite.localColor;
  }

  private _showPart(sprite: Sprite, member: Container): void {
    const quad = this._quadOf(sprite);
    sprite.updateLocalTransform();
    quad.transform = sprite.relativeGroupTransform.appendFrom(sprite.localTransform, member.localTransform);
    const color = multiplyColors(sprite.localColor, member.localColor);
    quad.color = ((sprite.localAlpha * member.localAlpha * 255) << 24) | color;
  }

  private _quadOf(sprite: Sprite): Quad {
    const quad = this.next();
    const { texture } = sprite;
    if (quad.owner === sprite && quad.texture === texture) return quad;
    quad.owner = sprite;
    quad.texture = texture;
    quad.bounds = sprite.visualBounds;
    return quad;
  }
}
