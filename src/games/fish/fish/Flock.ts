import { Container, multiplyColors, Sprite } from 'pixi.js';
import type {
  Batch,
  Batcher,
  BoundsData,
  DefaultBatchableQuadElement,
  DestroyOptions,
  InstructionSet,
  Matrix,
  Renderer,
  Texture,
} from 'pixi.js';

/** One picture as the renderer wants it. */
class Quad implements DefaultBatchableQuadElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly blendMode = 'normal';
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly packAsQuad = true;
  readonly roundPixels = 0;
  color = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = undefined as unknown as Batcher;
  _batch = undefined as unknown as Batch;

  constructor(
    public texture: Texture,
    public transform: Matrix,
    public bounds: BoundsData,
  ) {}
}

/**
 * Draws crowds of small sprites. The scene graph looks after each of its objects on every frame, which costs several
 * times as much as the drawing, so the members don't hang in the scene but here: they may be sprites, and containers
 * of sprites, without masks, filters, blend modes and touches.
 */
export class Flock extends Container {
  /** From the back to the front. */
  readonly members = new Container();
  private readonly _quads: Quad[] = [];
  private _count = 0;

  constructor(label: string) {
    super({ label, eventMode: 'none' });
    this.members.label = `${label}Members`;
    this.onRender = () => {
      const group = this.renderGroup ?? this.parentRenderGroup;
      if (this._count || this.members.children.length) group.structureDidChange = true;
    };
  }

  override collectRenderablesSimple(instructions: InstructionSet, renderer: Renderer): void {
    this._count = 0;
    const { batch } = renderer.renderPipes;
    for (const member of this.members.children) {
      if (!member.visible) continue;
      member.updateLocalTransform();
      this._collect(member, member.localTransform, member.localColor, member.localAlpha);
    }
    for (let i = 0; i < this._count; i++) batch.addToBatch(this._quads[i]!, instructions);
  }

  override destroy(options?: DestroyOptions): void {
    this.members.destroy(options);
    super.destroy(options);
  }

  private _collect(node: Container, transform: Matrix, color: number, alpha: number): void {
    if (node instanceof Sprite) this._add(node, transform, color + ((alpha * 255) << 24));
    const { children } = node;
    for (let i = 0; i < children.length; i++) {
      const child = children[i]!;
      if (!child.visible) continue;
      child.updateLocalTransform();
      const place = child.relativeGroupTransform.appendFrom(child.localTransform, transform);
      this._collect(child, place, multiplyColors(child.localColor, color), alpha * child.localAlpha);
    }
  }

  private _add({ texture, visualBounds }: Sprite, transform: Matrix, color: number): void {
    const quad = (this._quads[this._count] ??= new Quad(texture, transform, visualBounds));
    this._count++;
    quad.texture = texture;
    quad.transform = transform;
    quad.bounds = visualBounds;
    quad.color = color;
  }
}
