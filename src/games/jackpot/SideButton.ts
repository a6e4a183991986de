import { Container, Graphics, GraphicsPath } from 'pixi.js';

const RADIUS = 30;
const ICON_GRID = 24;
const ICON_SCALE = 1.4;
const COLORS = { edge: 0x4f1d00, rim: 0xffcf33, face: 0x5a1fb0, icon: 0xfff6d0, pressed: 0xbbbbbb };

/** Outlines on a grid of 24 by 24. */
const ICONS = {
  trophy:
    'M7 4 L17 4 L17 10 C17 17 7 17 7 10 Z M7 6 L3 6 C3 10 5 11 7 11 M17 6 L21 6 C21 10 19 11 17 11 M12 15 L12 20 M8 20 L16 20',
  question: 'M7.5 8.5 C7.5 2.5 16.5 2.5 16.5 8.5 C16.5 12 12 11.5 12 15.5 M12 20 L12 20.5',
  home: 'M3 12 L12 3.5 L21 12 M5.5 10.5 L5.5 20 L10 20 L10 14.5 L14 14.5 L14 20 L18.5 20 L18.5 10.5',
};

export type SideIcon = keyof typeof ICONS;

/** A round button at the screen's right edge. It is drawn here, because the game's atlases have no picture for it. */
export class SideButton extends Container {
  constructor(icon: SideIcon, onTap: () => void) {
    super({ eventMode: 'static', cursor: 'pointer' });
    const face = new Graphics({ x: RADIUS, y: RADIUS });
    face.circle(0, 0, RADIUS).fill(COLORS.edge);
    face.circle(0, 0, RADIUS - 1.5).fill(COLORS.rim);
    face.circle(0, 0, RADIUS - 5).fill(COLORS.face);
    face.ellipse(0, -11, 18, 12).fill({ color: 0xffffff, alpha: 0.18 });
    const sign = new Graphics({ x: RADIUS, y: RADIUS, scale: ICON_SCALE, pivot: ICON_GRID / 2 });
    sign.path(new GraphicsPath(ICONS[icon])).stroke({ color: COLORS.icon, width: 2.4, cap: 'round', join: 'round' });
    // The stage is drawn without antialiasing.
    this.addChild(new Container({ children: [face, sign] })).cacheAsTexture({ antialias: true });
    this.mousedown = () => (this.tint = COLORS.pressed);
    this.mouseup = this.mouseupoutside = () => (this.tint = 0xffffff);
    this.mouseclick = onTap;
  }
}
