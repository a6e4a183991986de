import { extensions, NineSliceGeometry } from 'pixi.js';
import type { NineSliceGeometryOptions } from 'pixi.js';

/** One side of a picture, in its pixels: what a packer has cut off, and what isn't stretched. */
interface Side {
  margin: number;
  border: number;
}

/** The grid's four lines across one axis: where each lies in the picture, and where on the panel. */
function lines(size: number, length: number, scale: number, start: Side, end: Side): { uv: number; at: number }[] {
  const stretch = (length - (start.border + end.border) * scale) / (size - start.border - end.border);
  const inset = (pixels: number, border: number): number =>
    pixels <= border ? pixels * scale : border * scale + (pixels - border) * stretch;
  const inner = ({ margin, border }: Side): number => Math.max(margin, border);
  return [
    ...[start.margin, inner(start)].map((x) => ({ uv: x / size, at: inset(x, start.border) })),
    ...[inner(end), end.margin].map((x) => ({ uv: 1 - x / size, at: length - inset(x, end.border) })),
  ];
}

// oxlint-disable-next-line typescript/unbound-method -- called with its geometry below
const updateWhole = NineSliceGeometry.prototype.update;

const marginMixin: object & ThisType<NineSliceGeometry> = {
  /** Pixi stretches what a packer has left of a picture over the place of its margin. */
  update(options: NineSliceGeometryOptions) {
    updateWhole.call(this, options);
    const { trim, originalWidth = 0, originalHeight = 0, anchor = { x: 0, y: 0 } } = options;
    if (!trim) return;
    const { width, height, positions, uvs } = this;
    const [left, right] = [
      { margin: trim.x, border: this._leftWidth },
      { margin: originalWidth - trim.x - trim.width, border: this._rightWidth },
    ];
    const [top, bottom] = [
      { margin: trim.y, border: this._topHeight },
      { margin: originalHeight - trim.y - trim.height, border: this._bottomHeight },
    ];
    const scale = Math.min(1, width / (left.border + right.border), height / (top.border + bottom.border));
    const columns = lines(originalWidth, width, scale, left, right);
    const rows = lines(originalHeight, height, scale, top, bottom);
    rows.forEach((row, y) =>
      columns.forEach((column, x) => {
        const point = 2 * (y * columns.length + x);
        positions.set([column.at - anchor.x * width, row.at - anchor.y * height], point);
        uvs.set([column.uv, row.uv], point);
      }),
    );
  },
};

export const installNineSliceMargins = (): void => extensions.mixin(NineSliceGeometry, marginMixin);
