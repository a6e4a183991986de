import { gsap } from 'gsap';
import type { Container, FederatedPointerEvent } from 'pixi.js';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { endWith } from '../../core/tweens.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Two clicks within this many milliseconds are a double click. */
    TimeDoubleClick?: number;
  }
}

export type PointerCallback = (event: FederatedPointerEvent) => void;

/** Callback properties and listener shortcuts that every display object has. Mouse, touch and pen all reach them. */
export interface PointerMembers {
  mousedown?(event: FederatedPointerEvent): void;
  mouseup?(event: FederatedPointerEvent): void;
  mouseupoutside?(event: FederatedPointerEvent): void;
  mouseover?(event: FederatedPointerEvent): void;
  mouseout?(event: FederatedPointerEvent): void;
  get mouseclick(): PointerCallback | undefined;
  set mouseclick(callback: PointerCallback | null | undefined);
  /** Takes effect only when it is set before `mouseclick`; both then run without an event. */
  mousedbclick?(): void;

  pointerCancel<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerDown<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerMove<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerOut<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerOver<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerTap<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerUp<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
  pointerUpOutSide<T>(callback: (this: T, event: FederatedPointerEvent) => void, context?: T, once?: boolean): void;
}

type CallbackName = 'mousedown' | 'mouseup' | 'mouseupoutside' | 'mouseover' | 'mouseout' | 'mouseclick';

/**
 * PixiJS calls a node's `on…` property for each event, once while capturing and once while bubbling. The forwarder
 * keeps only the bubbling call.
 */
function forwardTo(name: CallbackName) {
  return function (this: Container, event: FederatedPointerEvent): void {
    if (event.eventPhase !== event.CAPTURING_PHASE) this[name]?.(event);
  };
}

const forward = {
  mousedown: forwardTo('mousedown'),
  mouseup: forwardTo('mouseup'),
  mouseupoutside: forwardTo('mouseupoutside'),
  mouseover: forwardTo('mouseover'),
  mouseout: forwardTo('mouseout'),
  mouseclick: forwardTo('mouseclick'),
};

const clickCallbacks = new WeakMap<Container, PointerCallback>();

function withDoubleClick(node: Container, onClick: PointerCallback): PointerCallback {
  let lastClick = -Infinity;
  return () => {
    const window = PreLoaderConfig.TimeDoubleClick ?? 300;
    const now = performance.now();
    endWith(node, gsap.delayedCall(window / 1000, onClick));
    if (now - lastClick < window) {
      gsap.killTweensOf(onClick);
      node.mousedbclick?.();
    }
    lastClick = now;
  };
}

function listen(event: string) {
  return function (this: Container, callback: PointerCallback, context?: unknown, once = false): void {
    if (once) this.once(event, callback, context);
    else this.on(event, callback, context);
  };
}

export const pointerMixin: object & ThisType<Container> = {
  get onpointerdown() {
    return this.mousedown && forward.mousedown;
  },
  get onpointerup() {
    return this.mouseup && forward.mouseup;
  },
  get onpointerupoutside() {
    return this.mouseupoutside && forward.mouseupoutside;
  },
  get onmouseover() {
    return this.mouseover && forward.mouseover;
  },
  get onmouseout() {
    return this.mouseout && forward.mouseout;
  },
  get onpointertap() {
    return this.mouseclick && forward.mouseclick;
  },

  get mouseclick() {
    return clickCallbacks.get(this);
  },
  set mouseclick(callback: PointerCallback | null | undefined) {
    if (!callback) clickCallbacks.delete(this);
    else clickCallbacks.set(this, this.mousedbclick ? withDoubleClick(this, callback) : callback);
  },

  pointerCancel: listen('pointercancel'),
  pointerDown: listen('pointerdown'),
  pointerMove: listen('pointermove'),
  pointerOut: listen('pointerout'),
  pointerOver: listen('pointerover'),
  pointerTap: listen('pointertap'),
  pointerUp: listen('pointerup'),
  pointerUpOutSide: listen('pointerupoutside'),
};
