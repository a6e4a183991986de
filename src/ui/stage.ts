// Without it the renderer makes code from text, which a page's security policy forbids.
import 'pixi.js/unsafe-eval';
import type { FederatedPointerEvent, PointData, Renderer } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { sendPicturesTo } from '../net/resources/Picture.ts';
import { drawSkeletonsWith } from '../net/resources/skeletons.ts';
import { ignoreSecondTaps } from './ignoreSecondTaps.ts';
import { TAP_SLIP } from './press/PressState.ts';

/** What the widgets know about the page. The start of the app sets it. */
export const stage = {
  isMobilePage: false,
  /** 90 while the phone is held upright and the canvas is turned clockwise to fill it. */
  canvasRotation: 0,
  renderer: undefined as Renderer | undefined,
};

/** Makes a new renderer answer the pointer as every screen expects. */
export function setupRenderer(renderer: Renderer): void {
  stage.renderer = renderer;
  drawSkeletonsWith(renderer);
  sendPicturesTo(renderer);
  const { events } = renderer;
  const { rootBoundary: boundary } = events;
  // A dragged object must follow a pointer that has run ahead of it.
  boundary.moveOnAll = true;

  events.mapPositionToPoint = (point: PointData, clientX: number, clientY: number) => {
    const canvas = events.domElement as HTMLCanvasElement;
    const box = canvas.getBoundingClientRect();
    const x = ((clientX - box.left) * (canvas.width / box.width)) / events.resolution;
    const y = ((clientY - box.top) * (canvas.height / box.height)) / events.resolution;
    const { appRealWidth: width, appRealHeight: height } = AppInfo;
    point.x = stage.canvasRotation === 90 ? (y / height) * width : x;
    point.y = stage.canvasRotation === 90 ? height - (x / width) * height : y;
  };

  // A tap counts for what the finger has pressed, also if it has slipped over the edge to a neighbour.
  let press = { pointerId: 0, x: 0, y: 0 };
  const mapEvent = boundary.mapEvent.bind(boundary);
  boundary.mapEvent = (event): void => {
    const { type, pointerId, button, global } = event as FederatedPointerEvent;
    const { x, y } = global;
    if (type === 'pointerdown') press = { pointerId, x, y };
    else if (type === 'pointerup' && pointerId === press.pointerId && Math.hypot(x - press.x, y - press.y) < TAP_SLIP) {
      const pressed = boundary['trackingData'](pointerId).pressTargetsByButton[button]?.at(-1);
      if (pressed && boundary.hitTest(x, y) !== pressed) global.copyFrom(press);
    }
    mapEvent(event);
  };

  // Only a mouse's main button, a finger and a pen's tip press. The right button has events of its own ("rightdown").
  const notifyTarget = boundary['notifyTarget'].bind(boundary);
  boundary['notifyTarget'] = (event, type = event.type): void => {
    const isOther = (event as FederatedPointerEvent).button > 0;
    if (!isOther || !/^(pointer|mouse)(down|up|tap)|^click/.test(type)) notifyTarget(event, type);
  };
  // While another button is held, browsers report the main one's press and release as moves.
  addEventListener('pointermove', (event) => {
    const { button, buttons, target } = event;
    if (button !== 0 || buttons < 2) return;
    target!.dispatchEvent(new PointerEvent(buttons % 2 ? 'pointerdown' : 'pointerup', event));
  });

  // Each touch is a new pointer, and the scene graph would keep what all have hit. Its used events keep it too.
  const forgetTouches = ({ isPrimary, pointerId }: PointerEvent): void => {
    boundary['eventPool'].clear();
    if (isPrimary) boundary['mappingState']['trackingData'] = { [pointerId]: boundary['trackingData'](pointerId) };
  };
  addEventListener('pointerdown', forgetTouches, { capture: true });
  ignoreSecondTaps(renderer);
  // The browser's menu would swallow the release of a press, which then goes on: shots, or a held button.
  events.domElement.addEventListener('contextmenu', (event) => event.preventDefault());
  // A cancelled pointer counts as a release; the scene graph would otherwise miss it. The new event is the main button's
  // by default: the cancelled one may name none, and what was pressed wouldn't be found.
  addEventListener('pointercancel', ({ pointerId, pointerType, isPrimary, clientX, clientY }) =>
    dispatchEvent(new PointerEvent('pointerup', { pointerId, pointerType, isPrimary, clientX, clientY })),
  );
}
