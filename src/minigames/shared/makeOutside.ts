import { Container } from 'pixi.js';

/**
 * Lies under an open list or popup, and closes it when a finger comes down anywhere beside that. On a table below, the
 * tap would be a bet.
 */
export function makeOutside(label: string, close: () => void): Container {
  const outside = new Container({ label, alpha: 0, eventMode: 'static', hitArea: { contains: () => true } });
  outside.pointerDown((event) => {
    // What can be dragged must not follow that finger.
    event.stopPropagation();
    close();
  });
  return outside;
}
