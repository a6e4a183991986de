import type { AtlasTable, CannonLook, Color, Draw, Frames } from '../kit.ts';
import { cannon, frame, glow, glowing, GOLD, linear, net, Path2D, series, shot, turned } from '../kit.ts';

interface Gun extends CannonLook {
  power: Color;
}

/** From the weakest to the strongest of a room. */
const GUNS: Gun[] = [
  { color: 'blue', power: 'sky' },
  { color: 'green', power: 'lime', barrels: 2 },
  { color: 'purple', power: 'pink', barrels: 2, metal: GOLD },
  { color: 'orange', power: 'yellow', barrels: 3 },
  { color: 'red', power: 'orange', barrels: 3, metal: GOLD },
];

const gunFrames = (gun: Gun, id: number): Frames => ({
  ...series(`gun${id}idle`, 2, 124, 178, () => cannon(gun)),
  ...series(`gun${id}fire`, 5, 124, 178, (phase) => cannon(gun, 1 - phase)),
  ...series(`bullet${id}fire`, 2, 36, 70, () => shot(gun.power)),
  ...series(`bulletOther${id}fire`, 2, 36, 70, () => shot('grey')),
});

/** Four corners and a cross that close around a fish. */
const aim: Draw = (ctx, w, h) => {
  ctx.strokeStyle = linear(ctx, 0, 0, 0, h, ['#ffb0a0', '#ff2a2a', '#b00a1a']);
  ctx.lineWidth = w * 0.055;
  ctx.lineCap = 'round';
  const r = w * 0.4;
  for (let i = 0; i < 4; i++) {
    ctx.beginPath();
    ctx.arc(w / 2, h / 2, r, (i * Math.PI) / 2 + 0.35, ((i + 1) * Math.PI) / 2 - 0.35);
    ctx.stroke();
  }
  ctx.stroke(
    new Path2D(
      `M${w / 2} ${h * 0.02}V${h * 0.24}M${w / 2} ${h * 0.76}V${h * 0.98}M${w * 0.02} ${h / 2}H${w * 0.24}M${w * 0.76} ${h / 2}H${w * 0.98}`,
    ),
  );
};

/** Guns and nets of the ordinary rooms. */
export const fishRoom: AtlasTable = {
  AtlasGun: {
    ...series('gunLock', 6, 110, 110, (phase) => turned(phase * (Math.PI / 2), glowing('#ff5a3a', 5, aim))),
    LineLock: frame(22, 22, glow('red')),
  },
  ...Object.fromEntries(GUNS.map((gun, id) => [`AtlasGun${id}`, gunFrames(gun, id)])),
  AtlasBulletExplode: series('bulletExplode', 10, 150, 150, (phase) => net(phase)),
};
