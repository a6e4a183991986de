import type { ChatInput } from '../../src/lobby/chat/ChatInput.ts';
import { RequestKeys } from '../../src/net/protocol/fish/RequestKeys.ts';
import { Recorder } from './Recorder.ts';
import { catalogue } from '../../sandbox/games/fish/items/catalogue.ts';
import { gunsOf } from '../../sandbox/games/fish/arsenal/GunRack.ts';
import { skillsOf } from '../../sandbox/games/fish/arsenal/SkillMeter.ts';
import { collectBonusOf } from '../../sandbox/games/fish/bonus/CollectBonus.ts';
import { openLuckyBox } from '../../sandbox/games/fish/bonus/luckyBox.ts';
import { drawLuckySpin } from '../../sandbox/games/fish/bonus/luckySpin.ts';
import { Match } from '../../sandbox/games/fish/bonus/Match.ts';
import { GreatBoss } from '../../sandbox/games/fish/bosses/GreatBoss.ts';
import { catchFish, chainFish } from '../../sandbox/games/fish/hits.ts';
import { showUse } from '../../sandbox/games/fish/items/ItemBelt.ts';
import { sendFormation } from '../../sandbox/games/fish/scenes/formations.ts';
import { CatchReplies } from '../../src/net/protocol/fish/catchReplies.ts';
import { RoomReplies } from '../../src/net/protocol/fish/roomReplies.ts';
import { BanCaConstants } from '../../src/rules/fish/BanCaConstants.ts';
import { isGreatBoss } from '../../src/rules/fish/fishTypes.ts';
import { writeGift } from '../../src/rules/fish/gifts.ts';
import { bossRooms } from '../../src/lobby/fish/fishRooms.ts';
import { SeaVisit } from './SeaVisit.ts';
import { fishSubjects } from './subjects.ts';
import { visitTest } from './visitTest.ts';

const { GIFT_BOX_REWARD_TYPE: GIFT, SKILL_KIND, BOSS } = BanCaConstants;
const [TOMATO, BRICK] = [12, 13];
const { HandleCode } = RequestKeys.LoginGame;

visitTest('the lobby leads into a room, or tells why not', 'fishLobby.txt', fishSubjects, async () => {
  const visit = await Recorder.inLobby({ config: { TimeGetRoomInfo: { enable: false } } });
  const { bench } = visit;
  const { outcomes, wallet } = bench.portal;
  await visit.tap('game_fish', 2);
  await visit.tap('btn7DaiDuong', 2);
  await visit.tap('btnClose', 2);
  visit.noise = /web|mini|banner/i;
  for (const reason of ['ERR_GP_ERROR_ROOM_FUIL', 'NOT_ENOUGHT_COIN'] as const) {
    await visit.step(`the answer will be ${reason}`, () => outcomes.order('refuse fish', HandleCode[reason]));
    await visit.tap('btnRoomThuong', 3);
    await visit.tap('btnClose');
  }
  await visit.step('my coins are gone', () => wallet.set(bench.player, 50), 2);
  await visit.tap('btnRoomVip', 2);
  return visit;
});

visitTest('each sort of fish is caught, by me and by others', 'fishCatches.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  await visit.step('a fish comes', () => visit.fish(3, 300), 2);
  await visit.step('I shoot at it', () => visit.bench.tapAt(400, 300), 3);
  const sorts = { 0: 3, 15: 3, 17: 6, 18: 8, 20: 4, 21: 4, 23: 4, 35: 6 };
  for (const [type, seconds] of Object.entries(sorts)) {
    for (const [who, price] of [[me, 10] as const, [other, 50] as const]) {
      const ids: number[] = [];
      await visit.step(`fish ${type} comes`, () => ids.push(visit.fish(Number(type), 330), visit.fish(4, 400, 250)));
      await visit.step(`${who.name} catches it`, () => catchFish(table, who, ids[0]!, price), seconds);
    }
  }
  return visit;
});

