/*
 * Checks that flipping one configuration value adds or removes exactly the listed parts of the
 * screen. A table gives, for each game and dotted key, the labels expected to change. The first
 * test opens a game, keeps the paths in sight as a baseline, then flips each key, opens the game
 * again, compares, and flips the key back. The configuration is one shared object, so a flip has
 * to be undone before the next key is tried. The second test watches the gift button in the same
 * way, but changes a faked reply about the player instead.
 */
import { expect, test, vi } from 'vitest';
import { isShown } from '../../../../test/benchParts.ts';
import { openSlot } from '../../../../test/everyGame.ts';
import { sights } from '../../../../test/sights.ts';
import type { SlotBench } from '../../../../test/slotBench.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { UserInfoClientWebHelper } from '../../../portal/features/UserInfoClientWebHelper.ts';
import type { PlayerRecord } from '../../../portal/features/UserInfoClientWebHelper.ts';

/**
 * Anchored at both ends, so only these exact labels count as an entrance and a longer label that
 * contains one does not.
 */
const ENTRANCE = /^(btnPlay|machine0)$/;
const NOTICES = ['CompoNotify', 'toastWinNotify'];
const SHARING = ['btnFB', 'btnMS'];

/** What an operator can switch, by its key in the game's configuration, and what is missing or new the other way round. */
const switches: Record<string, Record<string, string[]>> = {
  candy: {
    'CompoNotify.visible': ['BtnNotify', ...NOTICES],
    'CompoTop.BtnBuy.enable': ['btnBuy'],
    'ConfigButtonTop.BtnMail.Enable': ['btnMail'],
    'ConfigButtonTop.BtnOtherGame.Enable': ['new: a.nodeOther'],
    'ConfigButtonTop.BtnGuide.Enable': ['a.nodeGuide'],
    'ConfigButtonTop.BtnFB.Enable': ['btnFB'],
    'ConfigButtonTop.BtnGift.Enable': ['btnGift'],
    'ConfigButtonTop.BtnEvent.Enable': ['btnEvent'],
    EnableCoinJackpot: ['CompoCoinJackpot'],
    EnableCompoTopUser: ['CompoListUserOnline'],
    EnableLevel: ['levelBar'],
  },
  dedozir: {
    'ButtonBack.visible': ['btnHome'],
    'CompoNotify.visible': ['compoNotify'],
    'ConfigGameVisibleCompo.CompoShare': ['compoShare'],
  },
  diamond: {
    'CompoNotify.visible': ['BtnNotify', ...NOTICES],
    'CompoTop.BtnBuy.enable': ['btnBuy'],
    'ConfigButtonTop.BtnMail.Enable': ['btnMail'],
    'ConfigButtonTop.BtnEvent.Enable': ['btnEvent'],
    'ConfigButtonTop.BtnOtherGame.Enable': ['new: btnOtherGame'],
    'ConfigButtonTop.BtnFb.Enable': ['btnFB'],
    IsSkinPrimary: ['btnFB'],
    'ConfigButtonTop.BtnLevel.Enable': ['levelBar'],
  },
  goldenfang: { 'ListBtnShareVisible.isShow': ['compoGroupShare'], 'ButtonBack.visible': ['btnHome'] },
  indian: {
    'ButtonBack.visible': ['btnHome'],
    'CompoNotify.visible': NOTICES,
    'ListBtnShareVisible.isShow': SHARING,
    'CompoListNumRowBet.isShow': ['CompoListNumRowBet'],
    IsShowListBetCoin: ['BtnMucDat', 'new: BgMucDatCuoc'],
    EnableBonusGame: ['CompoBonusInfo'],
  },
  luckydragons: {
    'CompoNotify.visible': NOTICES,
    'ListBtnShareVisible.isShow': SHARING,
    'CompoListNumRowBet.isShow': ['btnGiamDongCuoc', 'btnTangDongCuoc', 'CompoListNumRowBet'],
    IsShowListBetCoin: ['BtnMucCuoc', 'new: BgMucDatCuoc'],
  },
  mono: {
    'ButtonBack.visible': ['btnHome'],
    'CompoNotify.visible': NOTICES,
    'ListBtnShareVisible.isShow': SHARING,
    'CompoListBetRow.isShow': ['CompoListBetRow', 'btnGiamDongCuoc', 'btnTangDongCuoc'],
    IsShowListBetCoin: ['CompoListBetCoin'],
  },
  super777: {
    'CompoNotify.visible': NOTICES,
    'CompoTop.BtnBuy.enable': ['btnBuy'],
    'CompoListNumRowBet.isShow': ['btnGiamDongCuoc', 'btnTangDongCuoc', 'CompoListNumRowBet'],
    EnableLevel: ['levelBar'],
    EnableOtherGame: ['new: a.nodeOther'],
    IsSkinPrimary: ['btnFB'],
  },
  thantai: {
    'CompoNotify.visible': NOTICES,
    'ListBtnShareVisible.isShow': SHARING,
    'CompoListNumRowBet.isShow': ['BtnNumLineUp', 'CompoListNumRowBet', 'new: BgSoDong'],
    IsShowListBetCoin: ['CompoSelectedBetCoin'],
  },
  v88: {
    'ButtonBack.visible': ['btnHome'],
    'ListBtnShareVisible.isShow': ['compoGroupShare'],
    EnableTurboBoot: ['BtnTurbo'],
    isShowBtnGuide: ['btnGuide'],
  },
};

