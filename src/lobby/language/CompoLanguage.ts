import { Container, NineSliceSprite, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { setCookie } from '../../core/utilities/cookies.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { picturesOf } from '../../net/resources/Picture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { RadioButton } from '../../ui/themed/RadioButton.ts';
import { BuiltCompo } from '../../ui/widgets/BuiltCompo.ts';
import { LongList } from '../../ui/widgets/LongList.ts';
import { TextureButton } from '../../ui/widgets/TextureButton.ts';

const ATLAS = 'AtlasCompoLanguage';
const GROUP = 'giveOption';
const FONT = 'Myriad Pro';
const FIRST_ROW = 80;
/** OK stands out below the box. */
const FOOT = 45;
/** The rows of the highest box that the stage has room for. */
const ROOM = 505;
const RADIO_X = 500;
const ROW_GAP = 30;
const NOTE = '*You can change the language in the game settings';

/** As wide as its picture, and as high as the rows need it. */
function panel(frame: string, border: number, height: number): NineSliceSprite {
  return new NineSliceSprite({ texture: texture(ATLAS, frame), topHeight: border, bottomHeight: border, height });
}

/** The question of the very first start: one row for each language, and OK. */
export class CompoLanguage extends BuiltCompo {
  callBackClick?: (language: LanguageOption) => void;

  private readonly _listLanguage: { config: LanguageOption; radio: RadioButton }[] = [];
  private readonly _box = new Container({ label: 'chooser' });
  private readonly _rows = new Container({ label: 'languages' });
  private _bgSelected?: Sprite;

  protected override build(): void {
    this.name = 'compoLanguage';
    this.once('destroyed', () => picturesOf(ATLAS).forEach((picture) => picture.unload()));
    const { appRealWidth, appRealHeight } = AppInfo;
    const scene = new Sprite(texture(ATLAS, 'bgImage'));
    scene.setSize(appRealWidth, appRealHeight);
    const dim = Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0, 0.5);
    dim.interactive = true;
    this.addChild(scene, dim, this._box);
    const { width, height } = texture(ATLAS, 'bgPopup4v');
    const bottom = this._initBox(width);
    const top = Math.min((appRealHeight - height) / 2, appRealHeight - FOOT - bottom);
    this._box.position.set((appRealWidth - width) / 2, top);
  }

  getRdoSelected(): LanguageOption | undefined {
    return this._listLanguage.find(({ radio }) => radio.selected)?.config;
  }

  btnAgreeClick(): void {
    const chosen = this.getRdoSelected();
    if (!chosen) return;
    // At once: its texts may not come, and then the page's own notice speaks this language.
    setCookie('lang', chosen.key);
    this.callBackClick?.(chosen);
  }

  /** Tells its height. */
  private _initBox(width: number): number {
    const rowHeight = texture(ATLAS, 'radioButtonNormal').height + ROW_GAP;
    this._bgSelected = this._rows.addChild(new Sprite(texture(ATLAS, 'bgRadioSelect')));
    this._bgSelected.width = 500;
    this._bgSelected.eventMode = 'none';
    const options = PreLoaderConfig.LanguageOptionConfig;
    options.forEach((config, row) => this._addRow(config, row, ROW_GAP / 2 + row * rowHeight));
    const list = new LongList(this._rows, width, options.length * rowHeight, ROOM);
    list.y = FIRST_ROW - ROW_GAP / 2;

    const lastRow = list.height - rowHeight;
    const height = lastRow + 180;
    const content = panel('bgContentInfo', 24, lastRow + 120);
    content.position.set(17, 53);
    this._box.addChild(panel('bgPopup4v', 60, height), content, list);
    this._initTitle(width / 2);
    this._initFoot(width / 2, height);
    const [first] = this._listLanguage;
    if (first) first.radio.selected = true;
    return height;
  }

  private _initTitle(middle: number): void {
    const band = this._box.addChild(new Sprite({ texture: texture(ATLAS, 'Bgtitle'), anchor: 0.5 }));
    band.position.set(middle, band.height / 2 - 10);
    band.addChild(new Sprite({ texture: texture(ATLAS, 'title'), anchor: 0.5 }));
  }

  private _initFoot(middle: number, bottom: number): void {
    const style = toTextStyle({ fontFamily: FONT, fontSize: 20, fill: 0xffffff });
    const note = this._box.addChild(new Text({ text: NOTE, style, anchor: 0.5 }));
    note.position.set(middle, bottom - 50);
    const agree = this._box.addChild(new TextureButton(texture(ATLAS, 'ok'), undefined, undefined, 'btnAgree'));
    agree.createLabel('OK', { fontFamily: FONT, fontWeight: 'bold', fontSize: 20, fill: 0xffffff });
    agree.position.set(middle - agree.width / 2, bottom - 30);
    agree.mouseclick = () => this.btnAgreeClick();
  }

  private _addRow(config: LanguageOption, row: number, y: number): void {
    const radio = RadioButton.FromTexture(texture(ATLAS, 'radioButtonNormal'), texture(ATLAS, 'radioButtonActive'));
    radio.name = `language_${config.key}`;
    radio.setInfo(row, config.fileName, GROUP);
    radio.position.set(RADIO_X, y);
    // A slipping finger would leave the picture.
    radio.hitArea = new Rectangle(-30, -ROW_GAP / 2, 100, radio.height + ROW_GAP);
    radio.onSelected = () => this._onSelectedItem(radio);

    const label = new Container({ label: `label_${config.key}`, x: RADIO_X - 450, y });
    label.hitArea = new Rectangle(0, -ROW_GAP / 2, 450, radio.height + ROW_GAP);
    label.interactButtonMode = true;
    label.mouseclick = () => (radio.selected = true);
    const flag = label.addChild(new Sprite({ texture: texture(ATLAS, config.image), anchor: { x: 0, y: 0.5 }, x: 50 }));
    const style = toTextStyle({ fontFamily: FONT, fontSize: 30, fill: 0xffffff });
    const name = label.addChild(new Text({ text: config.name, style, anchor: { x: 0, y: 0.5 }, x: 100 }));
    flag.y = name.y = radio.height / 2;
    this._rows.addChild(label, radio);
    this._listLanguage.push({ config, radio });
  }

  private _onSelectedItem(radio: RadioButton): void {
    this._bgSelected?.position.set(radio.x - 460, radio.y - this._bgSelected.height / 4 + 5);
  }
}
