import { expect, test } from 'vitest';
import { PreLoaderConfig } from '../PreLoaderConfig.ts';
import { messageText } from '../texts.ts';
import type { BuiltInTexts } from './builtInText.ts';
import { english } from './english.ts';
import { vietnamese } from './vietnamese.ts';

test("the portal's text comes first, then the app's own", () => {
  PreLoaderConfig.MessagesConfig = { ButtonBack: { toolTip: 'Home' }, SpamChat: '' };
  expect(
    ['ButtonBack.toolTip', 'ButtonBack.confirmMessage', 'SpamChat', 'txtAnswerYes', 'LogoutMessage'].map((key) =>
      messageText(key),
    ),
  ).toEqual(['Home', 'Do you want to leave?', '', 'Agree', '']);
});

/** "ButtonBack.toolTip" for a text in a group. */
const flat = (texts: BuiltInTexts): Map<string, string> =>
  new Map(
    Object.entries(texts).flatMap(([key, text]) =>
      typeof text === 'object'
        ? Object.entries(text).map(([member, one]): [string, string] => [`${key}.${member}`, one])
        : [[key, String(text)]],
    ),
  );

test('no text of one language stands twice where the other language has two, and both name the same values', () => {
  const [own, other] = [flat(english), flat(vietnamese)];
  const twice = (texts: Map<string, string>, others: Map<string, string>): string[] =>
    [...texts].flatMap(([key, text]) => {
      const [first] = [...texts].find(([, earlier]) => earlier === text)!;
      return text && others.get(first) !== others.get(key) ? [`${first} ${key}`] : [];
    });
  expect(twice(other, own)).toEqual([]);
  expect(twice(own, other)).toEqual([
    'BetMessage txtBet',
    'ListGameName.SAM ListLabelInGame.SAM',
    'lblInvite txtLabelBtnRuChoi',
  ]);
  const valuesIn = (text = ''): string => (text.match(/\{\d\}/g) ?? []).toSorted().join();
  const known = [...own].filter(([key]) => other.has(key));
  expect(known.filter(([key, text]) => valuesIn(text) !== valuesIn(other.get(key)))).toEqual([]);
});
