import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import type { Texture } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { Observable } from '../../core/Observable.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';

const ATLAS = 'AtlasLogin';

export interface SelectorLook {
  /** The strip behind title and box. */
  hasStrip: boolean;
  title: TextStyleRecord;
  /** The shown language, in the box. */
  flagX: number;
  flagRadius: number;
  nameX: number;
  fontSize: number;
  /** The list's rows. */
  rowX: number;
  rowHeight: number;
  rowRadius: number;
  rowFontSize: number;
}

/** The present language in a box; a tap opens the list of all. */
export class LanguageSelector extends Container {
  protected readonly title: Text;
  protected readonly box = new Container({ label: 'language' });

  private readonly flag: Sprite;
  private readonly nameText: Text;
  private readonly arrow: Sprite;
  private readonly list = new Container({ label: 'languages', visible: false });
  private readonly background: Graphics;
  private readonly rows = new Container({ y: 50 });
  private readonly onUpdateLang = new Observable();
  private currentKey = '';
  private opening?: gsap.core.Timeline;

  constructor(private readonly look: SelectorLook) {
    super();
    const { title, flagX, flagRadius, nameX, fontSize } = look;
    if (look.hasStrip) this.addChild(new Sprite(texture(ATLAS, 'bgChooseLanguage')));
    this.title = this.addChild(new Text({ style: toTextStyle(title), anchor: { x: 0, y: 0.5 }, x: 20, y: 30 }));

    const plate = this.box.addChild(new Sprite(texture(ATLAS, 'bgDropDownList')));
    const middle = plate.height / 2;
    this.flag = new Sprite({ anchor: 0.5 });
    this.box.addChild(roundFlag(this.flag, flagRadius, flagX, middle));
    this.nameText = this.box.addChild(nameLabel(fontSize, flagX + nameX, middle));
    this.arrow = this.box.addChild(new Sprite({ texture: texture(ATLAS, 'arrowChoose'), anchor: 0.5 }));
    this.arrow.position.set(plate.width - 20 - this.arrow.width / 2, middle);
    this.box.interactButtonMode = true;
    this.box.pointerTap(() => this._openCtnChoose());

    const height = this.rows.y + PreLoaderConfig.LanguageOptionConfig.length * look.rowHeight - 10;
    this.background = Graphics.RoundedRect(4, 0, plate.width - 8, height, 14, 0x2a1266, 1, 2, 0xffd95c);
    // Taps between the rows must not reach the screen behind.
    this.background.interactive = true;
    this.list.addChild(this.background, this.rows);
    this.list.y = middle;
    this.box.addChildAt(this.list, 0);
    this.addChild(this.box);
    this._addItemLang();
    this.updateLang();
  }

  addCbUpdateLang(callback: () => void, scope?: object): void {
    this.onUpdateLang.add(callback, -1, false, scope);
  }

  /** The title follows the language; the box stands right behind it. */
  updateLang(): void {
    this.title.text = languageText('key_text_select_language');
    this.box.x = this.title.x + this.title.width + 10;
  }

  updateStyleTextChoose(style: TextStyleRecord): void {
    Object.assign(this.title.style, toTextStyle(style));
  }

  selectLang({ key, image, name }: LanguageOption): void {
    this.flag.texture = this._getFlag(image);
    this.nameText.text = name.toUpperCase();
    if (key === this.currentKey) return;
    this.currentKey = key;
    this.onUpdateLang.notifyObservers();
  }

  protected _getFlag(image: string): Texture {
    return texture('AtlasLobby', image);
  }

  private _addItemLang(): void {
    const options = PreLoaderConfig.LanguageOptionConfig;
    const { rowX, rowHeight, rowRadius, rowFontSize } = this.look;
    options.forEach((option, index) => {
      const row = new Container({ label: `language_${option.key}`, x: rowX, y: index * rowHeight });
      const flag = new Sprite({ texture: this._getFlag(option.image), anchor: 0.5 });
      const name = nameLabel(rowFontSize, rowRadius + 12, 0);
      name.text = option.name.toUpperCase();
      row.addChild(roundFlag(flag, rowRadius, 0, 0), name);
      row.hitArea = new Rectangle(-rowX, -rowHeight / 2, this.background.width, rowHeight);
      row.interactButtonMode = true;
      row.pointerTap(() => void this._onClickItem(option));
      this.rows.addChild(row);
      if (index === options.length - 1) return;
      const line = new Sprite({ texture: texture(ATLAS, 'lineViolet'), anchor: 0.5 });
      line.position.set(this.background.width / 2, row.y + rowHeight / 2);
      line.width = this.background.width - 24;
      this.rows.addChild(line);
    });
    const shown = options.find(({ key }) => key === AppInfo.gameSetting.language?.key) ?? options[0];
    if (shown) this.selectLang(shown);
  }

  private async _onClickItem(option: LanguageOption): Promise<void> {
    if (await AppInfo.preLoader.setLanguage(option.key)) this.selectLang(option);
  }

  private _openCtnChoose(): void {
    if (this.opening?.isActive()) return;
    if (this.list.visible) this._hideChoose();
    else this._showChoose();
  }

  private _showChoose(): void {
    this.opening ??= this.createOpening();
    this.list.visible = true;
    this.opening.restart();
    this.arrow.rotation = Math.PI;
  }

  private _hideChoose(): void {
    this.opening?.reverse();
    this.arrow.rotation = 0;
  }

  private createOpening(): gsap.core.Timeline {
    const opening = gsap.timeline({ paused: true, onReverseComplete: () => void (this.list.visible = false) });
    opening.fromTo(this.background, { scaleY: 0 }, { scaleY: 1, duration: 0.25, ease: 'none' });
    const { children } = this.rows;
    const each = 0.5 / children.length;
    children.forEach((child, index) => {
      opening.fromTo(child, { alpha: 0 }, { alpha: 1, duration: each }, 0.125 + (index * each) / 2);
    });
    return opening;
  }
}

function roundFlag(flag: Sprite, radius: number, x: number, y: number): Container {
  const mask = Graphics.Circle(0, 0, radius, 0xffffff);
  const round = new Container({ x, y, children: [flag, mask] });
  round.mask = mask;
  return round;
}

function nameLabel(fontSize: number, x: number, y: number): Text {
  const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize, fill: 0xffffff });
  return new Text({ style, anchor: { x: 0, y: 0.5 }, x, y });
}
