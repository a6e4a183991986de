import { Texture, TextureSource } from 'pixi.js';
import type { Container } from 'pixi.js';
import { afterEach, expect, test, vi } from 'vitest';
import { AppInfo } from '../../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlas } from '../../../net/resources/Atlases.ts';
import type { CompoHeader } from '../header/CompoHeader.ts';
import type { CompoBaseStation } from '../seats/CompoBaseStation.ts';
import { layoutOf } from '../seats/seatLayout.ts';
import { GiftPicture } from '../sidegames/gift/GiftPicture.ts';
import { CompoGunSkill } from '../skills/CompoGunSkill.ts';
import { SkillButton } from '../skills/SkillButton.ts';
import { createTestRoom } from '../../../../test/fishRoom/createTestRoom.ts';
import { passTime } from '../../../../test/fishRoom/passTime.ts';
import type { BanCa } from './BanCa.ts';

// An operator's pictures have other sizes than the sandbox's: the room must place things by them.

type Size = [width: number, height: number];

let room: BanCa;

const picture = ([width, height]: Size): Texture => new Texture({ source: new TextureSource({ width, height }) });

function giveAtlas(name: string, frames: Record<string, Size>, lists: Record<string, Size[]> = {}): void {
  Atlas.set(name, {
    frames: new Map(Object.entries(frames).map(([frame, size]) => [frame, picture(size)])),
    lists: new Map(Object.entries(lists).map(([list, sizes]) => [list, sizes.map(picture)])),
  });
}

function openRoom(): void {
  const MiniGameInGameConfig = {
    BonusLuckyDragon: { TimeAutoChoice: 10, TimeAutoChoiceShell: 10 },
    XocRua: { CountDownTimer: 10, MessageTitleGame: '', AttentionMessage: '' },
  };
  ({ room } = createTestRoom({ players: 3, config: { MiniGameInGameConfig } }));
  Object.assign(AppInfo.preLoader, { layerComponent: room.layerComponent });
}

const find = (label: string): Container => room.getChildByLabel(label, true)!;
const placeOf = ({ x, y }: Container): number[] => [Math.round(x), Math.round(y)];

afterEach(() => {
  vi.restoreAllMocks();
  room.dispose();
  Atlas.clear();
});

test.each([
  { kind: 1, list: 'CoinOpen', last: 14, home: [830, 230 + 2 * (140 - 50)] },
  { kind: 2, list: 'ItemShell', last: 13, home: [880, 120 + 2 * 140] },
  { kind: 3, list: 'ItemChest', last: 7, home: [680, 230 + 2 * (140 - 60)] },
])('the rows of collect game $kind follow the height of its items', ({ kind, list, last, home }) => {
  giveAtlas('AtlasBonusGame', {}, { [list]: [[100, 140]] });
  openRoom();
  room.displayController.sideGames.addCollectGame(1, kind, { bonusId: 1, point: 10, ratios: [] });
  passTime(5);
  expect(placeOf(find(`collectItem${last}`))).toEqual(home);
});

test('dishes stand one width apart, and their lids lift by the height of the body', () => {
  giveAtlas('AtlasEffectsInGame', { DiaBody: [200, 100], DiaHead: [150, 150] });
  openRoom();
  room.displayController.sideGames.addBonusGame({ kind: 2, prize: 5, userId: 1, userName: '', box: 1, moves: '' });
  const lid = find('box3').children.at(-1)!;
  expect([find('box1').x, find('box3').x, lid.y]).toEqual([80, 400, 0]);
  passTime(2);
  expect(lid.y).toBe(-80);
});

test('the menu stacks its buttons by their heights and opens by its own width', () => {
  giveAtlas('AtlasButton', {
    BtnOpenMenu_UP: [40, 40],
    BtnSoundOnUp: [80, 70],
    BtnRewardValue_UP: [80, 90],
    BtnBackToLobbyUp: [80, 50],
  });
  openRoom();
  expect(['btnSoundOn', 'btnRewardValue', 'btnBackToLobby'].map((name) => find(name).y)).toEqual([10, 80, 170]);
  const drawer = find('layoutGroupBtnInGame');
  (drawer.parent as CompoHeader).isOpenMenuInGame = true;
  passTime(1);
  expect(placeOf(drawer)).toEqual([-135, 255]);
});

