import { expect, test } from 'vitest';
import { dialogTexts } from './dialogs.ts';

test('the texts of the dialogs carry the same markup and numbers in every language', () => {
  const signs = (text: string): string[] => text.match(/<[^>]+>|\b[\d,]+\b/g) ?? [];
  expect(Object.keys(dialogTexts)).toHaveLength(98);
  for (const { km, en, th } of Object.values(dialogTexts)) {
    expect([signs(km).toSorted(), signs(th).toSorted()]).toEqual([signs(en).toSorted(), signs(en).toSorted()]);
  }
});
