import { Container } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { PreLoaderConfig } from '../src/core/PreLoaderConfig.ts';
import { AvatarFrameHD } from '../src/lobby/header/AvatarFrameHD.ts';
import { NotiAchievementItem } from '../src/lobby/overlays/achievements/NotiAchievementItem.ts';
import { NotiFindPartyItem } from '../src/lobby/overlays/findParty/NotiFindPartyItem.ts';
import { RewardItem } from '../src/lobby/overlays/rewards/RewardItem.ts';
import { GameId } from '../src/net/protocol/gameIds.ts';
import { ObtainedRewardItem } from '../src/popups/rewards/ObtainedRewardItem.ts';
import { VipUpRewardItem } from '../src/popups/rewards/VipUpRewardItem.ts';
import { AvatarItem } from '../src/popups/table/AvatarItem.ts';
import { BoardBar } from '../src/popups/table/lobby/BoardBar.ts';
import { JackpotTypeItem } from '../src/popups/table/lobby/JackpotTypeItem.ts';
import { UserSeat } from '../src/popups/table/seat/UserSeat.ts';
import { pictures } from '../src/shell/state/pictures.ts';
import { prepareWidgets } from './loadBlankArt.ts';
import { sceneOf } from './recorded/sceneOf.ts';

beforeAll(() => {
  prepareWidgets();
  Object.assign(AppInfo, pictures, { isVongGiauMat: false, getEmotionLink: () => '' });
  PreLoaderConfig.GameID = GameId.TIEN_LEN_KHMER;
});

const LONG = 'Sophearaksmey Chanthavong Rattanakosin of Siem Reap';

/** Makes a row, card or seat. What is returned fills it: with much, with little, or as something else. */
const sisters: Record<string, () => [Container, ...(() => void)[]]> = {
  'a gift'() {
    const item = new RewardItem();
    return [
      item,
      () => item.updateItem({ Type: 0, Value: 1e9, Title: 'Title' }),
      () => item.updateItem({ Type: 2, Value: 1 }),
      () => item.updateItem({ Type: 4, Value: 1 }),
    ];
  },
  'a credited reward'() {
    const item = new ObtainedRewardItem();
    return [
      item,
      () => item.updateItem({ Type: 1, Value: 1e9, Title: LONG }),
      () => item.updateItem({ Type: 0, Value: 5 }),
      () => item.updateItem({ Type: 5 }),
    ];
  },
  'an achievement'() {
    const item = new NotiAchievementItem();
    return [
      item,
      () => item.updateInfo(LONG, LONG.repeat(4), undefined, 500),
      () => item.updateInfo('Dara', 'a shark'),
    ];
  },
  'a search for a partner'() {
    const item = new NotiFindPartyItem();
    return [item, () => item.updateInfo(LONG), () => item.updateInfo('Dara')];
  },
  'what a VIP level brings'() {
    const item = new VipUpRewardItem();
    return [
      item,
      () => item.updateItem({ Title: LONG, Value: '1.000.000.000' }, true),
      () => item.updateItem({ Title: 'Bonus', Value: 5 }, false),
    ];
  },
  "the lobby's avatar"() {
    const frame = new AvatarFrameHD();
    const show = (name: string, level: number) => (): void => {
      frame.updateName(name);
      frame.updateVip(level);
    };
    return [frame, show(LONG, 4), show('Dara', 0)];
  },
  'a player in a list'() {
    const item = new AvatarItem();
    return [
      item,
      () => item.show({ UserId: 5, NickName: LONG, VipLevel: 3, Level: 40, CategoryUser: 5, Coin: 1e9 }),
      () => item.show({ UserId: 6, NickName: 'Dara' }),
    ];
  },
  'a table'() {
    const bar = new BoardBar();
    const show = (bet: number, isSolo: boolean, seated: number, hasJackpot: boolean) => (): void => {
      bar.updateTitleRoom(bet, 2 * bet, isSolo);
      bar.updateStatus(seated > 1);
      bar.updateJackpot(hasJackpot);
      bar.updateTotalUser(seated);
    };
    return [bar, show(900_000, true, 2, true), show(0, false, 3, false), show(100, false, 0, false)];
  },
  'a winner'() {
    const row = new JackpotTypeItem([50, 150, 250, 350]);
    const show = (index: number, nickName: string, typeWin: number) => (): void =>
      row.updateDataItem(index, { nickName, typeWin, coin: 100, userId: 5 });
    return [row, show(0, LONG, 15), show(5, 'Dara', 0)];
  },
  'a seat'() {
    const seat = new UserSeat();
    const sit = (values: Partial<UserSeat>) => (): void => void Object.assign(seat, values);
    return [
      seat,
      sit({ UserId: 5, VipLevel: 3, NickName: LONG, Coin: 1e9, Level: 40, IsOwner: true, NoPlayer: 0 }),
      sit({ UserId: 6, VipLevel: 0, NickName: 'Dara', Coin: 5, Level: 2, IsOwner: false, NoPlayer: 1 }),
    ];
  },
};

test.each(Object.entries(sisters))('%s shows nothing of what stood there before', (_name, create) => {
  const looks = (...order: number[]): object => {
    const [node, ...fill] = create();
    node.position.set(300, 300);
    for (const index of order) fill[index]!();
    return Object.fromEntries(sceneOf(node, /cricle/));
  };
  const count = create().length - 1;
  for (let next = 0; next < count; next++)
    for (let former = 0; former < count; former++) expect(looks(former, next)).toEqual(looks(next));
});