visitTest('gifts are given to me and to others', 'fishGifts.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  const gifts = [
    { type: GIFT.COIN, value: 7000 },
    { type: GIFT.CARD, value: 20_000 },
    { type: GIFT.FREE_BULLET, value: 5000 },
    { type: GIFT.SPEED_BULLET, value: 6000, extra: 2 },
    { type: GIFT.DOUBLE_BULLET, value: 4000, extra: 3 },
    { type: GIFT.JACKPOT, value: 3 },
    { type: GIFT.LUCKY_SPIN, value: 2 },
  ];
  for (const gift of gifts) {
    const give = (who: typeof me | typeof other, seconds: number): Promise<void> =>
      visit.tell(
        CatchReplies.gift,
        {
          seat: table.seatOf(who),
          fishId: 0,
          fishType: 35,
          extra: { gift: writeGift({ message: 'Lucky!', ...gift }) },
        },
        seconds,
      );
    await give(me, 4);
    await visit.step('I shoot', () => visit.shootAt(700, 200), 4);
    await give(other, 4);
  }
  return visit;
});

visitTest('a room tells what its players win, lose and write', 'fishPlayers.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  for (const [{ id: userId }, seat, n] of [
    [me, table.seatOf(me), 1] as const,
    [other, table.seatOf(other), 2] as const,
  ]) {
    await visit.tell(CatchReplies.gems, { seat, count: 5 * n }, 3);
    await visit.tell(CatchReplies.tickets, { userId, won: n, count: 7 * n }, 3);
    await visit.tell(CatchReplies.levelUp, { userId, level: 5 * n + 1, award: 2000 * n, money: 0 }, 8);
    await visit.tell(CatchReplies.money, { userId, money: 77_000 * n, message: n === 1 ? 'Corrected' : '' }, 3);
    await visit.tell(RoomReplies.userChat, { userId, text: `Hello ${n}` }, 2);
  }
  await visit.tell(RoomReplies.userLeft, { userID: other.id });
  const guest = { userID: 901, nickName: 'Rithy of the river', money: 12_345, levelUserInfo: 21 };
  await visit.tell(RoomReplies.userComeMin, { ...guest, deskStation: table.seatOf(other) });
  return visit;
});

visitTest('skills and boss guns shoot, mine and those of others', 'fishGuns.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  const shoal = (): void => [3, 16].forEach((type, i) => void visit.fish(type, 200 + 100 * i, 400));
  for (const [name, kind] of Object.entries(SKILL_KIND)) {
    if (kind === SKILL_KIND.LIGHTNING_CHAIN) continue;
    await visit.step(name, () => (shoal(), skillsOf(table, me).activate(kind, true)), 2);
    await visit.step('I shoot', () => visit.bench.tapAt(600, 300), 3);
    await visit.step('it ends', () => skillsOf(table, me).end(), 2);
  }
  visit.pace = 2;
  for (const [name, gun] of Object.entries(BOSS).slice(0, 7)) {
    await visit.step(`the gun of ${name}`, () => (shoal(), gunsOf(table, me).give(gun)), 2);
    await visit.step('I shoot', () => visit.bench.tapAt(600, 300), 2);
    await visit.step('it is taken back', () => gunsOf(table, me).takeAll());
  }
  for (const kind of [1, 2, 3, 4, 101, 102, 103, 104, 105])
    await visit.step(`another player shoots with ${kind}`, () => (shoal(), other.shootSpecial(kind)), 4);
  return visit;
});

