/*
 * Checks that `mergeConfig` joins lists without doubles, lets later values win and hands the
 * servers' addresses to parts that are functions.
 */
import { expect, test } from 'vitest';
import { mergeConfig } from './ConfigPart.ts';

test('parts fill each other up and stay as they were', () => {
  const servers = { master: 'a:1', games: 'a:2' } as Parameters<typeof mergeConfig>[1];
  const lobby = { Resources: { Atlas: ['Lobby.json'], Sounds: [] as string[] }, Rate: 1 };
  const merged = mergeConfig(
    [lobby, { Resources: { Atlas: ['Lobby.json', 'Chat.json'] }, Rate: 2 }, ({ games }) => ({ slot: { at: games } })],
    servers,
  );
  expect(merged).toEqual({
    Resources: { Atlas: ['Lobby.json', 'Chat.json'], Sounds: [] },
    Rate: 2,
    slot: { at: 'a:2' },
  });
  // Had the merge grown the first part's own list, `Chat.json` would show up here.
  expect(lobby.Resources.Atlas).toEqual(['Lobby.json']);
});