/** By the labels that lead to them. */
function namesOn({ scene }: SlotBench): string[] {
  // What stands before the first ': ' of a sight is its path. Equal paths count once, and paths
  // with "scroll" in them, in upper or lower case, are left out of every comparison.
  const seen = sights(scene).map((sight) => sight.split(': ')[0]!);
  return [...new Set(seen.filter((path) => !/scroll/i.test(path)))];
}

/**
 * Gives the paths in sight past the entrance. The entrance is tapped only if it is shown, so a
 * game that opens without one goes straight on to the wait.
 */
function openAgain(bench: SlotBench): string[] {
  bench.comeBack();
  if (bench.scene.getChildrenByLabel(ENTRANCE, true).some(isShown)) bench.tap(ENTRANCE);
  // The waiting room fades for 0.4 seconds after Play, so the list is taken once that is over.
  bench.pass(0.5);
  return namesOn(bench);
}

/** Without what lies on something that is missing too. */
function missing(before: string[], now: string[]): string[] {
  // With before = a/b, a/b/c, a/d and now = a/d, both a/b and a/b/c are gone, but a/b/c lies on
  // a/b, so the answer is just "b". The slash in the prefix keeps a/bc from being taken for a part
  // of a/b. Swapping the arguments gives what is new.
  const gone = before.filter((path) => !now.includes(path));
  return gone
    .filter((path) => !gone.some((other) => path.startsWith(`${other}/`)))
    .map((path) => path.split('/').at(-1)!);
}

/**
 * Negates the value at a dotted key, so a second call restores a boolean. For
 * 'CompoTop.BtnBuy.enable' the walk goes through CompoTop to BtnBuy and flips `enable` there; a
 * key without dots is flipped on PreLoaderConfig itself. A missing owner throws, because Reflect
 * accepts only objects.
 */
function turn(key: string): void {
  const names = key.split('.');
  const last = names.pop()!;
  const owner = names.reduce<object>((record, name) => Reflect.get(record, name) as object, PreLoaderConfig);
  Reflect.set(owner, last, !Reflect.get(owner, last));
}

test.each(Object.entries(switches))(
  '%s: each switch of the configuration shows and hides what it stands for, and nothing else',
  async (name, keys) => {
    // One bench serves all keys of a game, and the baseline is taken through the same reopening as
    // the later lists, so that only the switch differs.
    const bench = await openSlot(name);
    const all = openAgain(bench);
    const seen = Object.keys(keys).map((key) => {
      turn(key);
      const now = openAgain(bench);
      turn(key);
      // Both directions are compared: a part that is off in the baseline turns up as "new: …", as
      // a.nodeOther does for candy.
      return [key, [...missing(all, now), ...missing(now, all).map((label) => `new: ${label}`)].toSorted()];
    });
    // Both sides are sorted, so the order in the table does not matter; toSorted copies, which
    // leaves shared lists such as NOTICES untouched.
    expect(Object.fromEntries(seen)).toEqual(
      Object.fromEntries(Object.entries(keys).map(([key, labels]) => [key, labels.toSorted()])),
    );
  },
);

test.each(['candy', 'super777'])('%s: the gift code button is there only during such an event', async (name) => {
  // Read by the fake at each call, so assigning it changes later replies without a new spy.
  let isEvent = true;
  // The spy has to be in place before the game opens. It replies at once, within the call itself.
  vi.spyOn(UserInfoClientWebHelper, 'LoadInfo').mockImplementation((onReply) =>
    onReply({ Code: 1, Message: '', Data: { IsEnableEventGiftCode: isEvent } as PlayerRecord }),
  );
  const bench = await openSlot(name);
  const seen = [true, false].map((value) => {
    isEvent = value;
    // The slash makes the whole last label match, not just its ending.
    return openAgain(bench).some((path) => path.endsWith('/btnGift'));
  });
  expect(seen).toEqual([true, false]);
});