visitTest('each item of the bag works', 'fishItems.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { me, other, table } = visit;
  const { bench } = visit;
  visit.pace = 3;
  for (const id of Object.keys(catalogue).map(Number)) {
    await bench.pass(1);
    bench.tap('btnBag');
    await bench.pass(1);
    await visit.tap(`item${id}`);
    if (id === TOMATO || id === BRICK) await visit.tap(`target${other.seat}`);
    await visit.step('I shoot', () => visit.shootAt(600, 300), 9);
  }
  for (const id of [4, TOMATO, BRICK])
    await visit.step(`another player uses item ${id} on me`, () => showUse(table, other, id, 3, me.id), 9);
  const fish = [4, 6, 8].map((type, i) => visit.fish(type, 180 + i * 110, i * 60));
  for (const id of fish) await visit.step('another player chains a fish', () => chainFish(table, other, id, 20));
  return visit;
});

visitTest('side games play by themselves', 'fishSideGames.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  visit.pace = 2;
  await visit.step('the wheel is for me', () => drawLuckySpin(table, 20_000, me), 11);
  await visit.step('the wheel is for another player', () => drawLuckySpin(table, 30_000, other), 11);
  await visit.step('a lucky box', () => openLuckyBox(table, me, 20_000), 24);
  await visit.step("another player's box", () => openLuckyBox(table, other, 10_000), 26);
  await visit.step('coins to pick', () => collectBonusOf(table, me).start(1), 24);
  return visit;
});

visitTest('a match is announced, played and won', 'fishMatch.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table } = visit;
  const announce = (): void => void (table.match = new Match(table, { ready: 6, play: 8, shown: 5 }));
  await visit.step('it is announced', announce, 9);
  await visit.step('I shoot', () => visit.shootAt(600, 300), 20);
  return visit;
});

for (const [file, room, bosses] of [
  [
    'fishBosses.txt',
    'RoomThuong',
    { 32: 9, 33: 36, 34: 9, 36: 9, 51: 8, 52: 20, 53: 12, 54: 12, 57: 24, 58: 22, 59: 24 },
  ],
  ['fishMedusa.txt', 'RoomMedusa', { 101: 40 }],
  ['fishCentaur.txt', 'RoomCentaur', { 102: 40 }],
  ['fishPoseidon.txt', 'RoomLifeOfPi', { 103: 40 }],
  ['fishMermaid.txt', 'RoomLifeOfPi', { 104: 30 }],
  ['fishCerberus.txt', 'RoomCerberus', { 105: 40 }],
] as const) {
  visitTest(`${room}: bosses come, stay for a while and are beaten`, file, fishSubjects, async () => {
    const visit = await SeaVisit.open({ room });
    const { table, me } = visit;
    visit.pace = 2;
    for (const [type, seconds] of Object.entries(bosses).map(([key, value]) => [Number(key), value])) {
      let beat = (): unknown => undefined;
      const come = (): void => {
        visit.fish(3, 500);
        const boss = isGreatBoss(type!) ? new GreatBoss(table, type!, 1) : visit.fish(type!, 300);
        beat = () => (boss instanceof GreatBoss ? boss.kill() : catchFish(table, me, boss, 20));
      };
      await visit.step(`boss ${type}`, come, seconds);
      await visit.step('it is beaten', () => beat(), type! > 100 ? 16 : 8);
    }
    return visit;
  });
}

for (const id of [0, 1, 2, 3, 4, 5, 6, 7, 8]) {
  visitTest(`formation ${id} swims by`, `fishFormation${id}.txt`, fishSubjects, async () => {
    const visit = await SeaVisit.open();
    const { table } = visit;
    visit.pace = 2;
    await visit.step('it is announced', () => sendFormation(table, id), 14);
    return visit;
  });
}

