import { gsap } from 'gsap';
import { Container, FillGradient, Text } from 'pixi.js';
import { PreLoaderConfig } from '../../../core/PreLoaderConfig.ts';
import { Coin } from '../../../core/utilities/coins.ts';
import { Graphics } from '../../../ui/extensions/Graphics.ts';
import { fitWidth, toTextStyle } from '../../../ui/extensions/text.ts';
import { CoinParticleEffect } from '../../../ui/particles/CoinParticleEffect.ts';
import { RoomEffect } from '../effects/RoomEffect.ts';
import type { BanCa } from '../room/BanCa.ts';
import { MIDDLE, NO_SEAT_TARGET } from '../room/places.ts';
import { ConfigParticleSpinUpdate } from './ConfigParticleSpinUpdate.ts';
import { SideWin } from './SideWin.ts';

declare module '../../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Seconds in which the wheel appears, and in which it turns. */
    TimeShowSpin: number;
    TimeRotationSpin: number;
    /** Where the winner's first slice comes to rest: radians from the top. */
    AdditionRotationSpin: number;
  }
}

export interface LuckySpin {
  prize: number;
  winner: number;
  players: readonly { userId: number; userName: string }[];
}

const COLORS = ['#ffcc44', '#ff2244', '#00bb88', '#bb33ee'];
const RADIUS = { rim: 205, slices: 200, names: 170, shade: 100, hub: 50 };
const FONT = { fontFamily: 'Tahoma', fontWeight: 'bold' } as const;
const SHADOW = { dropShadow: true, dropShadowDistance: 0, dropShadowBlur: 4 };
const GOLD = 0xd9a32b;
/** A longer name would reach out of the narrowest slice. */
const NAME_WIDTH = 124;
const PRIZE_WIDTH = 84;
const COINS_OF = 20;
const SHOWN = 3;

/** Lighter in the middle of the wheel and darker at its rim. */
function domed(color: string): FillGradient {
  const towards = (other: string, share: number): string => gsap.utils.interpolate(color, other, share);
  return new FillGradient({
    type: 'radial',
    textureSpace: 'global',
    center: { x: 0, y: 0 },
    outerCenter: { x: 0, y: 0 },
    outerRadius: RADIUS.slices,
    colorStops: [
      { offset: 0.3, color: towards('#ffffff', 0.3) },
      { offset: 0.75, color },
      { offset: 1, color: towards('#000000', 0.25) },
    ],
  });
}

/** A draw among all players at the table. Everybody has two slices, opposite each other. */
export class CompoLuckySpin extends RoomEffect {
  private readonly _wheel = new Container({ label: 'slices' });
  private readonly _win: SideWin;
  private _coins?: CoinParticleEffect;

  constructor(
    room: BanCa,
    private readonly _spin: LuckySpin,
    private readonly _onEnd: () => void,
  ) {
    super(room);
    this._win = new SideWin(room, _spin.winner, this);
    this._win.book(_spin.prize);
  }

  protected override build(): void {
    this.name = 'luckySpin';
    this.position.copyFrom(MIDDLE);
    this._wheel.addChild(Graphics.Circle(0, 0, RADIUS.rim, 0xffffff, 1, 3, GOLD));
    const { players } = this._spin;
    for (let slice = 0; slice < 2 * players.length; slice++) this._wheel.addChild(this._makeSlice(slice));
    this._wheel.addChild(Graphics.Circle(0, 0, RADIUS.shade, 0x000000, 0.4));
    const hub = new Container({ children: this._makeHub() });
    this.addChild(this._wheel, hub);
    // The stage is drawn without antialiasing.
    for (const part of [this._wheel, hub]) part.cacheAsTexture({ antialias: true, resolution: 2 });
  }

  override show(): void {
    const { TimeShowSpin } = PreLoaderConfig;
    gsap.fromTo(this.scale, { x: 0.2, y: 0.2 }, { x: 1, y: 1, duration: TimeShowSpin, ease: 'elastic.out(1,0.5)' });
    this.room.after(TimeShowSpin, () => this.spin(), this);
  }

  spin(): void {
    const { winner, players } = this._spin;
    const slice = players.findIndex(({ userId }) => userId === winner);
    // Nothing to stop on: the coins must come all the same.
    if (slice < 0) {
      this._win.show(COINS_OF);
      this.dispose();
      return;
    }
    const { TimeRotationSpin, AdditionRotationSpin } = PreLoaderConfig;
    const rotation = AdditionRotationSpin - (slice * Math.PI) / players.length;
    gsap.fromTo(this._wheel, { rotation: 0 }, { rotation, duration: TimeRotationSpin, ease: 'quint.out' });
    this._coins = new CoinParticleEffect(ConfigParticleSpinUpdate);
    this._coins.init();
    // Behind the wheel, from under its rim.
    this.parent?.addChild(this._coins);
    this._coins.playParticle(MIDDLE.x, MIDDLE.y);
    this.room.after(TimeRotationSpin, () => this.onFinishSpin(), this);
  }

  onFinishSpin(): void {
    this._win.show(COINS_OF);
    this._coins?.destroy();
    this._coins = undefined;
    this.room.after(SHOWN, () => this._flyTo(), this);
  }

  override dispose(): void {
    if (this.destroyed) return;
    super.dispose();
    this._coins?.destroy();
    this._win.land();
    this._onEnd();
  }

  private _flyTo(): void {
    const { seat } = this._win;
    const { x, y } = seat && !seat.destroyed ? seat.coinPlace : NO_SEAT_TARGET;
    gsap.to(this.position, { x, y, duration: 1, ease: 'none' });
    gsap.to(this.scale, { x: 0.1, y: 0.1, duration: 1, ease: 'none' });
    this.room.after(1, () => this.dispose(), this);
  }

  /** Straight up, then turned to its place. */
  private _makeSlice(index: number): Container {
    const { players } = this._spin;
    const half = 90 / players.length;
    const color = COLORS[(index % players.length) % COLORS.length]!;
    const shape = new Graphics().drawSlice(0, 0, -half, half, 0, RADIUS.slices).fill(domed(color));
    const name = new Text({
      text: players[index % players.length]!.userName,
      anchor: 0.5,
      position: { x: 0, y: -RADIUS.names },
      rotation: Math.PI,
      style: toTextStyle({ ...FONT, fontSize: 20, fill: 0xffffff, ...SHADOW }),
    });
    fitWidth(name, NAME_WIDTH);
    const slice = new Container({ label: `item${index}`, rotation: (index * Math.PI) / players.length });
    slice.addChild(shape, name);
    return slice;
  }

  private _makeHub(): Container[] {
    const style = toTextStyle({ ...FONT, fontSize: 26, fill: 0xffd000, strokeThickness: 5 });
    const prize = new Text({ text: Coin(this._spin.prize), anchor: 0.5, style });
    fitWidth(prize, PRIZE_WIDTH);
    return [
      Graphics.Circle(0, 0, RADIUS.hub, 0xffffff, 1, 3, GOLD),
      Graphics.Triangle([-30, 0, 30, 0, 0, 70], 0xffffff),
      prize,
    ];
  }
}
