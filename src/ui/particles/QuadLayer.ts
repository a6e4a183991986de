import { Container, Matrix, Texture } from 'pixi.js';
import type {
  Batch,
  Batcher,
  BLEND_MODES,
  BoundsData,
  DefaultBatchableQuadElement,
  InstructionSet,
  Renderer,
} from 'pixi.js';

/** One picture as the renderer wants it. */
export class Quad implements DefaultBatchableQuadElement {
  readonly batcherName = 'default';
  readonly topology = 'triangle-list';
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly packAsQuad = true;
  readonly roundPixels = 0;
  blendMode: BLEND_MODES = 'normal';
  texture = Texture.EMPTY;
  transform = nowhere;
  bounds: BoundsData = nothing;
  /** Whose picture this is; while it stays the same, so do the bounds. */
  owner?: object;
  /** Alpha, blue, green and red, from the highest byte on. */
  color = 0;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher = undefined as unknown as Batcher;
  _batch = undefined as unknown as Batch;
}

const nowhere = new Matrix(0, 0, 0, 0);
const nothing: BoundsData = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
/** Quads kept ready, so that the renderer need not sort its batches anew whenever one comes or goes. */
const SPARE = 24;

/**
 * Draws many moving pictures as one object of the scene. The scene graph looks after each object on every frame,
 * which costs several times as much as the drawing. Its pictures join the batch of their neighbours.
 */
export abstract class QuadLayer extends Container {
  private readonly _quads: Quad[] = [];
  /** Filled in this frame. */
  private _count = 0;
  /** Known to the renderer. */
  private _ready = 0;

  constructor(label: string) {
    super({ label, eventMode: 'none' });
    this.onRender = () => this._update();
  }

  /** Calls `next` for each picture, from the back to the front. */
  protected abstract fill(): void;

  /** The caller sets its texture, transform, bounds and colour. */
  protected next(): Quad {
    return (this._quads[this._count++] ??= new Quad());
  }

  override collectRenderablesSimple(instructions: InstructionSet, renderer: Renderer): void {
    this._fill();
    this._ready = this._count && this._count + SPARE;
    const { batch } = renderer.renderPipes;
    for (let i = 0; i < this._ready; i++) {
      const quad = (this._quads[i] ??= new Quad());
      if (i >= this._count) this._clear(quad);
      batch.addToBatch(quad, instructions);
    }
  }

  /** Where the batches can stay as they are, the pictures only change their places in them. */
  private _update(): void {
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group.structureDidChange || this.globalDisplayStatus < 7) return;
    this._fill();
    const { _count: count, _ready: ready, _quads: quads } = this;
    if (count > ready || count + 4 * SPARE < ready || (!count && ready)) {
      group.structureDidChange = true;
      return;
    }
    for (let i = 0; i < ready; i++) {
      const quad = quads[i]!;
      if (i >= count) {
        if (quad.transform === nowhere) continue;
        this._clear(quad);
      }
      if (!quad._batcher.checkAndUpdateTexture(quad, quad.texture)) {
        group.structureDidChange = true;
        return;
      }
      quad._batcher.updateElement(quad);
    }
  }

  private _fill(): void {
    this._count = 0;
    this.fill();
  }

  private _clear(quad: Quad): void {
    quad.transform = nowhere;
    quad.texture = this._quads[0]!.texture;
    quad.blendMode = this._quads[0]!.blendMode;
  }
}