test.each([
  { shop: 60, handle: 50 },
  { shop: 90, handle: 40 },
])('seven skills fit beside each seat and leave a shop of $shop px and a handle of $handle px free', (sizes) => {
  const { shop, handle } = sizes;
  const height = 75;
  vi.spyOn(SkillButton.prototype, 'iconHeight', 'get').mockReturnValue(height);
  PreLoaderConfig.LayoutBotConfig = { SingleButton: { Recharge: { enable: true } } };
  giveAtlas('AtlasButton', { BtnOpenMenu_UP: [50, handle], BtnSoundOnUp: [80, 70], BtnRewardValue_UP: [80, 90] });
  giveAtlas('AtlasBaseStation', { iconNapXuInGame: [50, shop] });
  openRoom();
  const buttons = ['btnNapXu', 'btnMenuInGame'].map((name) => find(name).getBounds());
  const skills = [1, 2, 3, 6, 7, 8, 9].map((id) => ({ id, scoreGetSkill: 100 }));
  for (const seat of [0, 1, 2, 3]) {
    const layout = layoutOf(seat);
    const panel = new CompoGunSkill({ layout, room } as CompoBaseStation);
    panel.getInfoSkill(skills);
    const places = panel.children.map(({ y }) => panel.y + y + (layout.up > 0 ? 720 : 0));
    expect([places.length, Math.min(...places) > 0, Math.max(...places) < 720], `seat ${seat}`).toEqual([
      7,
      true,
      true,
    ]);
    if (layout.side > 0) continue;
    const hits = places.filter((y) =>
      buttons.some(({ top, bottom }) => y + height / 2 > top && y - height / 2 < bottom),
    );
    expect(hits, `seat ${seat}`).toEqual([]);
  }
});

test('quarters of different sizes fill the stage without being distorted', () => {
  const sea: Size[] = [
    [512, 256],
    [128, 256],
    [512, 104],
    [128, 104],
  ];
  giveAtlas('AtlasBackgroundBanCa', {}, { Bg: [...sea, ...sea, ...sea] });
  openRoom();
  const last = room.displayController.compoBackground.children[0]!.children[3]!;
  expect(last.getBounds().rectangle).toMatchObject({ x: 1024, y: 512, width: 256, height: 208 });
});

test.each([
  { userId: 1, place: [310, 660], flip: 1 },
  { userId: 3, place: [970, 60], flip: -1 },
])("the chain's banner stands at the seat of player $userId, facing the sea", ({ userId, place, flip }) => {
  giveAtlas('AtlasEffectsInGame', { lightningChainBG: [200, 90] });
  openRoom();
  room.displayController.poolManger.getEffectLightningChain(userId);
  const banner = find('lightningChainBG');
  expect([placeOf(banner), banner.scale.y]).toEqual([place, flip]);
});

test('a card shows the first frame of its list, whatever its number', () => {
  giveAtlas('AtlasBossMini', { rewardCard0007: [300, 200] }, { rewardCard: [[300, 200]] });
  openRoom();
  const card = new GiftPicture({ type: 1, value: 500, message: '' });
  expect([card.texture.width, card.children.map(placeOf)]).toEqual([300, [[0, 15]]]);
});

test("a boss gun's note covers none of the buttons beside the gun", () => {
  giveAtlas('AtlasBaseStation', { LockFish_UP: [90, 70] });
  openRoom();
  Object.assign(PreLoaderConfig, { ListNoteGunBoss: { 103: { text: 'It strikes', bgColor: 0, stokeColor: 0 } } });
  room.seats.myBaseStation!.change({ bossGun: 103 }, false);
  const { bottom } = find('gunNote').getBounds();
  expect(bottom).toBeLessThan(find('btnAutoFire').getBounds().top);
});
