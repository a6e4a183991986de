// The drawing kit: everything that a table of frames needs.
//
// A recipe (`Draw`) paints into a box: `(ctx, w, h) => void`. The kit's functions make recipes, so pictures are put
// together from parts:
//
//   import type { AtlasTable } from '../../../art/kit.ts';
//   import { button, coin, frame, gem, glowing, layers, numbered, panel, text, within } from '../../../art/kit.ts';
//
//   export const atlases: AtlasTable = {
//     AtlasMyGame: {
//       btnSpin: frame(200, 80, button({ color: 'green', label: 'Spin' })),        // name without ".png", size, recipe
//       btnSpinDown: frame(200, 80, button({ color: 'green', label: 'Spin', press: 'down' })),
//       prize: frame(120, 120, panel(), within(0.2, 0.2, 0.6, 0.6, coin())),       // recipes paint over each other
//       ...numbered('coinTurn', 20, 60, 60, (phase) => coin(phase)),               // coinTurn0001 to coinTurn0020
//     },
//   };
//
// 1. A game exports its table from `games/NAME/art/index.ts` and names it in its `GameModule`. Art of the lobby or of
//    several games goes into `atlases/NAME.ts`, with a line in `atlases/index.ts`. A drawing stays in its game until a
//    second one needs it: every edit behind this file repaints all atlases that import it.
// 2. Look at it: `node sandbox/art/sheet.mjs NAME/AtlasMyGame /tmp/sheet.png`.
// 3. Texts that follow the player's language belong into the app, not into a picture.
//
// What should look round and precious is painted flat and then lit: `relief({ round: 12, metal: 0.8 }, draw)` of
// `kit/relief.ts`. Figures that move are put together from lit parts (`part` of `kit/seaParts.ts`, heads of
// `kit/heroHead.ts`, arms and tails of `kit/limbs.ts`); fire and explosions are in `kit/burst.ts`. `repeated` lets many
// names share few pictures, and `large` packs figures without the air around them.
//
// A person is a record of skin, hair, clothes and so on: `portrait({ skin: '#f4c8a8', hair: '#2a1410', … })`. Faces,
// hair, hats and hands are formed from round solids and lit (`clay` of `kit/people/clay.ts`). So is everything else that
// lives: `games/mono/art/dog.ts` is a short example.
//
// Single pictures (`pictures/`) and skeletons (`skeletons/`) work the same way. Sounds and bitmap fonts need no table:
// they follow from their names (`soundFiles.ts`, `bitmapFontFiles.ts`). Everything is made when it is first asked for
// and kept in `node_modules/.cache/art` until its recipe changes.
export * from './frames.ts';
export * from './kit/badges.ts';
export * from './kit/bars.ts';
export * from './kit/beasts.ts';
export * from './kit/buttons.ts';
export * from './kit/cards.ts';
export * from './kit/classics.ts';
export * from './kit/coins.ts';
export * from './kit/color.ts';
export * from './kit/combine.ts';
export * from './kit/dice.ts';
export * from './kit/dragonFace.ts';
export * from './kit/effects.ts';
export * from './kit/fish.ts';
export * from './kit/fruits.ts';
export * from './kit/gems.ts';
export * from './kit/glyphs.ts';
export * from './kit/halls.ts';
export * from './kit/lands.ts';
export * from './kit/pagoda.ts';
export * from './kit/paint.ts';
export * from './kit/panels.ts';
export * from './kit/people/avatars.ts';
export * from './kit/people/heroes.ts';
export { portrait } from './kit/people/person.ts';
export type { Person } from './kit/people/person.ts';
export * from './kit/phoenix.ts';
export * from './kit/reelCabinet.ts';
export * from './kit/reelSymbols.ts';
export * from './kit/ribbons.ts';
export * from './kit/seaFloor.ts';
export * from './kit/seaCharms.ts';
export * from './kit/seaLife.ts';
export * from './kit/shellfish.ts';
export * from './kit/slotBar.ts';
export * from './kit/slotHud.ts';
export * from './kit/species.ts';
export * from './kit/templeNight.ts';
export * from './kit/text.ts';
export * from './kit/treasure.ts';
export * from './kit/weapons.ts';
export * from './kit/whales.ts';
