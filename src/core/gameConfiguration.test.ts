import { expect, test } from 'vitest';
import { keepConfiguration, restoreConfiguration } from './gameConfiguration.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';

test('leaving a game takes its values, texts and own keys out again, and changes of the shell stay', () => {
  Object.assign(PreLoaderConfig, { GameID: 500, MessagesConfig: { NoData: 'nothing' } });
  restoreConfiguration();
  PreLoaderConfig.MoneyRate = 10;
  const first = { GameID: 416, isHome: true };
  keepConfiguration(first);
  Object.assign(PreLoaderConfig, first, { Strings: { Exit: 'leave' } });
  PreLoaderConfig.MessagesConfig!['NoData'] = 'no lines';
  const second = { GameID: 417, BetLines: [1, 20] };
  keepConfiguration(second);
  Object.assign(PreLoaderConfig, second, { miniGameConfig: {} });
  restoreConfiguration();
  expect(PreLoaderConfig).toMatchObject({ GameID: 500, MoneyRate: 10, MessagesConfig: { NoData: 'nothing' } });
  expect(PreLoaderConfig).toHaveProperty('miniGameConfig');
  for (const key of ['isHome', 'BetLines', 'Strings']) expect(PreLoaderConfig).not.toHaveProperty(key);
});
