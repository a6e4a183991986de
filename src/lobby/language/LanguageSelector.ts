import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { Observable } from '../../core/Observable.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { reloadPage } from '../../core/utilities/reloadPage.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { drawnDisc } from '../../ui/drawnTexture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { fitWidth, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { LongList } from '../../ui/widgets/LongList.ts';

const ATLAS = 'AtlasLogin';

export interface SelectorLook {
  /** The strip behind title and box. */
  hasStrip: boolean;
  title: TextStyleRecord;
  /** The shown language: its flag's middle in the box, and its name's distance from there. */
  shown: FlagLook & PointData & { nameX: number };
  /** The list: `y` counts from the box's middle, `width` is that of a row's tap area. */
  rows: FlagLook & PointData & { gap: number; width: number; nameGap: number };
}

interface FlagLook {
  radius: number;
  scale: number;
  fontSize: number;
}

const STRIP_HEIGHT = 60;
/** For the open list, from the top of the screen. */
const ROOM = 620;
/** Between a long name and what follows it. */
const NAME_MARGIN = 5;
const ring = drawnDisc(40, { edge: '#2a1266', line: 3 });

const WITH_STRIP: SelectorLook = {
  hasStrip: true,
  title: { fill: 0xffffff },
  shown: { x: 27, y: 27, radius: 22, scale: 1.5, nameX: 35, fontSize: 20 },
  rows: { x: 30, y: 60, gap: 20, width: 180, radius: 20, scale: 1.15, nameGap: 10, fontSize: 20 },
};

/** The present language in a box; a tap opens the list of all. */
export class LanguageSelector extends Container {
  protected readonly title: Text;
  protected readonly box = new Container({ label: 'language' });
  private readonly _flag = new Sprite({ anchor: 0.5 });
  private readonly _nameText: Text;
  private readonly _arrow = new Sprite({ texture: texture(ATLAS, 'arrowChoose'), anchor: 0.5 });
  private readonly _list = new Container({ label: 'languages', visible: false });
  private readonly _background: Graphics;
  private readonly _rows = new Container();
  readonly onUpdateLang = new Observable();
  private _currentKey = '';
  private _opening?: gsap.core.Timeline;

  constructor(private readonly _look = WITH_STRIP) {
    super();
    const { hasStrip, title, shown, rows } = _look;
    if (hasStrip) this.addChild(new Sprite(texture(ATLAS, 'bgChooseLanguage'))).height = STRIP_HEIGHT;
    this.title = this.addChild(new Text({ style: toTextStyle(title), anchor: { x: 0, y: 0.5 } }));
    this.title.position.set(20, STRIP_HEIGHT / 2);

    const plate = new Sprite(texture(ATLAS, 'bgDropDownList'));
    const flag = roundFlag(this._flag, shown);
    flag.position.copyFrom(shown);
    this._nameText = nameLabel(shown.fontSize, shown.x + shown.nameX, shown.y);
    this._arrow.position.set(plate.width - 10 - this._arrow.width / 2, plate.height / 2);
    this.addChild(this.box).addChild(this._list, plate, flag, this._nameText, this._arrow);
    this.box.interactButtonMode = true;
    this.box.pointerTap(() => this._openCtnChoose());

    this._addItemLang(plate.width);
    const halfRow = rows.radius + rows.gap / 2;
    const height = PreLoaderConfig.LanguageOptionConfig.length * 2 * halfRow;
    const list = new LongList(this._rows, plate.width, height, ROOM);
    list.y = rows.y - halfRow;
    const bottom = list.y + list.height;
    this._background = Graphics.RoundedRect(0, 0, plate.width, bottom, 5, 0x2a1266, 1, 2, 0xffd95c);
    // Taps between the rows must not reach the screen behind.
    this._background.interactive = true;
    // A tap beside the open list closes it as one on the box does.
    const { appRealWidth: width, appRealHeight } = AppInfo;
    const hitArea = new Rectangle(-width, -appRealHeight, 2 * width, 2 * appRealHeight);
    this._list.addChild(new Container({ eventMode: 'static', hitArea }), this._background, list);
    this._list.y = plate.height / 2;
    this.updateLang();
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
    this._flag.texture = texture('AtlasLobby', image);
    this._nameText.text = name.toUpperCase();
    fitWidth(this._nameText, this._arrow.x - this._arrow.width / 2 - this._nameText.x - NAME_MARGIN);
    if (key === this._currentKey) return;
    this._currentKey = key;
    this.onUpdateLang.notifyObservers();
  }

