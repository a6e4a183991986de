import { gsap } from 'gsap';
import { Container, Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import type { LanguageOption } from '../../core/AppInfo.ts';
import { Observable } from '../../core/Observable.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { reloadPage } from '../../core/utilities/reloadPage.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toTextStyle } from '../../ui/extensions/text.ts';
import { LongList } from '../../ui/widgets/LongList.ts';

const TOP = 87;
const EDGE = 5;
const ROW_HEIGHT = 50;
const ROW_GAP = 2;
const SMALLEST_WIDTH = 130;
const ROLL_SECONDS = 0.2;

/** The languages under the header's globe. A new one starts the app again. */
export class LanguageMenu extends Container {
  readonly chooseLangObservable = new Observable<LanguageOption>();

  private readonly list = new Container({ label: 'languages', y: TOP });
  private readonly opening = new Graphics();
  private readonly size: { width: number; height: number };
  private readonly roll = { height: 0 };

  constructor() {
    super({ label: 'languageMenu', visible: false });
    const { appRealWidth, appRealHeight } = AppInfo;
    const overlay = Graphics.Rectangle(0, 0, appRealWidth, appRealHeight, 0, 0);
    overlay.interactive = true;
    overlay.pointerTap(() => this.hide());

    const options = PreLoaderConfig.LanguageOptionConfig;
    const rows = options.map((option, index) => this.createRow(option, ROW_GAP + index * (ROW_HEIGHT + ROW_GAP)));
    const width = Math.max(SMALLEST_WIDTH, ...rows.map((row) => row.width + 20));
    for (const row of rows) row.hitArea = new Rectangle(0, 0, width, ROW_HEIGHT);
    const height = options.length * (ROW_HEIGHT + ROW_GAP) + ROW_GAP;
    const list = new LongList(new Container({ children: rows }), width, height, appRealHeight - TOP - EDGE);
    this.size = { width, height: list.height };
    this.list.addChild(Graphics.RoundedRect(0, 0, width, list.height, 14, 0x2a1266, 1, 2, 0xffd95c), list);
    const window = new Container({ children: [this.list, this.opening] });
    window.mask = this.opening;
    this.addChild(overlay, window);
    this.list.x = appRealWidth - EDGE - width;
  }

  /** The list hangs below the item that opens it, as far as the stage has room. */
  updatePosLang(item: Container): void {
    const { x } = item.getGlobalPosition();
    const { width } = this.size;
    this.list.x = Math.min(x - width / 2, AppInfo.appRealWidth - EDGE - width);
  }

  show(): void {
    this.visible = true;
    this.rollTo(this.size.height);
  }

  hide(): void {
    if (gsap.isTweening(this.roll)) return;
    this.rollTo(0, () => (this.visible = false));
  }

  async acceptChoose(option: LanguageOption): Promise<void> {
    if (!(await AppInfo.preLoader.setLanguage(option.key))) return;
    this.chooseLangObservable.notifyObservers(option);
    void reloadPage();
  }

  private rollTo(height: number, onComplete?: () => void): void {
    gsap.to(this.roll, {
      height,
      duration: ROLL_SECONDS,
      ease: 'none',
      overwrite: true,
      onUpdate: () =>
        void this.opening.clear().rect(this.list.x, TOP, this.size.width, this.roll.height).fill(0xffffff),
      onComplete,
    });
  }

  private createRow(option: LanguageOption, y: number): Container {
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
