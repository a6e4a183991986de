import { bossAtlases } from './bosses/bossAtlases.ts';

/** Where the older panel shows the five guns: in an arc over the seat. */
const CHOICE_POINTS = [
  { x: -135, y: -75 },
  { x: -78, y: -132 },
  { x: 0, y: -155 },
  { x: 78, y: -132 },
  { x: 135, y: -75 },
];

const guns = (...prices: number[]) => ({
  ListGunConfig: prices.map((price, id) => ({ id, power: [price], gunChoisePoint: CHOICE_POINTS[id] })),
  minPower: prices[0],
  maxPower: prices.at(-1),
});

const none = { ResourceInfo: { Atlas: [], Spine: [] } };
const forBoss = (Atlas: string[]) => ({ minCoinPlay: 200_000, ResourceInfo: { Atlas, Spine: [] } });
/** The app has them in all rooms but the VIP room and the Medusa's. */
const usual = guns(10, 20, 50, 100, 200);

/** The rooms of the fish game: the kind that the servers know, the minimum balance, and the guns. */
export const fishRooms = {
  RoomThuong: { kindId: 1, minCoinPlay: 1000, ...usual, ...none },
  RoomVip: { kindId: 4, minCoinPlay: 100_000, ...guns(100, 200, 500, 1000, 2000), ...none },
  RoomMedusa: { bossID: 101, kindId: 7, ...guns(10, 50, 100, 500, 1000), ...forBoss(bossAtlases.RoomMedusa) },
  RoomCentaur: { bossID: 102, kindId: 8, ...usual, ...forBoss(bossAtlases.RoomCentaur) },
  RoomLifeOfPi: { bossID: 103, kindId: 9, ...usual, ...forBoss(bossAtlases.RoomLifeOfPi) },
  RoomCerberus: { bossID: 105, kindId: 11, ...usual, ...forBoss(bossAtlases.RoomCerberus) },
};
