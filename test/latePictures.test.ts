import { Texture } from 'pixi.js';
import type { Container } from 'pixi.js';
import { beforeAll, expect, test, vi } from 'vitest';
import { AppInfo } from '../src/core/AppInfo.ts';
import { NotiAchievementItem } from '../src/lobby/overlays/achievements/NotiAchievementItem.ts';
import { RewardItem } from '../src/lobby/overlays/rewards/RewardItem.ts';
import { RoundPicture } from '../src/lobby/player/RoundPicture.ts';
import * as loading from '../src/net/resources/loadTexture.ts';
import { ObtainedRewardItem } from '../src/popups/rewards/ObtainedRewardItem.ts';
import { AvatarPicture } from '../src/popups/table/AvatarPicture.ts';
import { prepareWidgets } from './loadBlankArt.ts';
import { readLines } from './readLines.ts';

beforeAll(() => {
  prepareWidgets();
  AppInfo.isVongGiauMat = false;
});

type Show = (address?: string) => void;

const sisters: [name: string, create: () => [Container, Show]][] = [
  [
    "the lobby's round avatar",
    () => {
      const picture = new RoundPicture(50, Texture.WHITE);
      return [picture, (address) => void picture.show(address)];
    },
  ],
  [
    "a seat's avatar",
    () => {
      const picture = new AvatarPicture(50);
      return [picture, (address) => picture.show(address)];
    },
  ],
  [
    'a gift',
    () => {
      const item = new RewardItem();
      return [item, (Image) => item.updateItem({ Type: 2, Value: 1, Image })];
    },
  ],
  [
    'a credited reward',
    () => {
      const item = new ObtainedRewardItem();
      return [item, (Image) => item.updateItem({ Type: 2, Value: 1, Image })];
    },
  ],
  [
    'an achievement',
    () => {
      const item = new NotiAchievementItem();
      return [item, (address) => item.updateInfo('Dara', 'a shark', address)];
    },
  ],
];

test.each(sisters)(
  '%s shows its own picture, not one that comes late for what stood there before',
  async (_, create) => {
    const answers = new Map<string, (texture: Texture) => void>();
    vi.spyOn(loading, 'loadTexture').mockImplementation((address) =>
      address
        ? new Promise((resolve) => void answers.set(address.replace(/^.*\//, ''), resolve))
        : Promise.resolve(undefined),
    );
    const arrive = async (name: string): Promise<void> => {
      answers.get(name)!(new Texture({ source: Texture.WHITE.source, label: name }));
      await new Promise((resolve) => setTimeout(resolve));
    };
    const [node, show] = create();
    node.position.set(300, 300);
    const seen = (): string => readLines(node, /^\w\.png$/).join();
    show('https://a.test/a.png');
    show('https://a.test/b.png');
    await arrive('b.png');
    await arrive('a.png');
    expect(seen()).toContain('b.png');
    expect(seen()).not.toContain('a.png');
    show('https://a.test/c.png');
    show(undefined);
    await arrive('c.png');
    expect(seen()).not.toMatch(/png/);
  },
);
