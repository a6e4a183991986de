/*
 * Builds the four rule pages and the look of the tutorial popup, which PagedTutorialBase then
 * shows. Small helpers make pictures, symbols and tagged texts, and the page functions chain them
 * by their right edges, so a wider picture pushes its neighbours along. Page size and button
 * places are derived from the background texture. Closing the popup also plays a click.
 */
import { Sprite } from 'pixi.js';
import type { Container, Texture } from 'pixi.js';
import { messageText } from '../../../core/texts.ts';
import { texture } from '../../../net/resources/Atlases.ts';
import { MultiStyleText } from '../../../ui/extensions/MultiStyleText.ts';
import { fontName } from '../../../ui/widgets/fontName.ts';
import type { ButtonPictures } from '../framework/bar/SlotButton.ts';
import { PagedTutorialBase, tutorialPage } from '../framework/tutorial/PagedTutorialBase.ts';
import type { TutorialLook } from '../framework/tutorial/PagedTutorialBase.ts';
import { atlas } from './atlases.ts';
import { game } from './game.ts';
import { symbolFrames, symbols } from './symbols.ts';
import { captionStyle } from './textStyles.ts';

/**
 * The page's corner in the popup, and the width taken off the background: one 1200 wide leaves a
 * page of 1125.
 */
const PAGE = { x: 38, y: 105, margins: 75 };
/** Colours of the words for wild, scatter, bonus symbol and free spins, by their tag. */
const TAGS = { w: { fill: '#ffd23a' }, sc: { fill: '#7dff8a' }, bn: { fill: '#ff9ad0' }, fr: { fill: '#7fd4ff' } };

const pictures = (up: string, hover: string): ButtonPictures => ({ atlas: atlas.button, up, hover });
const picture = (frame: string, x: number, y: number): Sprite =>
  new Sprite({ texture: texture(atlas.tutorial, frame), x, y });
const symbol = (id: number, x: number, y: number): Sprite => new Sprite({ texture: symbolFrames(id)[0]!, x, y });
/**
 * Holds for objects whose origin is their left edge, as with the sprites here. A centred one would
 * give a point half its width too far right.
 */
const rightOf = ({ x, width }: Container): number => x + width;

function words(key: string, x: number, y: number, align: 'left' | 'center' = 'left'): MultiStyleText {
  // The style for words outside any tag. Tagged words change the fill alone.
  const plain = { fontFamily: fontName('fontAzuki'), fontSize: 24, fill: '#ffffff', align };
  const text = new MultiStyleText(messageText(key), { ...TAGS, default: plain });
  // One number sets both axes, so a centred text has its middle at x and y in height as well,
  // while a left one hangs from its top left corner.
  text.anchor.set(align === 'center' ? 0.5 : 0);
  text.position.set(x, y);
  return text;
}

function symbolsPage(): Container[] {
  const boy = picture('itemBoy', 200, 20);
  // The row is built from left to right, each picture reading the one before. A boy 150 wide ends
  // at 350, and the girl starts at 450.
  const girl = picture('itemGirl', rightOf(boy) + 100, 20);
  const flower = picture('itemHoa', rightOf(girl) + 100, 40);
  const fan = picture('itemQuat', rightOf(flower) + 100, 40);
  // The texts beside these start 25 pixels inside the symbol's right edge, so they move along if
  // the frame's width changes.
  const [wild, scatter] = [symbol(symbols.wild, 50, 190), symbol(symbols.scatter, 500, 190)];
  const texts = [
    words('ContentWildTutorial1', rightOf(wild) - 25, 225),
    words('ContentScatterTutorial1', rightOf(scatter) - 25, 225),
    words('ContentBottomTut1', 600, 360, 'center'),
  ];
  return [boy, girl, flower, fan, wild, scatter, ...texts];
}

const payoutPage = (): Container[] => [
  picture('listTraThuong', 100, 20),
  words('ContentTut2', 100, 170),
  picture('GameScreen', 680, 165),
];

const linesPage = (): Container[] => [words('ContentTut3', 550, 30, 'center'), picture('ListLine', 250, 70)];

function bonusPage(): Container[] {
  // The negative y lifts the symbol 50 pixels above the page's top.
  const bonus = symbol(symbols.bonus, 50, -50);
  const texts = [words('ContentBonus1', rightOf(bonus) - 20, 50), words('ContentBonus2', 80, 200)];
  return [picture('BonusScreen', 700, 200), bonus, ...texts];
}

/** The rules. Every number in them comes from the pictures and the language file. */
export class PopupTutorial extends PagedTutorialBase {
  protected get look(): TutorialLook {
    const background = texture(atlas.bg, 'BackgroundTutorial');
    // One caption style serves both the normal and the hover state, so the exit caption doesn't
    // change under the pointer.
    const [width, caption] = [background.width - PAGE.margins, captionStyle(32)];
    return {
      background,
      title: { ...captionStyle(50), stroke: '#c01010', strokeThickness: 5 },
      titleKey: 'titleTutorial',
      titleY: 90,
      exit: { ...pictures('BtnExitTutorialEnable', 'BtnExitTutorialHover'), down: 'BtnExitTutorialDown' },
      exitCaption: { text: messageText('ExitTutorial'), normal: caption, hover: caption },
      next: pictures('BtnNextTutorialUp', 'BtnNextTutorialHover'),
      back: pictures('BtnBackTutorialUp', 'BtnBackTutorialHover'),
      page: { x: PAGE.x, y: PAGE.y, width, pageWidth: width },
    };
  }

  protected makePages(): Container[] {
    // The getter builds a whole look each time, so it is read once here and not for every page.
    const { background } = this.look;
    return [symbolsPage, payoutPage, linesPage, bonusPage].map((content, index) => {
      // The height left below the page's top: a background 700 high gives 700 - 105 = 595.
      const page = tutorialPage(
        `itemTutorial${index + 1}`,
        background.width - PAGE.margins,
        background.height - PAGE.y,
      );
      page.addChild(...content());
      return page;
    });
  }

  protected override placeButtons({ width, height }: Texture): void {
    const { btnExit, btnBack, btnNext } = this;
    // Comes first, since the other two buttons are placed from its edges. Its bottom stays 40
    // pixels above the background's bottom.
    btnExit.position.set((width - btnExit.width) / 2, height - 40 - btnExit.height);
    // This shift is relative, so the method must run once for a button, and the caption must exist
    // by then.
    btnExit.labelName!.y += 5;
    btnNext.position.set(rightOf(btnExit) + 20, btnExit.y);
    // Five pixels lower than the exit button, while the next button shares its y.
    btnBack.position.set(btnExit.x - 20 - btnBack.width, btnExit.y + 5);
  }

  /** A tap beside the popup clicks too. */
  override hide(): void {
    // Must be asked before the base hides the popup. Hiding one that is already hidden makes no
    // sound.
    if (this.visible) game().soundController.cue('playBet');
    super.hide();
  }
}
