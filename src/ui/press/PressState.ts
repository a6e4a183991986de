import type { Container, FederatedPointerEvent } from 'pixi.js';

export type PressEvent = 'hover' | 'out' | 'down' | 'up';
export type PressLook = 'up' | 'hover' | 'down' | 'disable';

/** How a button looks while the pointer comes, presses, leaves and releases. */
export class PressState {
  over = false;
  pressed = false;

  next(event: PressEvent): PressLook {
    if (event === 'hover') this.over = true;
    else if (event === 'out') this.over = false;
    else this.pressed = event === 'down';
    if (event === 'out') return 'up';
    if (this.pressed) return 'down';
    return this.over ? 'hover' : 'up';
  }
}

const EVENTS: Record<string, PressEvent> = {
  pointerover: 'hover',
  pointerout: 'out',
  pointerdown: 'down',
  pointerup: 'up',
  pointerupoutside: 'up',
};

/**
 * No finger stands still: a press that goes less far than this is a tap, a longer one drags. In pixels of the stage, of
 * which a small phone shows 11 on 6 of its own; phones themselves allow 8 to 10 of those.
 */
export const TAP_SLIP = 20;

/** Reports pointer actions on the node, for mouse, touch and pen. */
export function watchPress(node: Container, onEvent: (event: PressEvent) => void): void {
  for (const [name, press] of Object.entries(EVENTS)) {
    node.on(name, (event: FederatedPointerEvent) => {
      onEvent(press);
      // A lifted finger is gone, but a button that its tap takes off the screen isn't told.
      if (press === 'up' && event.pointerType === 'touch') onEvent('out');
    });
  }
}
