import { describe, expect, test } from 'vitest';
import { Random } from '../../../../sandbox/Random.ts';
import { looseCardsAfter } from './HintAdvisor.ts';
import { beats } from './judge.ts';
import { catalogueOf, distinct } from './searches.ts';
import { ascending, DECK_SIZE, without } from './shapes.ts';
import type { Cards } from './shapes.ts';
import { TienLenRules } from './TienLenRules.ts';

const cards = (text: string): number[] => text.split(' ').filter(Boolean).map(Number);
const written = (moves: readonly Cards[]): string => moves.map((move) => move.join(' ')).join(', ');

function against(previous: Cards, hand: Cards): TienLenRules {
  const rules = new TienLenRules();
  rules.setCardsPrevious(previous);
  rules.setMyCards(hand);
  rules.getAvailability();
  return rules;
}

/** Hands from the low half of the deck have many combinations. */
function randomHands(count: number): [Cards, Cards][] {
  const random = new Random(7);
  return Array.from({ length: count }, (_, i) => {
    const deck = random.shuffle([...Array(DECK_SIZE).keys()].slice(i % 2 ? 0 : 22));
    return [ascending(deck.slice(0, 13)), ascending(deck.slice(13, 26))];
  });
}

describe('playable moves', () => {
  test.each([
    ['bombs come before higher twos', '48', '0 1 4 5 8 9 13 20 30 49 51', '0 1 4 5 8 9, 49, 51'],
    ['three pairs do not bomb an ace', '44', '0 1 4 5 8 9 45', '45'],
    ['the suit of the top card decides between pairs', '20 22', '21 23 24 25 26 40', '21 23, 24 25, 25 26'],
    [
      'a pair of twos falls to four pairs and four of a kind',
      '48 49',
      '4 5 8 9 12 13 16 17 18 19 50 51',
      '4 5 8 9 12 13 18 19, 4 5 8 9 12 13 16 19, 4 5 8 9 12 13 16 18, 4 5 8 9 12 13 17 19, 4 5 8 9 12 13 17 18, ' +
        '16 17 18 19, 50 51',
    ],
    ['three pairs fall to the lowest four of a kind', '20 21 24 25 28 29', '0 1 2 3', '0 1 2 3'],
    [
      'straights come before their suit variants',
      '9 13 18',
      '10 12 14 19 21 22 24',
      '10 14 19, 14 19 22, 19 22 24, 10 12 19, 12 19 22, 14 19 21, 12 19 21, 19 21 24',
    ],
    ['a variant must still end above the previous straight', '9 14 17', '8 12 16 18 19', '8 12 19, 8 12 18'],
    [
      'pair sequences need consecutive ranks',
      '0 1 4 5',
      '8 9 10 12 13 20 21 24 25',
      '9 10 12 13, 20 21 24 25, 8 10 12 13, 8 9 12 13',
    ],
    ['a straight flush falls only to a higher one', '9 13 17', '8 10 12 14 16 18 22', '10 14 18, 14 18 22'],
    ['a straight flush under three higher cards is found', '2 6 10 14', '8 9 12 13 16 17 20', '8 12 16 20'],
    ['nothing beats a play without a shape', '0 9', '20 21 48', ''],
  ])('%s', (_name, previous, hand, moves) => {
    expect(written(against(cards(previous), cards(hand)).moves)).toBe(moves);
  });

  test('a tap proposes the last move that holds the card, and hints wrap around and begin anew with each turn', () => {
    expect(against(cards('9 13 18'), cards('10 12 14 19 21 22 24')).getSuggestions(12)).toEqual([12, 19, 21]);
    const rules = against([44], [0, 49, 51]);
    expect(written([1, 2, 3].map(() => rules.getCardsAvailable()))).toBe('49, 51, 49');
    rules.getAvailability();
    expect(rules.getCardsAvailable()).toEqual([49]);
  });

  test('the judge accepts every offered move, and a hand has a move whenever its catalogue beats the play', () => {
    for (const [hand, other] of randomHands(60)) {
      const engine = new TienLenRules();
      const own = Object.values(engine.collective(hand)).flat();
      for (const previous of Object.values(engine.collective(other)).flatMap((moves) => moves.slice(-2))) {
        const rules = against(previous, hand);
        expect(written(rules.moves.filter((move) => !beats(move, previous)))).toBe('');
        if (own.some((move) => beats(move, previous))) expect(rules.hasCardsAvailable()).toBe(true);
      }
    }
  });
});

test.each([
  ['pairs whose ranks jump', '0 1 8 9', '', false],
  ['one card twice', '4 4', '', false],
  ['a straight through a two', '40 44 48', '', false],
  ['three pairs on a pair of twos', '0 1 4 5 8 9', '48 49', false],
  ['a longer straight', '8 13 16 20', '0 5 8', false],
  ['a flush on an ordinary straight', '4 8 12', '0 5 9', true],
  ['the two lowest suits of a rank in a sequence', '8 9 12 13', '0 1 4 5', true],
])('the judge rules on %s', (_name, play, previous, isLegal) => {
  expect(beats(cards(play), cards(previous))).toBe(isLegal);
});

describe('the advisor', () => {
  const hand = cards('0 5 9 10 14 18 22 30 31 40 44 45 49');

  test.each([
    ['9', '9 14 18 22'],
    ['0', '0 5 10'],
    ['30', '30 31'],
    ['40', ''],
    ['0 30', ''],
  ])('completes the selection %s to "%s"', (selected, pick) => {
    expect(new TienLenRules().getGuess(cards(selected), hand).join(' ')).toBe(pick);
  });

  test('sees the same moves in the same order in its lean catalogue', () => {
    const held = [...Array(13).keys()];
    const [whole, lean] = [catalogueOf(held).straight, catalogueOf(held, true).straight];
    expect(written(distinct(lean))).toBe(written(distinct(whole)));
    expect(lean.length).toBeLessThan(whole.length / 2);
  });

  test('counts as loose exactly the cards that are in no move of the catalogue', () => {
    for (const [held] of randomHands(200)) {
      const move = held.slice(4, 7);
      const rest = without(held, move);
      const covered = Object.values(new TienLenRules().collective(rest)).flat(2);
      expect(looseCardsAfter(held, move)).toBe(without(rest, covered).length);
    }
  });
});
