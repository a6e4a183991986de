import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { texture, textures } from '../../../net/resources/Atlases.ts';
import { MovieClip } from '../../../ui/extensions/MovieClip.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import { GameCompo } from '../../shared/GameCompo.ts';
import type { Delay } from '../../shared/GameCompo.ts';
import { centredText } from '../../shared/sceneParts.ts';
import { makeShade } from '../../slots/framework/shade.ts';

const PLATE_ARROWS = [220, 500, 785, 1065].map((x) => ({ x, y: 550 }));
const GRID_ARROW = { x: 605, y: 230 };
/** How far an arrow rises, in pixels. */
const BOUNCE = 100;
const SECONDS = { plateArrow: 0.8, gridArrow: 0.6, clickHint: 3 };

/** Shows a new player where the tiers are chosen, and then where the coins are. Each hint exists only while it shows. */
export class JackpotHowToPlayGuide extends GameCompo {
  containerGuideChoose?: Container;
  containerGuideClick?: Container;
  private _isChooseHintDismissed = false;
  private _hiding?: Delay;

  /** `_left` is the guide's distance from the stage's left edge, which its shade covers too. */
  constructor(private readonly _left: number) {
    super();
  }

  protected build(): void {}

  override show(): void {
    if (this._isChooseHintDismissed || this.containerGuideChoose) return;
    const hint = (this.containerGuideChoose = this._addHint('guideChoose', () => this.onClickOverlay()));
    const picture = texture('AtlasJackpotTopUser', 'Background');
    const sign = hint.addChild(new Sprite({ texture: picture, x: 400, y: 150, scale: 0.5, eventMode: 'none' }));
    const style = {
      fontFamily: fontName('fontHanzel'),
      fontSize: 80,
      fill: 0xffffff,
      wordWrap: true,
      wordWrapWidth: 800,
    };
    sign.addChild(centredText(messageText('txtGuideStartGame'), { ...style, align: 'center' }, 480, 230));
    for (const place of PLATE_ARROWS) hint.addChild(bouncingArrow(place, SECONDS.plateArrow));
  }

  override hide(): void {
    this.containerGuideChoose?.destroy({ children: true });
    this.containerGuideChoose = undefined;
  }

  showClickResultItem(): void {
    this.hideHints();
    this.containerGuideClick = this._addHint('guideClick', () => this._hideGuide());
    this.containerGuideClick.addChild(bouncingArrow(GRID_ARROW, SECONDS.gridArrow)).scale.y = -1;
    this._hiding = this.after(SECONDS.clickHint, () => this._hideGuide());
  }

  hideHints(): void {
    this.hide();
    this._hideGuide();
  }

  onClickOverlay(): void {
    this._isChooseHintDismissed = true;
    this.hide();
  }

  private _hideGuide(): void {
    this._hiding?.kill();
    this.containerGuideClick?.destroy({ children: true });
    this.containerGuideClick = undefined;
  }

  private _addHint(label: string, onTap: () => void): Container {
    const hint = this.addChild(new Container({ label }));
    hint.addChild(makeShade(undefined, onTap)).x = -this._left;
    return hint;
  }
}

function bouncingArrow({ x, y }: PointData, duration: number): MovieClip {
  const look = { x, y, anchor: 0.5, animationSpeed: 0.45, eventMode: 'none', autoPlay: true } as const;
  const arrow = new MovieClip(textures('AtlasJackpotButton', 'ArrowGuide'), look);
  gsap.to(arrow, { y: y - BOUNCE, duration, ease: 'none', yoyo: true, repeat: -1 });
  return arrow;
}
