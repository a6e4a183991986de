import { expect, test } from 'vitest';
import { GameId } from '../../../src/net/protocol/gameIds.ts';
import { digestOf } from '../../fairness.ts';
import { Refused } from '../../gameServer/Game.ts';
import { Portal } from '../../Portal.ts';
import { topUp } from '../../site/topUp.ts';
import { TicketOffice } from './TicketOffice.ts';

function setUp(vip = 0) {
  const portal = new Portal(1);
  return { portal, office: TicketOffice.of(portal), player: portal.players.create({ vip }) };
}

test.each([
  { tier: 1, winsIn220: 35 },
  { tier: 2, winsIn220: 10 },
  { tier: 3, winsIn220: 4 },
])('tier $tier wins $winsIn220 of 220 draws, each on the board that its digest sealed', ({ tier, winsIn220 }) => {
  const { office, player } = setUp(3);
  const draws = 22_000;
  office.setTickets(player, draws);
  let [wins, forged] = [0, 0];
  for (let digest; (digest = office.ticket(player).ArrMD5);) {
    office.chooseTier(player, tier);
    let end;
    for (let index = 0; !end; index++) end = office.pick(player, index).end;
    wins += Number(end.IsWin);
    forged += Number(digestOf(end.KeyText) !== digest || !end.KeyText.startsWith(end.ArrResult.join('')));
  }
  expect(forged).toBe(0);
  expect(wins / ((draws * winsIn220) / 220)).toBeCloseTo(1, 0.5);
});

test('requests against the rules are refused and spend nothing', () => {
  const { office, player } = setUp();
  const { TicketID, ArrMD5 } = office.ticket(player);
  const expectRefused = (...requests: (() => unknown)[]) =>
    requests.forEach((request) => expect(request).toThrow(Refused));
  expectRefused(
    () => office.pick(player, 0),
    () => office.chooseTier(player, 3),
    () => office.chooseTier(player, 9),
    () => office.checkTicket(player, TicketID, 'another digest'),
    () => office.checkTicket(player, 1, ArrMD5),
  );
  office.chooseTier(player, 1);
  office.pick(player, 4);
  expectRefused(
    () => office.chooseTier(player, 2),
    ...[4, 12, -1, 0.5, '1'].map((index) => () => office.pick(player, index)),
  );
  expect(office.ticket(player)).toMatchObject({
    NumberJackpot: 3,
    Open: { JackpotType: 1, Opened: [{ IndexOpen: 4 }] },
  });
});

test('a top-up card brings a ticket', () => {
  const { portal, office, player } = setUp();
  office.setTickets(player, 0);
  topUp(portal, player, { kind: 'Smart', serial: '1234567890', pin: '123456789012' });
  expect(office.ticket(player).NumberJackpot).toBe(1);
});

test('an unknown result is refused when it is ordered, with the names of those that exist', () => {
  const { portal } = setUp();
  expect(() => portal.outcomes.order(String(GameId.JACKPOT), 'winHuge')).toThrow(/"winHuge".*winGrand/);
  expect(portal.outcomes.countOf(String(GameId.JACKPOT))).toBe(0);
});
