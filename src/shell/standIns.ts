import { Text } from 'pixi.js';
import type { LobbyScreenPort, LoginScreenPort } from '../core/ports/lobby.ts';
import { ScreenBase } from '../ui/screens/ScreenBase.ts';

/** Screens and controllers that are still being built. Each goes when the real one is there. */

class StandInScreen extends ScreenBase {
  constructor(name: string) {
    super();
    this.addChild(new Text({ text: name, x: 40, y: 40, style: { fill: 0xffffff, fontSize: 48 } }));
  }
}

export class StandInLogin extends StandInScreen implements LoginScreenPort {
  constructor() {
    super('Sign in');
  }
  loginFB(): void {}
  loginPlayNow(): void {}
}

export class StandInLobby extends StandInScreen implements LobbyScreenPort {
  constructor() {
    super('Lobby');
  }
  refreshUserInfo(): void {}
  updateUserCoin(): void {}
  updateUserAvatar(): void {}
  updateInfoVip(): void {}
  updateRemainMessageCount(): void {}
  reTweenLobby(): void {}
  joinGame(): void {}
}

export class StandInTableList extends StandInScreen {
  constructor() {
    super('Tables');
  }
  refreshUI(): void {}
}

/** Answers every call with nothing. */
export function standIn<T extends object>(members: Partial<T> = {}): T {
  return new Proxy(members, {
    get: (target, key) => (key in target ? target[key as keyof typeof target] : () => undefined),
  }) as T;
}
