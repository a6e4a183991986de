import { expect, test } from 'vitest';
import { pagesApi } from '../api/pages.ts';
import { Portal } from '../Portal.ts';
import { dialogTexts } from '../lang/dialogs.ts';
import { siteOf } from './Site.ts';

test('a purchase is paid out once, however often the phone reports it', () => {
  const portal = new Portal(1);
  const player = siteOf(portal).welcome({});
  const before = portal.wallet.balance(player.id);
  const data = { ProductID: 'coins_small', TokenIAP: 'receipt', Transaction: {}, PackageName: '' };
  const call = { portal, signIn: { player } as never, data, envelope: {} };
  expect([pagesApi.PurchaseIapInstant(call), pagesApi.PurchaseIapInstant(call)]).toEqual([
    { GoldReal: before + 1_000_000 },
    { GoldReal: before + 1_000_000 },
  ]);
});

test('the texts of the dialogs carry the same markup and numbers in every language', () => {
  const signs = (text: string): string[] => text.match(/<[^>]+>|\b[\d,]+\b/g) ?? [];
  expect(Object.keys(dialogTexts)).toHaveLength(98);
  for (const { km, en, th } of Object.values(dialogTexts)) {
    expect([signs(km).toSorted(), signs(th).toSorted()]).toEqual([signs(en).toSorted(), signs(en).toSorted()]);
  }
});
