import { gsap } from 'gsap';
import type { Container } from 'pixi.js';
import { expect, test } from 'vitest';
import { prepareWidgets } from '../../../test/loadBlankArt.ts';
import { passTweens } from '../../../test/passTweens.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { LanguageMenu } from '../header/LanguageMenu.ts';
import { LanguageSelectorLogin } from './LanguageSelectorLogin.ts';

const tap = (node: Container): void => void node.emit('pointertap', {} as never);

test('a tap closes a list of languages that is still opening, and the next one opens it again', () => {
  gsap.ticker.remove(gsap.updateRoot);
  prepareWidgets();
  const option = { key: 'en', name: 'English', keyName: '', image: '', path: '', fileName: 'en' };
  Object.assign(PreLoaderConfig, { languageConfig: {}, LanguageOptionConfig: [option] });
  const menu = new LanguageMenu();
  const selector = new LanguageSelectorLogin();
  const box = selector.getChildByLabel('language')!;
  const isOpen = (): boolean[] => [menu.visible, box.getChildByLabel('languages')!.visible];
  for (let round = 0; round < 2; round++) {
    menu.show();
    tap(box);
    passTweens(0.1);
    expect(isOpen()).toEqual([true, true]);
    tap(menu.children[0]!);
    tap(box);
    passTweens(1);
    expect(isOpen()).toEqual([false, false]);
  }
});
