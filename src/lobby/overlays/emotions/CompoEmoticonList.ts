import { Sprite } from 'pixi.js';
import type { Container } from 'pixi.js';
import { AppInfo } from '../../../core/AppInfo.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { drawnTexture } from '../../../ui/drawnTexture.ts';
import { BuiltCompo } from '../../../ui/widgets/BuiltCompo.ts';
import { SpriteButton } from '../../../ui/widgets/SpriteButton.ts';
import { TextButton, TextButtonOption } from '../../../ui/widgets/TextButton.ts';
import { EmotionCell } from './EmotionCell.ts';

/** A player's seat at a table. */
export type EmotionSeat = Container & { ShowFunnyEmotion?(emotion: number | string): void };

const WIDTH = 320;
const HEIGHT = 300;
const TOP = -35;
const COLUMNS = 6;
const POKER = { atlas: 'AtlasPokerPopup', width: 280, height: 230 };

const backgroundTexture = drawnTexture(WIDTH, HEIGHT, (context) => {
  const face = context.createLinearGradient(0, 0, 0, HEIGHT);
  face.addColorStop(0, '#4b2178');
  face.addColorStop(1, '#1d0a3e');
  context.fillStyle = face;
  context.strokeStyle = '#f2b53a';
  context.lineWidth = 3;
  context.beginPath();
  context.roundRect(1.5, 1.5, WIDTH - 3, HEIGHT - 3, 8);
  context.fill();
  context.stroke();
});

/** The faces that a player can make at a table. They open beside the player's own seat. */
export class CompoEmoticonList extends BuiltCompo {
  private _compoInUse?: EmotionSeat;

  protected override build(): void {
    this.name = 'compoEmoticonList';
    const background = this.addChild(AppInfo.isGamePoker ? pokerBackground() : new Sprite(backgroundTexture()));
    background.y = TOP;
    background.eventMode = 'static';
    textures('AtlasCompoUserInfoPlay', 'emotion_').forEach((face, index) => {
      const cell = this.addChild(new EmotionCell(face, index + 1, (picked) => this.CallBackEmotionClick(picked)));
      cell.position.set(45 + 46 * (index % COLUMNS), 8 + 55 * Math.floor(index / COLUMNS));
    });
    if (AppInfo.isGamePoker) this.addChild(pokerCloseButton()).pointerTap(() => this.hide());
    else this.addChild(closeButton()).pointerDown(() => this.hide());
  }

  override show(seat: EmotionSeat): void {
    this.visible = true;
    this._compoInUse = seat;
    const { appRealWidth, appRealHeight } = AppInfo;
    // Beside a seat at the edge the list would leave the screen.
    this.x = Math.min(Math.max(seat.x + 90, 0), appRealWidth - WIDTH - 30);
    this.y = Math.min(Math.max(seat.y - 240, -TOP + 30), appRealHeight - HEIGHT - TOP);
  }

  override hide(): void {
    this.visible = false;
    this._compoInUse = undefined;
  }

  CallBackEmotionClick({ label }: Container): void {
    this._compoInUse?.ShowFunnyEmotion?.(label);
    this.hide();
  }
}

function closeButton(): TextButton {
  const option = new TextButtonOption();
  option.setButtonTexture(texture('AtlasButtonFunny', 'Close'));
  const button = new TextButton(option);
  button.name = 'btnClose';
  button.buttonMode = true;
  button.position.set(WIDTH - button.width / 2, -button.height / 2 - 28);
  return button;
}

function pokerBackground(): Sprite {
  return new Sprite({ texture: texture(POKER.atlas, 'bgNotify'), width: POKER.width, height: POKER.height });
}

function pokerCloseButton(): SpriteButton {
  const button = new SpriteButton(texture(POKER.atlas, 'btnClose'), 'btnClose');
  button.useTween = button.useTweenDown = false;
  button.scale.set(0.5);
  button.position.set(POKER.width - button.width / 2, TOP - button.height / 2);
  return button;
}
