import type { WebSocket } from 'ws';
import { JSONKeysCore } from '../../src/net/protocol/JSONKeys.ts';
import { SystemAction, VariableKeys } from '../../src/net/protocol/open-values.ts';
import type { SystemEvents, UserArray, Variable } from '../../src/net/protocol/open-values.ts';
import { RequestKeys } from '../../src/net/protocol/RequestKeys.ts';
import type { Player } from '../Players.ts';
import type { Portal } from '../Portal.ts';
import type { Body } from './Game.ts';
import { sendJson } from './sendJson.ts';

/** A player in a room of a game. */
export class GamePlayer {
  /** 0 for those who only watch. */
  seat = 1;

  constructor(
    readonly player: Player,
    private readonly socket: WebSocket,
    private readonly portal: Portal,
  ) {}

  get id(): number {
    return this.player.id;
  }

  get balance(): number {
    return this.portal.wallet.balance(this.id);
  }

  /** False, and nothing taken, when the player has less. */
  take(amount: number): boolean {
    return this.portal.wallet.take(this.id, amount);
  }

  pay(amount: number): void {
    this.portal.wallet.pay(this.id, amount);
  }

  /** One of the game's own commands. */
  send(cmd: number, body: Body = {}): void {
    this.sendCommand(RequestKeys.GAME, { cmd, ...body });
  }

  sendCommand(command: string | number, params: Body): void {
    sendJson(this.socket, JSONKeysCore.EXTENSIONS_CONTROLLER_ID, 0, { c: command, p: params });
  }

  sendEvent<A extends keyof SystemEvents>(action: A, event: SystemEvents[A]): void {
    sendJson(this.socket, JSONKeysCore.SYSTEM_CONTROLLER_ID, SystemAction[action], event);
  }

  toArray(): UserArray {
    const { id, email, displayName, level, vip, avatar } = this.player;
    const variables: Variable[] = [
      [VariableKeys.USER_ID, 0, id],
      [VariableKeys.NICK_NAME, 0, displayName],
      [VariableKeys.COIN, 0, this.balance],
      [VariableKeys.LEVEL, 0, level],
      [VariableKeys.VIP_LEVEL, 0, vip],
      [VariableKeys.USER_TYPE, 0, 0],
      [VariableKeys.EMOTION_PATH, 0, avatar],
    ];
    return [id, email, 0, this.seat, variables];
  }

  disconnect(): void {
    this.socket.close();
  }
}
