/*
 * Stages each sort of catch as a looping script: fish enter on level paths, and after a wait the
 * first player in the table's list gets the catch or the news of it. Some scenes go through the
 * real catching code, others only send the reply that shows a reward. Fish ids and running totals
 * live in the closure of the running scene, so two tables never share them, and they survive from
 * one round to the next.
 */
import { CatchReplies } from '../../../../src/net/protocol/fish/catchReplies.ts';
import { BanCaConstants } from '../../../../src/rules/fish/BanCaConstants.ts';
import { BOMB, GIFT_BOX } from '../../../../src/rules/fish/fishTypes.ts';
import { writeGift } from '../../../../src/rules/fish/gifts.ts';
import { skillsOf } from '../arsenal/SkillMeter.ts';
import type { FishTable } from '../FishTable.ts';
import { openGiftBox } from '../giftBox.ts';
import { catchFish, chainFish } from '../hits.ts';
import type { ThreePoints } from './paths.ts';
import { toMe } from './Scene.ts';
import type { Scene } from './Scene.ts';
import { script } from './script.ts';

/** Milliseconds until a gift appears. */
const SUSPENSE = 2000;
const SMALL = [0, 1, 2, 3, 4, 5, 6, 7];
const { COIN, CARD, FREE_BULLET, SPEED_BULLET, DOUBLE_BULLET, JACKPOT, LUCKY_SPIN } =
  BanCaConstants.GIFT_BOX_REWARD_TYPE;

/** From the left edge to the right, at this height. */
const level = (y: number, ahead = 0): ThreePoints => [
  { x: ahead - 160, y },
  { x: ahead + 640, y },
  { x: ahead + 1440, y },
];

/**
 * Spreads the shoal over four rows, each fish 30 further ahead than the one before. Type 5 starts
 * at y 170 + 110 = 280 and x 150 - 160 = -10.
 */
const sendShoal = (table: FishTable): void =>
  SMALL.forEach((type, i) => void table.addFish(type, level(170 + (i % 4) * 110, i * 30)));

/** The player catches it with the gun in hand. */
const giveCatch = (table: FishTable, id: number): void =>
  toMe(table, (player) => catchFish(table, player, id, skillsOf(table, player).power))();

/** A fish among others, which is caught in the middle. */
const caught =
  (type: number, seconds = 7): Scene =>
  (table) => {
    // Set anew in each round by the cue that adds the fish, so that cue must stay before the one
    // that catches it.
    let id = 0;
    return script(
      [0.5, () => sendShoal(table)],
      [0.1, () => (id = table.addFish(type, level(340)))],
      [seconds, () => giveCatch(table, id)],
      [8],
    );
  };

/** With three of its kind around it. */
const redFish: Scene = (table) => {
  let id = 0;
  return script(
    [0.5, () => sendShoal(table)],
    [0.1, () => (id = table.addFish(8, level(330), true))],
    [1, () => [180, 330, 500].forEach((y, i) => void table.addFish(8, level(y, 60 * i)))],
    [5, () => giveCatch(table, id)],
    [10],
  );
};

const giftBox: Scene = (table) => {
  let id = 0;
  const open = toMe(table, (player) => {
    // A player may have caught it already.
    if (!table.sea.get(id)) return;
    // The box leaves the sea before it is opened, so a later look-up of its id finds nothing and
    // it can't be opened twice here.
    table.sea.remove(id);
    openGiftBox(table, player, id, 5000, 'សំណាងល្អ!');
  });
  return script([0.5, () => (id = table.addFish(GIFT_BOX, level(400)))], [6, open], [6]);
};

/** One of each sort. Only coins are paid by the server itself. */
const gifts: Scene = (table) => {
  // Only builds the action for a cue: nothing is paid or told until the script runs it, and
  // nothing happens then if the table has no players.
  const give = (type: number, value: number, extra?: number) =>
    toMe(table, (player) => {
      if (type === COIN) player.pay(value);
      if (type === FREE_BULLET) player.shootFree(value, SUSPENSE);
      const gift = writeGift({ type, value, message: '', extra });
      table.tellAll(CatchReplies.gift, {
        seat: table.seatOf(player),
        fishId: 0,
        fishType: GIFT_BOX,
        extra: { gift },
      });
    });
  // A wait stands before its action, so the 12 in front of the speed gift is the time left to the
  // free shots.
  return script(
    [1, () => sendShoal(table)],
    [1, give(COIN, 8000)],
    [7, give(CARD, 10_000)],
    [7, give(FREE_BULLET, 8000)],
    [12, give(SPEED_BULLET, 8000, 2)],
    [12, give(DOUBLE_BULLET, 8000, 3)],
    [12, give(JACKPOT, 1)],
    [7, give(LUCKY_SPIN, 1)],
    [7],
  );
};

/** Lightning ties four fish together. */
const chain: Scene = (table) => {
  let fish: number[] = [];
  // Each call takes the first of the four that is still in the sea, and does nothing once all are
  // gone.
  const tie = toMe(table, (player) => {
    // A player may have caught some of them.
    const tied = fish.find((id) => table.sea.get(id));
    // Compared with undefined, not tested for truth, so that an id of 0 would count too.
    if (tied !== undefined) chainFish(table, player, tied, skillsOf(table, player).power);
  });
  // Heights are 180, 290, 400 and 510. The ties come 6.5, 7.5, 8.9 and 10.3 seconds into the
  // round.
  return script(
    [0.5, () => (fish = [4, 6, 8, 11].map((type, i) => table.addFish(type, level(180 + i * 110, i * 60))))],
    [6, tie],
    [1, tie],
    [1.4, tie],
    [1.4, tie],
    [7],
  );
};

/** Gems and tickets, in turns. */
const tokens: Scene = (table) => {
  // These totals aren't reset when the script repeats: gems are told as 5 and 10 in the first
  // round, then 15 and 20.
  let [gems, tickets] = [0, 0];
  const giveGems = toMe(table, (player) =>
    table.tellAll(CatchReplies.gems, { seat: table.seatOf(player), count: (gems += 5) }),
  );
  const giveTickets = toMe(table, ({ id }) =>
    table.tellAll(CatchReplies.tickets, { userId: id, won: 2, count: (tickets += 2) }),
  );
  return script([2, giveGems], [1, giveTickets], [3, giveGems], [2, () => sendShoal(table)]);
};

const levelUp: Scene = (table) => {
  // Counts the rounds, because the player's own level isn't changed here: level 3 is told as 4,
  // then 5. The award is paid before the news reads the coins.
  let levels = 0;
  const rise = toMe(table, (player) => {
    player.pay(2000);
    const news = { userId: player.id, level: player.level + ++levels, award: 2000, money: player.coins };
    table.tellAll(CatchReplies.levelUp, news);
  });
  return script([1, () => sendShoal(table)], [2, rise], [12]);
};

/** What each sort of catch looks like, by its name. */
export const catchScenes: Record<string, Scene> = {
  'catch-bomb': caught(BOMB),
  'catch-red': redFish,
  'catch-stun': caught(17, 8),
  'catch-freeze': caught(18, 8),
  'catch-coins': caught(15),
  'catch-big': caught(20, 8),
  'catch-super': caught(21, 8),
  'catch-box': giftBox,
  'catch-gifts': gifts,
  'catch-chain': chain,
  'catch-tokens': tokens,
  'level-up': levelUp,
};
