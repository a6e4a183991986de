import { Texture } from 'pixi.js';
import { gsap } from 'gsap';
import { beforeEach, expect, it, vi } from 'vitest';
import { shownTexts } from '../../../../test/benchParts.ts';
import { passTweens } from '../../../../test/passTweens.ts';
import { AppInfo } from '../../../core/AppInfo.ts';
import { useClock } from '../../../core/clock.ts';
import { EnterFrameInfo } from '../../../core/frames.ts';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Atlas } from '../../../net/resources/Atlases.ts';
import { avatarAddress } from '../AvatarPicture.ts';
import { EmotionPlayer } from './EmotionPlayer.ts';
import { levelPicture } from './SeatLevelBadge.ts';
import { UserSeat } from './UserSeat.ts';

const frame = (): void => EnterFrameInfo.listEnterFrameFunc.slice().forEach((callback) => callback());

beforeEach(() => {
  vi.useFakeTimers();
  useClock(() => performance.now() / 1000);
  gsap.ticker.remove(gsap.updateRoot);
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  Object.assign(AppInfo, { setStyleVip() {}, setIconVip() {} });
  Object.assign(PreLoaderConfig, { PathToAvatar: '/avatars/', PathToDefaultAvatar: '/avatars/default.png' });
});

it('counts the time that has really passed and reports the end once, when the next countdown may start', () => {
  const seat = new UserSeat();
  seat.NoPlayer = 3;
  const ends: number[] = [];
  const seconds: number[] = [];
  seat.CallBackTimeClockUpdate = (passed) => seconds.push(passed);
  seat.CallBackTimeClockComplete = (player) => {
    ends.push(player);
    if (ends.length === 1) seat.StartClock(5, false);
  };
  seat.StartClock(3);
  // A phone that draws only once a second.
  for (let i = 0; i < 3; i++) {
    vi.advanceTimersByTime(1000);
    frame();
  }
  expect([ends, seconds, seat.clock_mc.visible]).toEqual([[3], [0, 1, 2, 3, 0], true]);
  vi.advanceTimersByTime(6000);
  frame();
  expect([ends, seat.clock_mc.visible]).toEqual([[3], false]);
  seconds.length = 0;
  // The next turn may be as long as this one.
  for (const _turn of [1, 2]) seat.StartClock(5);
  expect(seconds).toEqual([0, 0]);
  seat.dispose();
  vi.advanceTimersByTime(9000);
  frame();
  expect([ends.length, EnterFrameInfo.listEnterFrameFunc.length]).toEqual([1, 0]);
});

it('shows nothing of the player who sat here before', () => {
  const seat = new UserSeat();
  const looks = (): unknown[] => {
    const vipMark = seat.LayerItem.children.find(({ x, y }) => x === 70 && y === 20);
    return [seat.main_movie.txtNickName.text, vipMark?.visible, seat.LayerItem.alpha];
  };
  Object.assign(seat, { NickName: 'Sokha', VipLevel: 3, NoPlayer: 0 });
  expect(looks()).toEqual(['Sokha', true, 0.5]);
  Object.assign(seat, { NickName: 'Dara', VipLevel: 0, NoPlayer: 1 });
  expect(looks()).toEqual(['Dara', false, 1]);
});

it.each([
  [700, '+700'],
  [0, '+0'],
  [-700, '-700'],
])('lets %i coins rise as won or lost', (amount, shown) => {
  const seat = new UserSeat();
  seat.showEffectCoin(amount);
  expect(shownTexts(seat.main_movie.coinText)).toEqual([shown]);
});

it('plays each emotion for its own ten seconds', () => {
  const lists = new Map(['e1_', 'e2_'].map((name) => [name, [Texture.WHITE]]));
  Atlas.set('AtlasEmoticon', { frames: new Map(), lists });
  const player = new EmotionPlayer();
  player.playEmotion('1.png');
  passTweens(6);
  player.playEmotion(2);
  passTweens(8);
  expect(player.visible).toBe(true);
  passTweens(2.1);
  expect(player.visible).toBe(false);
  player.playEmotion(31);
  expect(player.visible).toBe(false);
});

it.each([
  ['Sokha.PNG?x=1', '/avatars/Sokha.PNG?x=1'],
  ['/avatars/a.png', '/avatars/a.png'],
  ['https://portal.example/a.jpg', 'https://portal.example/a.jpg'],
  ['', '/avatars/default.png'],
  ['NoImage.png', undefined],
  ['https://social.example/7/picture?type=large', 'https://social.example/7/picture?type=large'],
])('finds the picture %j under %j', (value, address) => {
  expect(avatarAddress(value)).toBe(address);
});

it('gives each band of levels its badge', () => {
  const badges = Array.from({ length: 5 }, (_, id) => ({ id }));
  Atlas.set('AtlasCompoUserWait', { frames: new Map(), lists: new Map([['Level', badges as never]]) });
  const shown = [-1, 0, 5, 6, 15, 16, 25, 26, 55, 56].map((level) => levelPicture(level) as { id: number } | undefined);
  expect(shown.map((badge) => badge?.id)).toEqual([undefined, 3, 3, 2, 2, 1, 1, 0, 0, 4]);
});
