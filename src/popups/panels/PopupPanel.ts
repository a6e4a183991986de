import { Container, Sprite, Text } from 'pixi.js';
import { Textures } from '../../net/resources/loadLists.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { Graphics } from '../../ui/extensions/Graphics.ts';
import { toGradient, toTextStyle } from '../../ui/extensions/text.ts';
import { SpriteButton } from '../../ui/widgets/SpriteButton.ts';
import type { PopupManager } from './PopupManager.ts';

const TITLE_HEIGHT = 50;
const GOLDEN = [0xfbe9a1, 0xf9fde7, 0x97642e, 0xd8b55c];

/** A window of a popup manager: a box with a title band and a close button. */
export class PopupPanel extends Container {
  /** Set by the manager that shows the panel. */
  popupManager?: PopupManager;
  popupWidth = 0;
  popupHeight = 0;
  readonly btnClose: SpriteButton;

  private readonly _bgPopup = this.addChild(new Graphics());
  private readonly _bgTitle = this.addChild(new Graphics());
  private readonly _txtTitle?: Text;

  constructor(title = '', width = 450, height = 250) {
    super();
    // A tap on the box must not reach what lies beneath.
    this._bgPopup.interactive = true;
    if (title) {
      const style = toTextStyle({
        fontFamily: 'Arial',
        fontWeight: 'bold',
        fontSize: 30,
        fill: GOLDEN,
        fillGradientStops: [0.23, 0.5, 0.6, 0.79],
        stroke: { width: 1, fill: toGradient([0xffffff, 0xfff160], [0.5, 0.5]), join: 'round' },
      });
      this._txtTitle = this.addChild(new Text({ text: title, style, anchor: 0.5 }));
    }
    this.btnClose = this.addChild(
      new SpriteButton(Textures.get('btnClosePopup') ?? texture('AtlasFunny1Button', 'BtnClose'), 'btnClose'),
    );
    this.btnClose.anchor.set(0.5);
    this.btnClose.pointerTap(() => this.hide());
    this.setupBackGround(width, height);
  }

  setupBackGround(width: number, height: number): void {
    const band = [
      { x: 0, y: 0, radius: 10 },
      { x: width, y: 0, radius: 10 },
      { x: width, y: TITLE_HEIGHT, radius: 0 },
      { x: 0, y: TITLE_HEIGHT, radius: 0 },
    ];
    this._resize(width, height);
    this._bgPopup.roundRect(0, 0, width, height, 10).paint(0x380640, 1, 1, 0x662d91);
    this._bgTitle.roundShape(band, 0).paint(0x170134, 1, 1, 0x662d91);
  }

  show(_data?: unknown): void {
    this.visible = true;
    this.popupManager?.blockInteractive(false);
  }

  hide(): void {
    this.visible = false;
    this.popupManager?.hidePopup(this);
  }

  dispose(): void {
    if (!this.destroyed) this.destroy({ children: true });
  }

  /** For notices: takes the box of a theme that has one, with its size and without a title band. */
  protected useThemeBox(): void {
    const theme = Textures.get('BGPopup');
    if (!theme) return;
    this._resize(theme.width, theme.height);
    this._bgPopup.addChild(new Sprite(theme));
    if (this._txtTitle) this._txtTitle.visible = false;
  }

  private _resize(width: number, height: number): void {
    this.popupWidth = width;
    this.popupHeight = height;
    this._bgPopup.clear();
    this._bgTitle.clear();
    this._txtTitle?.position.set(width / 2, TITLE_HEIGHT / 2);
    this.btnClose.position.set(width, 0);
  }
}
