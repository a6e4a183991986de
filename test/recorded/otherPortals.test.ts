/*
 * Plays the prize wheel and two mini games under settings that differ from the default ones. The
 * wheel tests pass their settings to playAtTable, while the mini games are opened from the lobby
 * with a Recorder of their own. An outcome is ordered before the spin that uses it.
 */
import { overrideConfig } from '../../sandbox/config/ConfigPart.ts';
import { defaultSkin } from '../../sandbox/games/minigames/config.ts';
import { Configs } from '../../src/core/Configs.ts';
import { GameId } from '../../src/net/protocol/gameIds.ts';
import { playAtTable } from './playAtTable.ts';
import { Recorder } from './Recorder.ts';
import { miniSubjects, wheelSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const SPIN = 'ButtonSpinRotation';

visitTest("the prize wheel of another portal's skin", 'luckyspin-skin.txt', wheelSubjects, () =>
  playAtTable(
    {
      game: GameId.LUCKY_SPIN,
      before: [],
      steps: [{ result: 6 }, SPIN, 14, 'popupNotifyWin', { result: 'miss' }, SPIN, 10, 'btnLeaveGame'],
    },
    { config: { Skin: { UseSkinId: 2, Ombrel: { ID: 1, PathToResource: 'ombrel/' } } } },
  ),
);

// The first spin has nothing chosen and brings up a popup that has to be closed before an item is
// picked.
visitTest('the prize wheel where a prize is chosen first', 'luckyspin-choice.txt', wheelSubjects, () =>
  playAtTable(
    {
      game: GameId.LUCKY_SPIN,
      before: [],
      steps: [
        SPIN,
        'btnClose over:item2 item2 over:item3 over:item2 item3 over:btnShowRank',
        { result: 3 },
        SPIN,
        14,
        'popupNotifyWin',
        // The next match begins with no choice.
        4,
        'item1',
        { result: 'miss' },
        SPIN,
        14,
        'btnLeaveGame',
      ],
    },
    { config: { luckySpinConfig: { isEnableBetting: true } } },
  ),
);

/** The lobby around the games, and what it asks for. */
const NOISE = /\/Lobby\/|iconMiniGame\d|web |master/;

/**
 * Takes GeneralConfig out of the default skin, so that only the mini poker entry puts it back and
 * mini slot goes by its own UseSkin.
 */
const { GeneralConfig: plain, ...pictures } = defaultSkin;

for (const [icon, game, id, results, whose, skin] of [
  ['iconSlot', 'miniSlot', GameId.MINI_SLOT, ['nothing', 'manyLines'], 'its own', { MiniSlotConfig: { UseSkin: 2 } }],
  ['iconPoker', 'miniPoker', GameId.MINI_POKER, ['nothing', 'FULL_HOUSE'], "the portal's", { GeneralConfig: plain }],
] as const) {
  visitTest(`${game} in the plain skin, which is ${whose}`, `${game}-skin.txt`, miniSubjects, async () => {
    const visit = await Recorder.atSignIn({ noise: NOISE });
    // Done between the start and the sign-in, so that the lobby opens with these settings. `skin`
    // is spread last, and its parts replace any of the same name in `pictures`.
    overrideConfig(Configs as never, { ...pictures, ...skin });
    await visit.signIn();
    const { portal } = visit.bench;
    await visit.tapAll('miniGameButton', `mini_${icon}`);
    for (const result of results) {
      portal.outcomes.order(String(id), result);
      await visit.tap(`${game}Spin`, 11);
    }
    await visit.tap(`${game}Close`, 2);
    return visit;
  });
}