  private _addItemLang(listWidth: number): void {
    const options = PreLoaderConfig.LanguageOptionConfig;
    const { x, radius, gap } = this._look.rows;
    options.forEach((option, index) => {
      const row = this._rows.addChild(this._getItemLang(option, listWidth - x));
      row.position.set(x, (index + 0.5) * (2 * radius + gap));
      if (index === options.length - 1) return;
      const line = this._rows.addChild(new Sprite({ texture: texture(ATLAS, 'lineViolet'), anchor: 0.5 }));
      line.position.set(listWidth / 2, row.y + radius + 10);
    });
    const shown = options.find(({ key }) => key === AppInfo.gameSetting.language?.key) ?? options[0];
    if (shown) this.selectLang(shown);
  }

  private _getItemLang(option: LanguageOption, width: number): Container {
    const { rows } = this._look;
    const row = new Container({ label: `language_${option.key}` });
    const flag = new Sprite({ texture: texture('AtlasLobby', option.image), anchor: 0.5 });
    row.addChild(roundFlag(flag, rows));
    const name = row.addChild(nameLabel(rows.fontSize, flag.width / 2 + rows.nameGap, 0));
    name.text = option.name.toUpperCase();
    fitWidth(name, width - name.x - NAME_MARGIN);
    const height = 2 * rows.radius + rows.gap;
    row.hitArea = new Rectangle(-20, -height / 2, rows.width, height);
    row.interactButtonMode = true;
    row.pointerTap(() => void this._onClickItem(option));
    return row;
  }

  private async _onClickItem(option: LanguageOption): Promise<void> {
    if (!(await AppInfo.preLoader.setLanguage(option.key))) return;
    this.selectLang(option);
    // After a sign-out, the lobby and its popups still have their texts in the former language.
    if (!AppInfo.preLoader.screenController.lobbyScreen.isDisposed) void reloadPage();
  }

  private _openCtnChoose(): void {
    if (this._opening?.isActive()) return;
    if (this._list.visible) this._hideChoose();
    else this._showChoose();
  }

  private _showChoose(): void {
    this._opening ??= this._createOpening();
    this._list.visible = true;
    this._opening.restart();
    this._arrow.rotation = Math.PI;
  }

  private _hideChoose(): void {
    this._opening?.reverse();
    this._arrow.rotation = 0;
  }

  private _createOpening(): gsap.core.Timeline {
    const opening = gsap.timeline({ paused: true, onReverseComplete: () => void (this._list.visible = false) });
    opening.fromTo(this._background, { scaleY: 0 }, { scaleY: 1, duration: 0.25, ease: 'none' });
    const { children } = this._rows;
    const each = 0.5 / children.length;
    children.forEach((child, index) => {
      opening.fromTo(child, { alpha: 0 }, { alpha: 1, duration: each }, 0.125 + (index * each) / 2);
    });
    return opening;
  }
}

function roundFlag(flag: Sprite, { radius, scale }: FlagLook): Container {
  flag.scale.set(scale);
  const mask = Graphics.Circle(0, 0, radius, 0xffffff);
  const round = new Container({ children: [flag, mask] });
  round.mask = mask;
  // The rim hides the mask's jagged edge.
  const rim = new Sprite({ texture: ring(), anchor: 0.5, width: 2 * radius + 2, height: 2 * radius + 2 });
  return new Container({ children: [round, rim] });
}

function nameLabel(fontSize: number, x: number, y: number): Text {
  const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize, fill: 0xffffff });
  return new Text({ style, anchor: { x: 0, y: 0.5 }, x, y });
}
