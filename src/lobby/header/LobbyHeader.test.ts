import { expect, test, vi } from 'vitest';
import { mergeConfig } from '../../../sandbox/config/ConfigPart.ts';
import { preLoaderConfigParts } from '../../../sandbox/config/index.ts';
import { shownTexts, silent } from '../../../test/benchParts.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { LobbyHeader } from './LobbyHeader.ts';

vi.mock('../../net/resources/loadTexture.ts', () => ({ loadTexture: () => Promise.resolve(undefined) }));

test('the balance shows when it is known, and a record without a name and coins keeps it', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(ClientWebHelper, 'GetConfigServer').mockReturnValue();
  vi.stubGlobal('document', { cookie: '' });
  Object.assign(PreLoaderConfig, mergeConfig(preLoaderConfigParts, silent()));
  Object.assign(AppInfo, { setStyleVip() {}, loadAvatarLink() {}, loadAvatar() {} });
  const header = new LobbyHeader(silent());
  const shown = (): string => shownTexts(header.getChildByLabel('containerCoin')!).join();
  expect(shown()).toBe('');
  header.updateCoin(1500);
  header.updateDataLogin({ Vip: { Level: 0 } });
  expect(shown()).toBe('1.500');
  expect(shownTexts(header).join()).not.toMatch(/NaN|undefined/);
  header.clearLogout();
  expect(shown()).toBe('');
});
