/*
 * Fills the stage with player avatars or table seats, giving them different data and states so
 * that these can be compared side by side. Both entries first await the same preparation, which
 * sets global configuration and loads the atlases, and only then build their pieces. Early seats
 * each take one action from a list by index, and those beyond its end show an emotion instead.
 */
import type { Container } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { EnterFrameInfo } from '../../core/frames.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { ResourceManager } from '../../net/resources/ResourceManager.ts';
import { AvatarItem } from '../../popups/table/AvatarItem.ts';
import { UserSeat } from '../../popups/table/seat/UserSeat.ts';
import { pictures } from '../../shell/state/pictures.ts';
import type { Entries } from '../Entries.ts';

/**
 * Each name is completed to a file name, so UserWait becomes AtlasCompoUserWait.json.
 */
const ATLASES = ['UserWait', 'PubAvatar', 'UserInfoPlay'].map((name) => `AtlasCompo${name}.json`);
const TIEN_LEN_KHMER = 433;

/** One thing for each seat to do. */
const actions: ((seat: UserSeat, index: number) => void)[] = [
  (seat) => seat.StartClock(10),
  (seat) => seat.StartClock(30),
  (seat, index) => seat.setShowImageWin(index - 1),
  (seat, index) => seat.setShowImageWin(index - 1),
  (seat) => (seat.MyInfoUserType = 55),
  (seat) => setInterval(() => seat.showEffectCoin(5000), 3200),
  (seat) => setInterval(() => seat.showEffectCoin(-12000), 3200),
  (seat) => (seat.NoPlayer = 0),
  (seat) => {
    seat.TooltipChatPosition = 4;
    for (const line of ['Hello!', 'Good luck', 'ជំរាបសួរ']) seat.AppendChat(line);
  },
];

async function prepare(): Promise<void> {
  PreLoaderConfig.miniGameConfig = { GameID: TIEN_LEN_KHMER };
  EnterFrameInfo.startEventEnterFrame();
  // getEmotionLink comes last, so it wins over a member of the same name in pictures.
  Object.assign(AppInfo, pictures, { getEmotionLink: () => '' });
  await ResourceManager.loadAtlas([...ATLASES, 'AtlasEmoticon.json', 'AtlasBoardDefault.json', 'AtlasFinishGame.json']);
}

async function showPlayers(place: Container): Promise<void> {
  await prepare();
  for (let i = 0; i < 12; i++) {
    const item = place.addChild(new AvatarItem());
    // Six to a row: item 7 lands at x 180, y 230.
    item.position.set((i % 6) * 180, 30 + Math.floor(i / 6) * 200);
    const player = { UserId: i, NickName: `Player number ${i}`, AvatarFullPath: 'default.png', Coin: 12345 * i };
    // UserType is 44 for items 0, 5 and 10 and 0 for the others, while VipLevel starts over at 0
    // with item 7.
    item.show({ ...player, Level: i * 6, VipLevel: i % 7, CategoryUser: i + 1, UserType: i % 5 ? 0 : 44 });
    if (i < 2) item.State(i === 0);
    if (i > 6) item.MyInfoUserType = 55;
  }
}

async function showSeats(place: Container): Promise<void> {
  await prepare();
  for (let i = 0; i < 38; i++) {
    const seat = place.addChild(new UserSeat());
    seat.name = `compoUserInfoPlay_${i}`;
    // Ten to a row: seat 23 lands at x 366, y 310.
    seat.position.set((i % 10) * 122, Math.floor(i / 10) * 155);
    seat.Avatar = '/content/avatar/default.png';
    seat.Coin = 1234567 + i;
    seat.VipLevel = i % 7;
    seat.NickName = `Player number ${i}`;
    seat.Level = i * 2;
    seat.IsOwner = i === 0;
    const action = actions[i];
    // The nine actions go to seats 0 to 8. Seat 9 then shows emotion 9 - 9 + 1 = 1, and the last
    // seat, 37, shows emotion 29, so adding an action shifts the emotions along.
    if (action) action(seat, i);
    else seat.ShowFunnyEmotion(i - actions.length + 1);
  }
}

export const seats: Entries = {
  UserSeat: (place) => void showSeats(place),
  AvatarItem: (place) => void showPlayers(place),
};
