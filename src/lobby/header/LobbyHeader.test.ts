import { expect, test, vi } from 'vitest';
import { mergeConfig } from '../../../sandbox/config/ConfigPart.ts';
import { preLoaderConfigParts } from '../../../sandbox/config/index.ts';
import { shownTexts, silent } from '../../../test/benchParts.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import { LobbyHeader } from './LobbyHeader.ts';

vi.mock('../../net/resources/loadTexture.ts', () => ({ loadTexture: () => Promise.resolve(undefined) }));

test('a record without a name and coins keeps the balance', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(ClientWebHelper, 'GetConfigServer').mockReturnValue();
  vi.stubGlobal('document', { cookie: '' });
  Object.assign(PreLoaderConfig, mergeConfig(preLoaderConfigParts, silent()));
  Object.assign(AppInfo, { setStyleVip() {}, loadAvatarLink() {}, loadAvatar() {} });
  const header = new LobbyHeader(silent());
  header.updateCoin(1500);
  header.updateDataLogin({ Vip: { Level: 0 } });
  expect(shownTexts(header)).toContain('1.500');
  expect(shownTexts(header).join()).not.toMatch(/NaN|undefined/);
});
