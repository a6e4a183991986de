import type { Texture } from 'pixi.js';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { TienLenChatKinds } from '../../../../net/protocol/tienlen/constants.ts';
import { Atlas, textures } from '../../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../../ui/extensions/MovieClip.ts';
import { EMOTICON_ICONS, POPUP_STYLE } from '../atlases.ts';
import { table } from '../game.ts';
import { loadAtlas } from '../resources.ts';
import { at, named, nineSlice, picture } from '../widgets/pieces.ts';
import { Throttle } from '../widgets/Throttle.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenChatIconItem, TienLenChatTextItem } from './chatItems.ts';
import { sendChat } from './sendChat.ts';

const { ITEM, NAME_ICON, NAME_TEXT } = TienLenChatKinds;

const SIZE = [800, 310] as const;
const TEXTS = { x: 110, y: 35, columns: 2, stepX: 210 };
const ICONS = { x: 460, y: 40, columns: 6, stepX: 60 };
const ROW_STEP = 60;
const SPEEDS: Record<number, number | undefined> = { 6: 0.6, 10: 0.2, 11: 0.5, 12: 0.5 };

type EmoticonCallback = (id: number, frames: Texture[], speed: number) => void;

const cell = ({ x, y, columns, stepX }: typeof TEXTS, index: number): [number, number] => [
  x + stepX * (index % columns),
  y + ROW_STEP * Math.floor(index / columns),
];

/** The ready-made texts and emoticons that a player can send. Each emoticon's frames are loaded on demand. */
export class TienLenEmoticonPanel extends TienLenCompo {
  private readonly _preview = new MovieClip();
  private readonly _texts = new Map<number, string>();
  private readonly _frames = new Map<number, Texture[]>();
  /** By emoticon id, then by the id of the user whose seat waits for it. */
  private readonly _waiting = new Map<number, Map<number, EmoticonCallback>>();
  private _hovered?: TienLenChatIconItem;

  constructor() {
    super({ label: 'emoticonPanel' });
    this.addChild(nineSlice(POPUP_STYLE, 'bgNotify', SIZE, 46, 55)).interactive = true;
    this._addTexts();
    this._addIcons();
    const close = this.addChild(at(SIZE[0], 0, named('btnCloseEmoticons', picture(POPUP_STYLE, 'btnCloseSimple'))));
    close.interactButtonMode = true;
    close.mouseclick = () => this.hide();
    this.addChild(this._preview).anchor.set(0.5);
    this._preview.eventMode = 'none';
    this.visible = this._preview.visible = false;
  }

  override show(): void {
    this.visible = true;
    table().componentController.showOverlay(() => this.hide(), this, 0);
  }

  override hide(): void {
    this.visible = false;
    this._endPreview();
    table().componentController.hideOverlay();
  }

  getTextEmotion(code: number): string | undefined {
    return this._texts.get(code);
  }

  getSpeedEmoticon(id: number): number {
    return SPEEDS[id] ?? 1;
  }

  /** Asking for frames that are missing starts their load. */
  getTexturesEmoticon(id: number): Texture[] | undefined {
    const frames = this._frames.get(id);
    const file = PreLoaderConfig.ResourceGameLoadByList?.AtlasEmoticon?.[id];
    if (!frames && file) void loadAtlas(file).then((atlas) => this.destroyed || this._onLoaded(id, atlas));
    return frames;
  }

  /** A user waits for an emoticon only once. */
  addCallbackLoadAtlas(callback: EmoticonCallback, id: number, userId: number): void {
    const callbacks = this._waiting.get(id) ?? new Map<number, EmoticonCallback>();
    this._waiting.set(id, callbacks.set(userId, callback));
  }

  private _addTexts(): void {
    const throttle = new Throttle();
    const texts = Object.values(PreLoaderConfig.Strings?.['txtListItemChat'] ?? {});
    texts.forEach((text, i) => {
      const code = ITEM[`${NAME_TEXT}${i}`];
      if (code === undefined || typeof text !== 'string') return;
      this._texts.set(code, text);
      this.addChild(at(...cell(TEXTS, i), new TienLenChatTextItem(text, code))).mouseclick = () =>
        this._send(throttle, code);
    });
  }

  private _addIcons(): void {
    const throttle = new Throttle();
    textures(EMOTICON_ICONS, 'emotion_').forEach((texture, i) => {
      const code = ITEM[`${NAME_ICON}${i}`];
      if (code === undefined) return;
      const icon = this.addChild(at(...cell(ICONS, i), new TienLenChatIconItem(texture, code)));
      icon.mouseclick = () => this._send(throttle, code);
      icon.on('pointerover', () => this._startPreview(icon));
      icon.on('pointerout', () => this._endPreview());
    });
  }

  private _send(throttle: Throttle, code: number): void {
    this.hide();
    sendChat(throttle, code);
  }

  private _startPreview(icon: TienLenChatIconItem): void {
    this._endPreview();
    this._hovered = icon;
    const frames = this.getTexturesEmoticon(icon.idEmoticon);
    if (!frames) {
      icon.scale.set(1);
      return;
    }
    icon.alpha = 0;
    this._preview.position.copyFrom(icon);
    this._preview.textures = frames;
    this._preview.animationSpeed = this.getSpeedEmoticon(icon.idEmoticon);
    this._preview.visible = true;
  }

  private _endPreview(): void {
    this._hovered?.rest();
    this._hovered = undefined;
    this._preview.gotoAndStop(0);
    this._preview.visible = false;
  }

  private _onLoaded(id: number, atlas: string): void {
    const frames = Atlas.get(atlas)?.lists.get(`e${id}_`);
    if (!frames) return;
    this._frames.set(id, frames);
    if (this._hovered?.idEmoticon === id) this._startPreview(this._hovered);
    for (const callback of this._waiting.get(id)?.values() ?? []) callback(id, frames, this.getSpeedEmoticon(id));
    this._waiting.delete(id);
  }
}
