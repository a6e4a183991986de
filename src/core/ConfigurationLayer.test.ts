import { expect, test } from 'vitest';
import { gameConfiguration } from './ConfigurationLayer.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';

test("a game's members go with it, and what the shell has set meanwhile stays", () => {
  Object.assign(PreLoaderConfig, { GameID: 500, MoneyRate: 10 });
  gameConfiguration.replace({ GameID: 416, Strings: { Exit: 'leave' } });
  expect(PreLoaderConfig).toMatchObject({ GameID: 416, MoneyRate: 10, Strings: { Exit: 'leave' } });
  PreLoaderConfig.MoneyRate = 20;
  gameConfiguration.replace({ GameID: 417 });
  expect(PreLoaderConfig).toMatchObject({ GameID: 417, MoneyRate: 20, Strings: undefined });
  gameConfiguration.replace({});
  expect(PreLoaderConfig).toMatchObject({ GameID: 500, MoneyRate: 20, Strings: undefined });
});
