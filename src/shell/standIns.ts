import { Text } from 'pixi.js';
import type { BettingLobbyScreenPort } from '../core/ports/rooms.ts';
import { ScreenBase } from '../ui/screens/ScreenBase.ts';

/** Screens and controllers that are still being built. Each goes when the real one is there. */

class StandInScreen extends ScreenBase {
  constructor(name: string) {
    super();
    this.addChild(new Text({ text: name, x: 40, y: 40, style: { fill: 0xffffff, fontSize: 48 } }));
  }
}

export class StandInTableList extends StandInScreen implements BettingLobbyScreenPort {
  constructor() {
    super('Tables');
  }
  refreshUI(): void {}
  addRoomToCompoListBoard(): void {}
  removeBoard(): void {}
}

/** Answers every call with nothing. */
export function standIn<T extends object>(members: Partial<T> = {}): T {
  return new Proxy(members, {
    get: (target, key) => (key in target ? target[key as keyof typeof target] : () => undefined),
  }) as T;
}
