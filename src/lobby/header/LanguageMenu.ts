import { gsap } from 'gsap';
import { Container, NineSliceSprite, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { Observable } from '../../core/Observable.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { reloadPage } from '../../core/utilities/reloadPage.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { drawnPlate } from '../../ui/drawnTexture.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { sliceBorders } from '../../ui/sliceBorders.ts';
import { LongList } from '../../ui/widgets/LongList.ts';

const TOP = 87;
const EDGE = 5;
const ROW_HEIGHT = 50;
const ROW_GAP = 2;
const SMALLEST_WIDTH = 130;
/** To the right of the longest name. */
const MARGIN = 10;
const ROLL_SECONDS = 0.2;
/** Its middle is stretched. */
const plate = drawnPlate(60, 60, { fill: '#2a1266', edge: '#ffd95c', radius: 16, line: 3 });

/** The languages under the header's globe. A new one starts the app again. */
export class LanguageMenu extends Container {
  readonly chooseLangObservable = new Observable<LanguageOption>();

  private readonly _list = new Container({ label: 'languages', y: TOP });
  private readonly _opening = new Graphics();
  private readonly _size: { width: number; height: number };
  private readonly _roll = { height: 0 };

  constructor() {
    super({ label: 'languageMenu', visible: false });
    const { appRealWidth, appRealHeight } = AppInfo;
    const overlay = Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0, 0);
    overlay.interactive = true;
    overlay.pointerTap(() => this.hide());

    const options = PreLoaderConfig.LanguageOptionConfig;
    const rows = options.map((option, index) => this._createRow(option, ROW_GAP + index * (ROW_HEIGHT + ROW_GAP)));
    const width = Math.max(SMALLEST_WIDTH, ...rows.map((row) => row.getLocalBounds().right + MARGIN));
    for (const row of rows) row.hitArea = new Rectangle(0, 0, width, ROW_HEIGHT);
    const height = options.length * (ROW_HEIGHT + ROW_GAP) + ROW_GAP;
    const list = new LongList(new Container({ children: rows }), width, height, appRealHeight - TOP - EDGE);
    this._size = { width, height: list.height };
    const box = new NineSliceSprite({ texture: plate(), ...sliceBorders(20), width, height: list.height });
    this._list.addChild(box, list);
    const window = new Container({ children: [this._list, this._opening] });
    window.mask = this._opening;
    this.addChild(overlay, window);
    this._list.x = appRealWidth - EDGE - width;
  }

  /** The list hangs below the item that opens it, as far as the stage has room. */
  updatePosLang(item: Container): void {
    const { x } = item.getGlobalPosition();
    const { width } = this._size;
    this._list.x = Math.min(x - width / 2, AppInfo.appRealWidth - EDGE - width);
  }

  show(): void {
    this.visible = true;
    this._rollTo(this._size.height);
  }

  hide(): void {
    if (gsap.isTweening(this._roll)) return;
    this._rollTo(0, () => (this.visible = false));
  }

  async acceptChoose(option: LanguageOption): Promise<void> {
    if (!(await AppInfo.preLoader.setLanguage(option.key))) return;
    this.chooseLangObservable.notifyObservers(option);
    void reloadPage();
  }

  private _rollTo(height: number, onComplete?: () => void): void {
    gsap.to(this._roll, {
      height,
      duration: ROLL_SECONDS,
      ease: 'none',
      overwrite: true,
      onUpdate: () =>
        void this._opening.clear().rect(this._list.x, TOP, this._size.width, this._roll.height).fill(0xffffff),
      onComplete,
    });
  }

  private _createRow(option: LanguageOption, y: number): Container {
    const row = new Container({ label: `language_${option.key}`, y });
    const flag = new Sprite({ texture: texture('AtlasLobby', option.image), anchor: 0.5, x: 26, y: ROW_HEIGHT / 2 });
    const style = toTextStyle({ fontFamily: 'Arial', fontWeight: 'bold', fontSize: 20, fill: 0xffffff });
    const name = new Text({ text: languageText(option.keyName, option.name), style, anchor: { x: 0, y: 0.5 } });
    flag.scale.set(42 / flag.width);
    name.position.set(flag.x + flag.width / 2 + 5, ROW_HEIGHT / 2);
    row.addChild(flag, name);
    row.interactButtonMode = true;
    row.pointerTap(() => void this.acceptChoose(option));
    return row;
  }
}
