import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { THROWN_ITEMS } from '../../../../net/protocol/tienlen/constants.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { drawnDisc, drawnTexture } from '../../../../ui/drawnTexture.ts';
import { BUTTONS, THROWN } from '../atlases.ts';
import { root, table } from '../game.ts';
import type { TienLenSeat } from '../seats/TienLenSeat.ts';
import { at, textButton } from '../widgets/pieces.ts';
import { Throttle } from '../widgets/Throttle.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { sendChat } from './sendChat.ts';

const BUTTON_CIRCLE = 80;
const GROUND = 170;

const plate = drawnDisc(63, { fill: '#0009', edge: '#8a8a8a', line: 3 });
const ground = drawnTexture(GROUND, GROUND, (context) => {
  Object.assign(context, { fillStyle: '#00000080', strokeStyle: '#0009', lineWidth: 30 });
  context.arc(GROUND / 2, GROUND / 2, 70, 0, 2 * Math.PI);
  context.fill();
  context.stroke();
});

export interface ThrownItem {
  /** Also its chat code. */
  id: number;
  /** The flying picture, and the frames of its landing. */
  thumb: Texture;
  movie: Texture[];
}

export class TienLenItemButton extends Container {
  readonly itemId: number;

  constructor({ id, thumb }: ThrownItem) {
    super({ label: `btn${THROWN_ITEMS[id]}` });
    this.itemId = id;
    this.addChild(new Sprite({ texture: plate(), anchor: 0.5 }));
    this.addChild(new Sprite({ texture: thumb, anchor: 0.5, scale: 0.7, x: 1, y: 1 }));
    this.interactButtonMode = true;
  }
}

/** The ring of items that can be thrown at another player, with the button for that player's information. */
export class TienLenItemPicker extends TienLenCompo {
  /** The seat that it is open on. */
  compoPlay?: TienLenSeat;

  readonly btnInfo = textButton('btnInfo', { atlas: BUTTONS, frame: 'BtnInfo' }, () =>
    this._choose((userId) => root().popupController.showPopupUserInfo(userId)),
  );

  private readonly _items: ThrownItem[] = THROWN_ITEMS.map((name, id) => ({
    id,
    thumb: texture(THROWN, `${name}Thumb`),
    movie: textures(THROWN, name),
  }));
  private readonly _throttle = new Throttle();
  private _opening?: gsap.core.Tween;

  constructor() {
    super({ label: 'itemPicker', visible: false });
    this.addChild(new Sprite({ texture: ground(), anchor: 0.5 }));
    for (const item of this._items) {
      const angle = (2 * Math.PI * item.id) / this._items.length;
      const button = at(BUTTON_CIRCLE * Math.cos(angle), BUTTON_CIRCLE * Math.sin(angle), new TienLenItemButton(item));
      this.addChild(button).mouseclick = () => this._choose((userId) => sendChat(this._throttle, item.id, userId));
    }
    this.addChild(this.btnInfo).visible = !root().isTour;
  }

  getItemById(id: number): ThrownItem | undefined {
    return this._items[id];
  }

  attach(seat: TienLenSeat): void {
    this.compoPlay = seat;
    this.position.copyFrom(seat);
    this.show();
  }

  override show(): void {
    this.visible = true;
    this.interactiveChildren = false;
    table().componentController.showOverlay(() => this._close(), this, 0);
    this._opening?.kill();
    this._opening = gsap.fromTo(
      this,
      { rotation: 2 * Math.PI, scaleX: 0, scaleY: 0 },
      {
        rotation: 0,
        scaleX: 1,
        scaleY: 1,
        duration: 0.3,
        ease: 'back.out(0.5)',
        onComplete: () => void (this.interactiveChildren = true),
        onReverseComplete: () => this.hide(),
      },
    );
  }

  updateUITour(): void {
    this.btnInfo.visible = false;
  }

  clearUITour(): void {
    this.btnInfo.visible = true;
  }

  clear(): void {
    if (this.visible) table().componentController.hideOverlay();
    this.compoPlay = undefined;
    this._opening?.kill();
    this.hide();
  }

  private _choose(action: (userId: number) => void): void {
    this._close();
    if (this.compoPlay) action(this.compoPlay.userId);
  }

  private _close(): void {
    this.interactiveChildren = false;
    this._opening?.reverse();
    table().componentController.hideOverlay();
  }
}
