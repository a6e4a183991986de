/** Running averages over `2 * r + 1` neighbours in each row. */
function along(from: Float32Array, to: Float32Array, w: number, h: number, r: number): void {
  const share = 1 / (2 * r + 1);
  for (let y = 0; y < h; y++) {
    const row = y * w;
    let sum = 0;
    for (let x = 0; x < r && x < w; x++) sum += from[row + x]!;
    for (let x = 0; x < w; x++) {
      if (x + r < w) sum += from[row + x + r]!;
      to[row + x] = sum * share;
      if (x >= r) sum -= from[row + x - r]!;
    }
  }
}

/** The same for columns, processed row by row for better memory locality. */
function down(from: Float32Array, to: Float32Array, w: number, h: number, r: number): void {
  const share = 1 / (2 * r + 1);
  const sums = new Float32Array(w);
  for (let y = 0; y < r && y < h; y++) for (let x = 0; x < w; x++) sums[x]! += from[y * w + x]!;
  for (let y = 0; y < h; y++) {
    const [row, next, last] = [y * w, (y + r) * w, (y - r) * w];
    if (y + r < h) for (let x = 0; x < w; x++) sums[x]! += from[next + x]!;
    for (let x = 0; x < w; x++) to[row + x] = sums[x]! * share;
    if (y >= r) for (let x = 0; x < w; x++) sums[x]! -= from[last + x]!;
  }
}

/** A Gaussian blur approximated by box blurs; four passes leave no visible edges in the lighting. */
export function soften(values: Float32Array, w: number, h: number, radius: number): Float32Array {
  const r = Math.max(1, Math.round(radius * 0.5));
  const other = new Float32Array(values.length);
  const own = new Float32Array(values.length);
  let from = values;
  for (let i = 0; i < 4; i++) {
    along(from, other, w, h, r);
    down(other, own, w, h, r);
    from = own;
  }
  return own;
}
