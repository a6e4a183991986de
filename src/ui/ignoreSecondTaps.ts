import type { Container, Renderer } from 'pixi.js';
import { SecondTap, takerOf } from './SecondTap.ts';

/**
 * Second taps that aren't meant reach neither the scene graph nor the dialogs above it. Nor does the click that the
 * browser makes of a touch, if the touch has opened a dialog under the finger.
 */
export function ignoreSecondTaps(renderer: Renderer): void {
  const { domElement: canvas, rootBoundary: boundary } = renderer.events;
  const point = { x: 0, y: 0 };
  const secondTap = new SecondTap((x, y) => {
    const element = document.elementFromPoint(x, y);
    // A dialog may draw its buttons anew, and is still the same.
    if (element !== canvas) return element && element.closest('body > *, #portalDialogs > *');
    // Before the first picture there is none.
    const scene = renderer.lastObjectRendered as Container | undefined;
    if (!scene) return null;
    boundary.rootTarget = scene;
    renderer.events.mapPositionToPoint(point, x, y);
    return takerOf(boundary.hitTest(point.x, point.y));
  });

  let ignored: number | undefined;
  let isOnCanvas = false;
  const onPress = (event: PointerEvent): void => {
    const { clientX, clientY, timeStamp, pointerId, target } = event;
    isOnCanvas = target === canvas;
    ignored = secondTap.press(clientX, clientY, timeStamp) ? undefined : pointerId;
    if (ignored === undefined) return;
    event.stopImmediatePropagation();
    // The scene graph still sees the release, and would tap what this pointer has pressed before.
    boundary['trackingData'](pointerId).pressTargetsByButton = {};
  };
  const onRelease = (event: PointerEvent): void => {
    secondTap.release();
    // The second frame begins when the first one has been drawn.
    requestAnimationFrame(() => requestAnimationFrame((time) => secondTap.drawn(time)));
    if (event.pointerId === ignored) event.stopImmediatePropagation();
  };
  const onClick = (event: MouseEvent): void => {
    // One that the app makes itself has no detail.
    if (event.detail === 0 || (ignored === undefined && (!isOnCanvas || event.target === canvas))) return;
    event.stopImmediatePropagation();
    event.preventDefault();
  };
  globalThis.addEventListener('pointerdown', onPress, { capture: true });
  globalThis.addEventListener('pointerup', onRelease, { capture: true });
  globalThis.addEventListener('click', onClick, { capture: true });
}
