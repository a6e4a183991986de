import { Container, multiplyColors } from 'pixi.js';
import type { DestroyOptions, Matrix, Sprite } from 'pixi.js';
import { placeOf } from './placeOf.ts';
import { QuadLayer } from './QuadLayer.ts';

/**
 * Draws many small objects in one batch. Its members are not in the scene graph: they are containers of sprites,
 * without masks, filters, blend modes or input. A flock stands at the origin of its render group.
 */
export class Flock<M extends Container = Container> extends QuadLayer {
  /** From the back to the front. */
  readonly members = new Container<M>();

  override destroy(options?: DestroyOptions): void {
    this.members.destroy(options);
    super.destroy(options);
  }

  protected override fill(): void {
    const members = this.members.children;
    for (let i = 0; i < members.length; i++) {
      const member = members[i]!;
      if (!member.visible) continue;
      const place = this.placeOf(member);
      const { children } = member;
      for (let k = 0; k < children.length; k++) {
        const part = children[k]!;
        if (part.visible && isSprite(part)) this._show(part, member, place);
      }
    }
  }

  protected placeOf(member: M): Matrix {
    return placeOf(member);
  }

  private _show(sprite: Sprite, member: Container, place: Matrix): void {
    sprite.updateLocalTransform();
    const color = multiplyColors(sprite.localColor, member.localColor);
    const alpha = (sprite.localAlpha * member.localAlpha * 255) << 24;
    this.draw(sprite.texture, sprite.visualBounds, this.where.appendFrom(sprite.localTransform, place), alpha | color);
  }
}

/** Asked for each part on each frame; `instanceof` takes several times as long. */
const isSprite = (part: Container): part is Sprite => (part as Sprite).renderPipeId === 'sprite';
