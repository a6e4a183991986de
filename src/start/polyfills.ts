/** The few built-ins that the app uses and that its oldest web views lack (iOS 15.4, Android WebView 99). */

function fill(owner: object, name: string, value: unknown): void {
  if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

fill(URL, 'canParse', (address: string, base?: string): boolean => {
  try {
    return Boolean(new URL(address, base));
  } catch {
    return false;
  }
});

fill(AbortSignal, 'timeout', (milliseconds: number): AbortSignal => {
  const controller = new AbortController();
  setTimeout(() => controller.abort(new DOMException('The request timed out', 'TimeoutError')), milliseconds);
  return controller.signal;
});

fill(Array.prototype, 'toSorted', function <T>(this: T[], compare?: (a: T, b: T) => number): T[] {
  return this.slice().sort(compare);
});

fill(Array.prototype, 'toReversed', function <T>(this: T[]): T[] {
  return this.slice().reverse();
});

fill(Array.prototype, 'toSpliced', function <T>(this: T[], ...change: [number, number, ...T[]]): T[] {
  const copy = this.slice();
  copy.splice(...change);
  return copy;
});

fill(Array.prototype, 'with', function <T>(this: T[], index: number, value: T): T[] {
  const copy = this.slice();
  copy[index < 0 ? index + copy.length : index] = value;
  return copy;
});

fill(HTMLFormElement.prototype, 'requestSubmit', function (this: HTMLFormElement): void {
  const button = Object.assign(document.createElement('button'), { type: 'submit', hidden: true });
  this.append(button);
  button.click();
  button.remove();
});
// The app gives one radius, or one for each corner.
fill(
  CanvasRenderingContext2D.prototype,
  'roundRect',
  function (this: CanvasPath, x: number, y: number, width: number, height: number, radii: number | number[] = 0): void {
    const [topLeft = 0, topRight = topLeft, bottomRight = topLeft, bottomLeft = topRight] = [radii].flat();
    const [right, bottom] = [x + width, y + height];
    this.moveTo(x + topLeft, y);
    this.arcTo(right, y, right, bottom, topRight);
    this.arcTo(right, bottom, x, bottom, bottomRight);
    this.arcTo(x, bottom, x, y, bottomLeft);
    this.arcTo(x, y, right, y, topLeft);
    this.closePath();
  },
);

export {};
