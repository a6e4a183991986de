import type { Container } from 'pixi.js';
import { AppInfo } from '../core/AppInfo.ts';
import { PreLoaderConfig } from '../core/PreLoaderConfig.ts';
import type { ItemPanel } from '../games/fish/items/ItemPanel.ts';
import type { BanCa } from '../games/fish/room/BanCa.ts';
import { calculateBezier } from '../games/fish/seats/calculateBezier.ts';
import type { CompoBaseStation } from '../games/fish/seats/CompoBaseStation.ts';
import { loadGame } from '../net/resources/fishRooms.ts';
import { ITEM_CONFIG } from '../rules/fish/items.ts';
import { openRoom, takeTheClock } from './fishRoom.ts';

// The seats and guns of a fish room whose time passes only when it is told to:
//   npm run look -- "src/gallery/fishSeats.ts?view=battle&seat=2" --eval "pass(1)" a.png
// `seat` is mine, `gun` is that of the view "gun", and `old` asks for the older panel of guns.
const asked = new URLSearchParams(location.search);

type View = (me: CompoBaseStation, others: CompoBaseStation[], room: BanCa) => void;

const views: Record<string, View> = {
  counters(me, others, { seats }) {
    for (const seat of [me, ...others]) {
      seat.initObjGem().updateValue(12);
      seat.initTicketGame().updateValue(3);
    }
    seats.updateGuild(others.map(({ userID }, i) => ({ userID, moreInfo: 3 + i })));
  },
  gun(me, others) {
    for (const seat of [me, ...others]) seat.changeGun(Number(asked.get('gun')));
  },
  panel(me) {
    me.mine?.onUpdateSpecialGun([{ type: 101 }, { type: 103 }, { type: 105 }]);
    me.getChildByLabel('gunPlate', true)?.mouseclick?.({} as never);
  },
  skill({ mine }, _, { displayController }) {
    mine?.compoGunSkill?.getInfoSkill([1, 2, 3].map((id) => ({ id, scoreGetSkill: 100 })));
    displayController.skills.handlerActiveSkill({ skillKind: 1, total: 300, power: 10, seconds: 15 });
  },
  gift(me, _, { gameBoard }) {
    gameBoard.timeFreeGun = 15_000;
    me.mine?.gift.StartCountDown(2);
  },
  bag(me, _, room) {
    me.mine?.compoGunSkill?.getInfoSkill([1, 2, 3, 6, 7, 8, 9].map((id) => ({ id, scoreGetSkill: 100 })));
    me.mine?.compoGunSkill?.updateScoreSkill(60);
    (room.getChildByLabel('itemPanel', true) as ItemPanel).showIconEmotion();
  },
  /** What rooms keep hidden. */
  classic(me, others) {
    for (const seat of [me, ...others]) {
      seat.classicBase.visible = true;
      seat.getChildByLabel('level', true)!.visible = true;
      seat.levelUp(12);
      seat.compoGun.aimAt(640, 360);
    }
    others[0]?.medusaCrowdControl();
  },
  afflictions(me, [stone, ice, stun]) {
    me.medusaCrowdControl();
    stone?.crowdControl.turnedStone(5);
    ice?.crowdControl.freeze(5);
    stun?.crowdControl.stun(5);
  },
  battle(_, __, { seats, gameBoard }) {
    gameBoard.isFightingBoss = true;
    seats.switchModeBattleBoss(1_000_000);
    const me = seats.myBaseStation!;
    me.battle.createHealthBarBattleBoss();
    me.battle.initBoxCoin();
    me.setCoin(620_000);
    me.battle.realCoin = 2_500_000;
    me.battle.changeStylecoinWin();
  },
  emotions(me, others, { layerEffect }) {
    [me, ...others].forEach((seat, i) => void seat.emotion.showEmotion(1 + (i % 3)));
    calculateBezier(layerEffect, { x: 300, y: 500 }, { x: 900, y: 200 });
  },
};

/** Shows the view that the address names. */
export async function show(stage: Container): Promise<void> {
  await loadGame('RoomThuong');
  PreLoaderConfig.IsShowNewGun = !asked.has('old');
  AppInfo.MyInfo.myListItem = [1, 4, 5, 9, 12].map((ID) => {
    const Image = `/content/items/${ID}.png`;
    return { ID, Type: ITEM_CONFIG[ID]?.kind, Name: `Item ${ID}`, Quantity: ID, Image, ItemLevel: 1 + (ID % 5) };
  });
  const room = stage.addChild(openRoom(Number(asked.get('seat') ?? 0)));
  const pass = takeTheClock();
  const { myBaseStation: mine, listBaseStation } = room.seats;
  const others = listBaseStation.filter(({ isMe }) => !isMe);
  (views[asked.get('view') ?? ''] ?? views['counters']!)(mine!, others, room);
  pass(0.6);
  Object.assign(globalThis, { pass, room });
}
