import { extensions, NineSliceGeometry } from 'pixi.js';
import type { NineSliceGeometryOptions } from 'pixi.js';

/** Leaves nothing of the grid outside of these places on an axis. `edges` has the four lines in the whole picture. */
function cut({ positions, uvs }: NineSliceGeometry, axis: 'x' | 'y', edges: number[], from: number, to: number): void {
  const [first, step] = axis === 'x' ? [0, 2] : [1, 8];
  const places = edges.map((_, line) => positions[first + line * step]!);
  const onPanel = (at: number): number => {
    const line = edges.findLastIndex((edge, i) => i < 3 && edge <= at);
    const [start, end] = [edges[line]!, edges[line + 1]!];
    return places[line]! + ((places[line + 1]! - places[line]!) * (at - start)) / (end - start || 1);
  };
  for (let i = first; i < positions.length; i += 2) {
    const edge = edges[Math.floor(i / step) % 4]!;
    const at = Math.min(Math.max(edge, from), to);
    // Two lines lie on one place of a picture that is all border, and not on the panel.
    if (at !== edge) positions[i] = onPanel(at);
    uvs[i] = at / edges[3]!;
  }
}

// oxlint-disable-next-line typescript/unbound-method -- called with its geometry below
const updateWhole = NineSliceGeometry.prototype.update;

const marginMixin: object & ThisType<NineSliceGeometry> = {
  /** Pixi stretches what a packer has left of a picture over the place of its margin. */
  update(options: NineSliceGeometryOptions) {
    updateWhole.call(this, options);
    const { trim, originalWidth: width = 0, originalHeight: height = 0 } = options;
    if (!trim) return;
    cut(this, 'x', [0, this._leftWidth, width - this._rightWidth, width], trim.x, trim.x + trim.width);
    cut(this, 'y', [0, this._topHeight, height - this._bottomHeight, height], trim.y, trim.y + trim.height);
  },
};

export const installNineSliceMargins = (): void => extensions.mixin(NineSliceGeometry, marginMixin);
