import { expect, test } from 'vitest';
import { LobbyBench } from './lobbyBench.ts';

test('a portal that never asks for the language and has no texts in its configuration uses the language file', async () => {
  const bench = await LobbyBench.start({ enableCompoLanguage: false });
  expect(bench.texts).toContain('PLAY NOW');
});

test('the texts of a configuration that has them are used as they stand', async () => {
  const bench = await LobbyBench.start({ enableCompoLanguage: false, languageConfig: { key_text_play_now: 'Go' } });
  expect(bench.texts).toContain('GO');
});
