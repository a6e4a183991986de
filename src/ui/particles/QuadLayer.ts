import { Container, Matrix, Texture } from 'pixi.js';
import { packQuad } from './packQuad.ts';
import type {
  Batch,
  Batcher,
  BLEND_MODES,
  BoundsData,
  DefaultBatchableQuadElement,
  InstructionSet,
  Renderer,
  Sprite,
} from 'pixi.js';

/** One sprite in the form that the renderer's batcher takes. */
export class Quad implements DefaultBatchableQuadElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly packAsQuad = true;
  readonly roundPixels = 0;
  blendMode: BLEND_MODES = 'normal';
  texture = Texture.EMPTY;
  /** Each quad owns these, so that they lie together in memory and fill fastest. */
  readonly transform = new Matrix(0, 0, 0, 0);
  bounds: BoundsData = nothing;
  /** The sprite that the bounds were computed for. */
  owner?: object;
  /** Alpha, blue, green and red, from the highest byte on. */
  color = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = undefined as unknown as Batcher;
  _batch = undefined as unknown as Batch;
  /** The texture that the batch has for it. */
  batched?: Texture;
}

const nothing: BoundsData = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
/** The fewest spare quads. With half as many as are shown, a growing layer seldom makes the renderer rebuild its batches. */
const SPARE = 24;
/** The display status of a node that is visible, renderable and not culled, like all its ancestors. */
const SHOWN = 0b111;

/**
 * Draws many moving pictures as one scene object, because the scene graph's per-object work costs several times as much
 * as the drawing. Its pictures join the batch of their neighbours.
 */
export abstract class QuadLayer extends Container {
  private readonly _quads: Quad[] = [];
  /** Filled in this frame. */
  private _count = 0;
  /** The quads registered with the renderer, and how many of them are shown. */
  private _ready = 0;
  private _shown = 0;
  /** The renderer must rebuild its batches. */
  private _isStale = false;

  constructor(label: string) {
    super({ label, eventMode: 'none' });
    this.onRender = () => this._update();
  }

  /** How many it draws now. */
  get pictures(): number {
    return this._shown;
  }

  /** Takes a quad from `next` for each picture, from the back to the front, and gives it to `draw`. */
  protected abstract fill(): void;

  /** The caller sets its texture, transform, bounds and colour. */
  protected next(): Quad {
    return (this._quads[this._count++] ??= new Quad());
  }

  /** Sets a sprite's texture. The bounds are recomputed only when it has changed since the last frame. */
  protected nextFor(sprite: Sprite): Quad {
    const quad = this.next();
    const { texture } = sprite;
    if (quad.owner !== sprite || quad.texture !== texture) {
      quad.owner = sprite;
      quad.texture = texture;
      quad.bounds = sprite.visualBounds;
    }
    return quad;
  }

  /** If the batches stay valid, only the quad's vertices are updated. */
  protected draw(quad: Quad): void {
    if (this._isStale) return;
    const { texture } = quad;
    // Another frame of the same atlas keeps its place in the batch.
    if (quad.batched !== texture && quad.batched?.source !== texture.source) {
      if (!quad.batched || !quad._batcher.checkAndUpdateTexture(quad, texture)) {
        this._isStale = true;
        return;
      }
      quad.batched = texture;
    }
    packQuad(quad);
  }

  override collectRenderablesSimple(instructions: InstructionSet, renderer: Renderer): void {
    this._isStale = true;
    this._count = 0;
    this.fill();
    const { _count: count, _quads: quads } = this;
    this._shown = count;
    this._ready = count && count + Math.max(SPARE, count >> 1);
    const { batch } = renderer.renderPipes;
    for (let i = 0; i < this._ready; i++) {
      const quad = (quads[i] ??= new Quad());
      if (i >= count) this._clear(quad);
      quad.batched = quad.texture;
      batch.addToBatch(quad, instructions);
    }
    for (let i = this._ready; i < quads.length; i++) quads[i]!.batched = undefined;
  }

  private _update(): void {
    const group = this.renderGroup ?? this.parentRenderGroup;
    // When the structure has changed, the renderer collects this layer in a moment anyway.
    if (group.structureDidChange || this.globalDisplayStatus < SHOWN) return;
    this._isStale = false;
    this._count = 0;
    this.fill();
    const { _count: count, _ready: ready, _quads: quads } = this;
    // Too few are ready, or far too many.
    if (count > ready || 3 * count + 4 * SPARE < ready || (!count && ready)) this._isStale = true;
    for (let i = count; i < this._shown && !this._isStale; i++) {
      this._clear(quads[i]!);
      this.draw(quads[i]!);
    }
    this._shown = count;
    if (this._isStale) group.structureDidChange = true;
  }

  private _clear(quad: Quad): void {
    quad.transform.set(0, 0, 0, 0, 0, 0);
    quad.owner = undefined;
    quad.texture = this._quads[0]!.texture;
    quad.blendMode = this._quads[0]!.blendMode;
  }
}
