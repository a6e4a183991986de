import { Container, Sprite, Text } from 'pixi.js';
import { languageText, listText } from '../../core/texts.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ownTexture } from '../../net/resources/ownPictures.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { fontName } from '../../ui/widgets/fontName.ts';
import { makeButton } from '../makeButton.ts';
import { Shine } from '../effects/Shine.ts';
import { Sparkles } from '../effects/Sparkles.ts';
import { captionStyle, goldStyle } from '../textStyles.ts';

const ATLAS = 'AtlasLobby';
const TEXT_WIDTH = 230;
const GREY = 0x555555;

/** The card of one fish room; a tap anywhere on it opens the room. */
export class FishRoomButton extends CompoBase {
  private readonly picture: Sprite;
  private readonly lock = new Container({ visible: false, eventMode: 'none' });
  private readonly lockBanner: Sprite;
  private readonly lockText: Text;
  private readonly lockIcon: Sprite;
  private readonly shine: Shine;
  private readonly sparkles = new Sparkles([
    [48, 60, 60],
    [236, 120, 46],
    [70, 250, 40],
    [220, 300, 52],
  ]);
  private isEnabled = true;

  constructor(frame: string, title: string, name: string, smallest: string, onTap: () => void) {
    super();
    this._isDisposed = false;
    this.name = name;
    this.picture = new Sprite(ownTexture(ATLAS, frame));
    const { width, height } = this.picture;
    const middle = width / 2;
    const [titleText, smallestText, playText] = [
      new Text({ text: title, style: toTextStyle(goldStyle(30, fontName('UTMHanzel'))), anchor: 0.5 }),
      new Text({ text: smallest, style: toTextStyle(captionStyle(20)), anchor: 0.5 }),
      new Text({ text: languageText('key_play').toUpperCase(), style: toTextStyle(captionStyle(30, 0x0a3a12)) }),
    ];
    titleText.position.set(middle, 48);
    smallestText.position.set(middle, 84);
    playText.anchor.set(0.5);
    playText.position.set(middle, 367);
    for (const text of [titleText, smallestText, playText]) fitFontSize(text, TEXT_WIDTH);
    this.shine = new Shine({ x: 12, y: 12, width: width - 24, height: height - 24, radius: 26 });
    this.picture.addChild(titleText, smallestText, playText, this.shine, this.sparkles);

    this.lockBanner = new Sprite({ texture: ownTexture(ATLAS, 'lockBanner'), anchor: 0.5 });
    const lockStyle = toTextStyle({ ...captionStyle(18), wordWrap: true, wordWrapWidth: TEXT_WIDTH });
    this.lockText = new Text({ text: listText('Lock'), style: lockStyle, anchor: 0.5 });
    this.lockIcon = new Sprite({ texture: texture('AtlasButton', 'lockGame'), anchor: { x: 0.5, y: 0 } });
    this.lock.addChild(this.lockBanner, this.lockText, this.lockIcon);
    this.lock.position.set(middle, height / 3 + 80);
    this.addChild(this.picture, this.lock);
    this.pivot.set(middle, height / 2);
    makeButton(this, onTap, { x: middle, y: height / 2 });
  }

  /** A closed room is grey and says why. */
  updateButton(enabled: boolean, text?: string): void {
    this.enabled = enabled;
    if (text) this.lockText.text = text;
    const { texture: banner } = this.lockBanner;
    this.lockBanner.height = Math.max(banner.height, this.lockText.height + 24);
    this.lockIcon.y = this.lockBanner.height / 2 + 5;
  }

  get enabled(): boolean {
    return this.isEnabled;
  }
  set enabled(enabled: boolean) {
    this.isEnabled = enabled;
    this.interactive = enabled;
    this.picture.tint = enabled ? 0xffffff : GREY;
    this.lock.visible = !enabled;
  }

  playEffect(): void {
    if (!this.isEnabled) return;
    this.sparkles.play();
    this.shine.play(2.2, 0.6);
  }

  stopEffect(): void {
    this.sparkles.stop();
    this.shine.stop();
  }
}
