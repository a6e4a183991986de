import type { Container } from 'pixi.js';
import { expect } from 'vitest';
import { journeyTest } from './driver.ts';

interface Seat extends Container {
  coin: number;
  compoGun: { type: number };
}

const LASER = 201;
const TRIDENT = 103;

journeyTest('skills and boss guns come, shoot and go, and the coins agree', async ({ journey }) => {
  const { players, wallet } = journey.portal;
  const play = (scene: string) => journey.control({ do: 'scene', scene });
  await play('skills');
  const app = await journey.start();
  await app.tap('English');
  await app.tap('OK');
  await app.tap('btnPlayNow');
  await app.tap('game_fish');
  await app.tap('btnRoomThuong');
  await app.waitFor('baseStation0');
  const [me] = players.all();
  const seat = () =>
    app.page.evaluate(() => {
      const { stage } = (globalThis as unknown as { __PIXI_DEVTOOLS__: { stage: Container } }).__PIXI_DEVTOOLS__;
      const { coin, compoGun } = stage.getChildByLabel('baseStation0', true) as Seat;
      return { coins: coin, gun: compoGun.type };
    });
  const has = (gun: number) => expect.poll(seat).toMatchObject({ gun });

  // Ready as soon as the server says so.
  await expect
    .poll(async () => {
      await app.tap('btnSkill1');
      return (await seat()).gun;
    })
    .toBe(LASER);
  // No touch counts while the gun is changed.
  await app.letPass(0.6);
  await app.tapAt(640, 300);
  await has(0);

  await play(`gun-${TRIDENT}`);
  await has(TRIDENT);
  for (let i = 0; i < 4; i++) await app.tapAt(500 + i * 60, 250);
  await app.tap('gunPlate');
  // It flies out first.
  await app.letPass(0.4);
  await app.tap('btnChangeGun0');
  await has(0);
  await expect.poll(async () => (await seat()).coins - wallet.balance(me!.id)).toBe(0);
});
