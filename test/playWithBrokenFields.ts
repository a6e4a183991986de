import type { Container } from 'pixi.js';
import { expect, vi } from 'vitest';
import type { Body } from '../sandbox/gameServer/Game.ts';
import type { GamePlayer } from '../sandbox/gameServer/GamePlayer.ts';
import { shownTexts } from './benchParts.ts';
import { BROKEN_VALUES } from './damage.ts';

interface Table {
  /** The player's connection, or the prototype of all where each reconnect makes a new one. */
  player: GamePlayer;
  scene(): Container;
  /** Stakes, and lets the result be shown. */
  playRound(): void;
  reconnect(): void;
}

/** Plays one round for each broken value of each field that the server sends in a round. */
export function playWithBrokenFields(table: Table): void {
  // oxlint-disable-next-line typescript/unbound-method
  const send = table.player.sendCommand;
  const spy = vi.spyOn(table.player, 'sendCommand');
  table.playRound();
  const fields = new Set(spy.mock.calls.flatMap(([, body]) => Object.keys(body)));
  fields.delete('cmd');
  expect(fields.size).toBeGreaterThan(2);
  for (const field of fields) {
    for (const value of BROKEN_VALUES) {
      const damaged = (body: Body): Body => (field in body ? { ...body, [field]: value } : body);
      spy.mockImplementation(function (this: GamePlayer, command, body) {
        send.call(this, command, damaged(body));
      });
      const what = `${field}: ${JSON.stringify(value)}`;
      expect(() => table.playRound(), what).not.toThrow();
      expect(shownTexts(table.scene()).join(' '), what).not.toMatch(/NaN|undefined/);
      spy.mockImplementation(send);
      table.reconnect();
    }
  }
}