visitTest('the buttons of a room answer', 'fishButtons.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me } = visit;
  const { bench } = visit;
  await visit.step('I catch a fish', () => catchFish(table, me, visit.fish(15, 300), 10), 4);
  for (const name of ['gunPlate', 'btnChangeGun0', 'BtnPlus', 'BtnMinus', 'BtnMinus']) await visit.tap(name);
  await visit.tap('btnLockFish');
  await visit.step('a fish comes', () => visit.fish(16, 300));
  await visit.step('I choose it', () => bench.tapAt(390, 300));
  await visit.step('I shoot elsewhere', () => bench.tapAt(900, 500), 2);
  await visit.tap('btnCancelLockFish');
  await visit.tap('btnAutoFire', 2);
  await visit.tap('btnAutoFire');
  await visit.step('I hold a finger down', () => bench.touch('pointerdown', 600, 200));
  await visit.step('move it', () => bench.touch('pointermove', 700, 300));
  await visit.step('and lift it', () => bench.touch('pointerup', 700, 300));
  await visit.tap('btnChat');
  await visit.step('write', () => ((bench.find('txtInput') as ChatInput).text = 'Good luck'));
  await visit.tap('btnSend');
  await visit.tap('btnNapXu');
  for (const name of ['btnSoundOn', 'btnSoundOff', 'btnZoomIn', 'btnRewardValue']) {
    await visit.tap('btnMenuInGame');
    await visit.tap(name);
  }
  for (const name of ['btnNext', 'btnPrevious', 'btnCancel', 'btnMenuInGame', 'btnBackToLobby', 'btnNext'])
    await visit.tap(name);
  await visit.tap('btnExit', 3);
  return visit;
});

for (const seat of [1, 2, 3]) {
  visitTest(`seat ${seat} has its parts in its own corner`, `fishSeat${seat}.txt`, fishSubjects, async () => {
    const visit = await SeaVisit.open({ seat, config: { IsShowNewGun: seat === 1 } });
    const { table, me, other } = visit;
    await visit.step('I get boss guns', () => [102, 104].forEach((gun) => gunsOf(table, me).give(gun)), 2);
    await visit.tap('gunPlate');
    await visit.tap(seat === 1 ? 'btnChangeGun0' : 'btnChangeGun3');
    await visit.tap('btnBag');
    await visit.tap('item12');
    await visit.tap(`target${other.seat}`, 3);
    await visit.step('another player catches a fish', () => catchFish(table, other, visit.fish(16, 300), 100), 3);
    return visit;
  });
}

visitTest('somebody who does nothing is asked, and has to leave', 'fishIdle.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open({ config: { TimeOutWaitToKick: 16_000, TimeOutToStartKick: 4000 } });
  await visit.step('I shoot', () => visit.shootAt(600, 300), 17);
  await visit.tap('btnClose', 16);
  await visit.watch(8);
  return visit;
});

visitTest('somebody without coins is offered some, and has to leave', 'fishPoor.txt', fishSubjects, async () => {
  const config = { TimeOutWaitToKick: 60_000, TimeOutToStartKick: 4000, TimeOutViewOut: 6000 };
  const visit = await SeaVisit.open({ config, coins: 1020 });
  const { me } = visit;
  const { bench } = visit;
  await visit.step('my coins are gone', () => bench.portal.wallet.set(me.id, 15), 3);
  for (let shot = 0; shot < 2; shot++) await visit.step('I shoot', () => visit.shootAt(600, 300), 2);
  await visit.tap('btnClose', 5);
  await visit.watch(8);
  return visit;
});

visitTest('side games take my choices', 'fishPicks.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me } = visit;
  await visit.step('a lucky box', () => openLuckyBox(table, me, 20_000), 8);
  await visit.tap('box2', 7);
  for (const kind of [1, 2, 3]) {
    await visit.step(`game ${kind}`, () => collectBonusOf(table, me).start(kind), 5);
    await visit.step('I tap two at once', () => [4, 2].forEach((item) => visit.bench.tap(`collectItem${item}`)));
    for (const item of [2, 1, 3]) await visit.tap(`collectItem${item}`);
  }
  return visit;
});

visitTest('the app fills the seats at an empty table', 'fishAlone.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  await visit.step('the others leave', () => visit.bench.control({ do: 'scene', scene: 'alone' }), 9);
  return visit;
});

