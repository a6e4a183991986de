import { expect, test } from 'vitest';
import { keepConfiguration, restoreConfiguration } from './gameConfiguration.ts';
import { PreLoaderConfig } from './PreLoaderConfig.ts';

test('leaving a game takes its values and texts out again, and later changes of the shell stay', () => {
  Object.assign(PreLoaderConfig, { GameID: 500, MessagesConfig: { NoData: 'nothing' } });
  restoreConfiguration();
  PreLoaderConfig.MoneyRate = 10;
  keepConfiguration();
  PreLoaderConfig.GameID = 416;
  PreLoaderConfig.MessagesConfig!['NoData'] = 'no lines';
  keepConfiguration();
  restoreConfiguration();
  expect(PreLoaderConfig).toMatchObject({ GameID: 500, MoneyRate: 10, MessagesConfig: { NoData: 'nothing' } });
});
