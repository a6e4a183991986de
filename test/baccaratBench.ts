import type { Container, Text } from 'pixi.js';
import { vi } from 'vitest';
import { atlases } from '../sandbox/games/baccarat/art/index.ts';
import { baccaratConfig } from '../sandbox/games/baccarat/config.ts';
import { baccarat } from '../sandbox/games/baccarat/server.ts';
import { orderTable } from '../sandbox/gameServer/betting/tableOrders.ts';
import type { Body } from '../sandbox/gameServer/Game.ts';
import { AppInfo } from '../src/core/AppInfo.ts';
import type { BaccaratSettings } from '../src/games/cards/baccarat/game.ts';
import * as app from '../src/games/cards/baccarat/index.ts';
import { AvatarPicture } from '../src/popups/table/AvatarPicture.ts';
import { stage } from '../src/ui/stage.ts';
import { gameCoinsIn } from './amountIn.ts';
import { isReachable, tapNode } from './benchParts.ts';
import { GameBench } from './gameBench.ts';
import { loadBlankArt } from './loadBlankArt.ts';

export interface BenchOptions {
  /** In the server's coins. */
  balance?: number;
  settings?: Partial<BaccaratSettings>;
  /** Orders for the table before the player enters. */
  orders?: string[];
  isFirstVisit?: boolean;
}

/** Baccarat's real table against its real server on a phone. */
export class BaccaratBench extends GameBench<app.Game> {
  readonly notices: string[] = [];

  constructor({ balance = 100_000, settings, orders = ['quiet', 'noRates'], isFirstVisit = false }: BenchOptions = {}) {
    super({ server: baccarat, app, config: baccaratConfig, overrides: { ...settings }, balance });
    loadBlankArt(atlases);
    vi.spyOn(AvatarPicture.prototype, 'show').mockImplementation(() => {});
    stage.isMobilePage = true;
    Object.assign(AppInfo, { isRunAndroidAndIOS: true });
    Object.assign(AppInfo.preLoader.popUpController, { showPopupNotify: (text: string) => this.notices.push(text) });
    AppInfo.gameSetting.IsFirstJoinGame = isFirstVisit;
    for (const order of orders) this.order(order);
    this.enter();
  }

  /** In the server's coins. */
  get shownCoins(): number {
    return gameCoinsIn((this.find('txtCoin') as Text).text);
  }

  find(label: string): Container {
    return this.scene.getChildByLabel(label, true)!;
  }

  /** Holds a finger on an object for some seconds. As on the screen, nothing happens where touches are switched off. */
  tap(target: string | Container, seconds = 0): void {
    const node = typeof target === 'string' ? this.find(target) : target;
    if (!isReachable(node)) return;
    tapNode(node, () => this.pass(seconds));
  }

  order(order: string, more: Body = {}): void {
    orderTable({ game: baccarat.id, order, ...more }, this.portal);
  }

  /** Ends the betting, and the server sends this result. */
  deal(outcome: unknown): void {
    this.portal.outcomes.order(String(baccarat.id), outcome);
    this.order('close');
    this.pass(1 / 30);
  }

  reconnect(): void {
    this.room.leave(this.player);
    AppInfo.preLoader.kingReceiveController?.onConnected();
    this.enter();
  }
}
