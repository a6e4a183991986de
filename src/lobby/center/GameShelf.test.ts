import { expect, test, vi } from 'vitest';
import { passTweens } from '../../../test/passTweens.ts';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import type { PreLoaderPort } from '../../core/ports/shell.ts';
import { GameIcon } from './GameIcon.ts';
import { GameShelf } from './GameShelf.ts';

test('the arrow leads to the last game, also of an odd number', () => {
  AppInfo.preLoader = { soundController: { playButtonClick: vi.fn() } } as unknown as PreLoaderPort;
  AppInfo.gameSetting.language = { key: 'en' } as LanguageOption;
  const icons = Array.from({ length: 13 }, () => new GameIcon({ gameId: 426, texture: 'candy', size: 0 }, () => {}));
  const shelf = new GameShelf(icons);
  for (let i = 0; i < 5; i++) {
    shelf.getChildByLabel('btnGamesNext')!.emit('pointertap', {} as never);
    passTweens(1);
  }
  const middle = shelf.toLocal(icons.at(-1)!.getGlobalPosition()).x;
  expect(middle + GameIcon.WIDTH / 2).toBeLessThan(AppInfo.appRealWidth);
});
