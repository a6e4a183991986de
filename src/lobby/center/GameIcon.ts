import { gsap } from 'gsap';
import { Rectangle, Sprite, Text } from 'pixi.js';
import { AppInfo } from '../../core/AppInfo.ts';
import { PreLoaderConfig } from '../../core/PreLoaderConfig.ts';
import { languageText } from '../../core/texts.ts';
import { GameLauncher } from '../../net/launcher/GameLauncher.ts';
import { texture, textures } from '../../net/resources/Atlases.ts';
import { loadTexture } from '../../net/resources/loadTexture.ts';
import { hasSkeleton, SkeletonView } from '../../net/resources/SkeletonView.ts';
import { platform } from '../../platform/Platform.ts';
import { isWebAddress } from '../../portal/webAddress.ts';
import { MovieClip } from '../../ui/extensions/MovieClip.ts';
import { fitFontSize, toTextStyle } from '../../ui/extensions/text.ts';
import { CompoBase } from '../../ui/widgets/CompoBase.ts';
import { makeButton } from '../effects/makeButton.ts';
import { captionStyle } from '../textStyles.ts';
import { openWebGame } from './openWebGame.ts';

declare module '../../core/PreLoaderConfig.ts' {
  interface PreLoaderConfig {
    /** Folder of the games' pictures. */
    PathToSingleTextureOmbrel: string;
    /** Hung on the pictures' addresses, so that new ones pass the caches. */
    textureGameUrlArgs?: string;
  }
}

/** A game as the configuration lists it for the lobby. */
export interface GameRecord {
  type?: string;
  gameId: number;
  /** "banca" is the fish game. */
  name?: string;
  /** Name of a loaded skeleton, or else of a single picture. */
  texture: string;
  /** 0 for pictures of the usual size. */
  size: number;
  /** 1 for pictures whose upper right corner is free. */
  textureStyle?: number;
  isHotGame?: boolean;
  isShowJackpot?: boolean;
  /** The launcher opens it; others are web pages. */
  isOpenInApp?: boolean;
  /** The page of a web game. */
  Link?: string;
  /** Shown locked until it is there. */
  isComingSoon?: boolean;
}

const FISH_GAME = 'banca';

/** One game in the lobby: a picture or a moving figure, with its badges. */
export class GameIcon extends CompoBase {
  static readonly WIDTH = 274;
  static readonly HEIGHT = 215;
  /** What of the usual picture answers taps; also where light can run over it. */
  static readonly FACE = { x: 12, y: 18, width: 250, height: 183, radius: 22 };

  private jackpot?: MovieClip;
  private comingSoon?: Text;

  constructor(
    readonly config: GameRecord,
    private readonly openRooms: () => void,
  ) {
    super();
    this._isDisposed = false;
    this.label = `game_${config.texture}`;
    const item = hasSkeleton(config.texture) ? this.createFigure() : this.createPicture();
    if (config.size === 0) item.hitArea = new Rectangle(28, 25, 218, 165);
    this.addChildAt(item, 0);
    if (config.isComingSoon) this.lock(item);
    else if (config.isShowJackpot) this.startJackpot();
    makeButton(this, () => this._onItemClick(), { x: GameIcon.WIDTH / 2, y: GameIcon.HEIGHT / 2 });
    item.interactive = true;
  }

  /** Shows the jackpot badge, or starts it anew. */
  startJackpot(): void {
    if (!this.jackpot) {
      this.jackpot = this.addChild(new MovieClip(textures('AtlasIconJackpot', 'iconJackpot')));
      this.jackpot.anchor.set(0.5);
      this.jackpot.animationSpeed = 0.5;
      this.jackpot.eventMode = 'none';
      this.jackpot.position.set(...((this.config.textureStyle === 1 ? [210, 40] : [180, 60]) as [number, number]));
    }
    this.jackpot.gotoAndPlay(0);
  }

  /** While nobody sees the lobby. */
  rest(): void {
    this.jackpot?.stop();
  }

  private createFigure(): SkeletonView {
    const figure = new SkeletonView(this.config.texture);
    if (!figure.setSkin(languageKey())) figure.setSkin('en');
    const [first] = figure.animations;
    if (first) figure.play(first, { loop: true });
    const { width, height } = figure;
    figure.hitArea = new Rectangle(-width / 2, -height / 2, width, height);
    return figure;
  }

  private createPicture(): Sprite {
    const { PathToSingleTextureOmbrel, ExtendtionSupport, textureGameUrlArgs = '' } = PreLoaderConfig;
    const picture = new Sprite();
    const path = `style/${languageKey()}/${this.config.texture}${ExtendtionSupport}${textureGameUrlArgs}`;
    void loadTexture(PathToSingleTextureOmbrel + path).then((loaded) => {
      if (loaded && !picture.destroyed) picture.texture = loaded;
    });
    if (this.config.isHotGame) {
      const hot = this.addChild(new Sprite({ texture: texture('AtlasLobby', 'IconHot'), anchor: 0.5, x: 60, y: 40 }));
      hot.eventMode = 'none';
    }
    return picture;
  }

  private lock(item: Sprite | SkeletonView): void {
    item.tint = 0x9690b8;
    const lock = new Sprite({ texture: texture('AtlasButton', 'lockGame'), anchor: 0.5, eventMode: 'none' });
    lock.position.set(GameIcon.WIDTH / 2, 82);
    const text = new Text({ text: languageText('key_coming_soon'), style: toTextStyle(captionStyle(20)), anchor: 0.5 });
    text.eventMode = 'none';
    text.position.set(GameIcon.WIDTH / 2, 130);
    fitFontSize(text, GameIcon.FACE.width - 30);
    this.comingSoon = text;
    this.addChild(lock, text);
  }

  private _onItemClick(): void {
    const { name, gameId, isOpenInApp, isComingSoon, Link } = this.config;
    if (isComingSoon) {
      shake(this);
      const usual = { scaleX: 1, scaleY: 1, duration: 0.6, ease: 'back.out(3)', overwrite: true };
      if (this.comingSoon) gsap.fromTo(this.comingSoon, { scaleX: 1.5, scaleY: 1.5 }, usual);
      return;
    }
    AppInfo.callFunctionCheckLogin(() => {
      if (name === FISH_GAME) this.openRooms();
      else if (isOpenInApp) GameLauncher.loadAndConnectSlot(gameId);
      else if (!platform.isBrowser) openWebGame(gameId);
      else if (Link && isWebAddress(Link)) globalThis.location.assign(Link);
    });
  }
}

const languageKey = (): string => AppInfo.gameSetting.language?.key ?? PreLoaderConfig.DefaultLanguage.language.key;

function shake(node: GameIcon): void {
  if (gsap.isTweening(node)) return;
  gsap.fromTo(node, { rotation: -0.03 }, { rotation: 0.03, duration: 0.06, repeat: 5, yoyo: true, onComplete: settle });
  function settle(): void {
    node.rotation = 0;
  }
}