visitTest(
  'a tournament leads from the lobby into its room and back, also for somebody who does nothing there',
  'fishTournament.txt',
  fishSubjects,
  async () => {
    const visit = await Recorder.inLobby({ config: { TimeOutWaitToKick: 16_000, TimeOutToStartKick: 4000 } });
    const { bench } = visit;
    await visit.step('it is announced', () => bench.control({ do: 'holdTournament', join: 8 }), 2);
    await visit.tap('btnRoomThuong', 30);
    await visit.step('I shoot', () => bench.tapAt(600, 300), 2);
    await bench.pass(46);
    await visit.watch(10);
    return visit;
  },
);

visitTest('rare fish and large wins are celebrated', 'fishRare.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { table, me, other } = visit;
  for (const who of [me, other]) {
    const red: number[] = [];
    const come = (): void => {
      red.push(visit.fish(8, 330, 200, true));
      [180, 330, 500].forEach((y, i) => void visit.fish(8, y, 300 + 60 * i));
    };
    await visit.step('a red fish comes', come);
    await visit.step(`${who.name} catches it`, () => catchFish(table, who, red[0]!, 30), 5);
  }
  for (const [type, price] of [
    [29, 100],
    [40, 3000],
    [16, 20_000],
    [21, 60_000],
  ] as const) {
    const ids: number[] = [];
    await visit.step(`fish ${type} comes`, () => ids.push(visit.fish(type, 330)), 2);
    await visit.step('I catch it', () => catchFish(table, me, ids[0]!, price), 4);
  }
  return visit;
});

for (const [button, file] of [
  ['btnNapGold', 'fishBuyCoins.txt'],
  ['btnThoat', 'fishGiveUp.txt'],
] as const) {
  visitTest(`somebody without coins chooses ${button}`, file, fishSubjects, async () => {
    const visit = await SeaVisit.open({ coins: 1020 });
    const { me } = visit;
    await visit.step('my coins are gone', () => visit.bench.portal.wallet.set(me.id, 5), 5);
    await visit.step('I shoot', () => visit.shootAt(600, 300), 2);
    await visit.tap(button, 4);
    return visit;
  });
}

visitTest('the line stands still, and then breaks', 'fishLine.txt', fishSubjects, async () => {
  const visit = await SeaVisit.open();
  const { bench } = visit;
  await visit.step('nothing comes through', () => bench.network.standStill(14), 8);
  await visit.step('I shoot', () => visit.shootAt(600, 300), 8);
  await visit.step('the connection breaks', () => bench.control({ do: 'cut', server: 'fish' }), 6);
  return visit;
});

visitTest(
  'the map leads into the sea of each boss, and a closed room says why',
  'fishSeas.txt',
  fishSubjects,
  async () => {
    const RoomConfig = { RoomThuong: true, RoomVip: true, RoomDaiDuong: true, Room3D: true };
    const PathToBC3DPage = 'https://portal.example/fish3d';
    const visit = await Recorder.inLobby({
      config: { TimeGetRoomInfo: { enable: false }, RoomConfig, PathToBC3DPage },
      noise: /web|mini|banner/i,
    });
    const { bench } = visit;
    Object.assign(location, { assign: (address: string) => bench.network.said.push(`opens ${address}`) });
    await visit.tap('game_fish', 2);
    for (const room of bossRooms) {
      bench.portal.outcomes.order('refuse fish', HandleCode.ERR_GP_ERROR_ROOM_FUIL);
      await visit.tap('btn7DaiDuong', 2);
      await visit.tap(room, 3);
      await visit.tap('btnClose');
    }
    const lock = (Key: string, Enable: boolean, Text?: string): void =>
      bench.screens.lobbyScreen.lockRoom([{ Key, Enable, ...(Text && { Text }) }]);
    await visit.step('the VIP room is closed', () => lock('RoomVip', false, 'Open again on Sunday'));
    await visit.tap('btnRoomVip', 2);
    await visit.step('it is open again', () => lock('RoomVip', true));
    await visit.tap('btnBC3D', 2);
    return visit;
  },
);
