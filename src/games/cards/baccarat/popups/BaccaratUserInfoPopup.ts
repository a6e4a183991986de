/*
 * Shows one player's name, avatar, id, coins, level and experience in a 730 by 620 window. The
 * constructor builds the whole layout once and leaves the value texts empty; the show method then
 * stores the player it is given and passes it to updateInfoUser, which writes the values. That
 * method can also be called alone to refresh the window, but it does not change infoUser. The two
 * functions at the end build the table and its rows, and addRow hands back the text objects that
 * later updates write to.
 */
import { Container, Graphics } from 'pixi.js';
import type { Text } from 'pixi.js';
import { AppInfo } from '../../../../core/AppInfo.ts';
import { gameToShown } from '../../../../core/money.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import { languageText, stringText } from '../../../../core/texts.ts';
import { Coin } from '../../../../core/utilities/coins.ts';
import type { RoomUser } from '../../../../net/rooms/RoomUser.ts';
import { PopupPanel } from '../../../../popups/panels/PopupPanel.ts';
import { AvatarPicture } from '../../../../popups/table/AvatarPicture.ts';
import { fitFontSize, fitWidth } from '../../../../ui/extensions/text.ts';
import { UITextInput } from '../../../../ui/kit/UITextInput.ts';
import { setNonEvent } from '../../../../ui/touch.ts';
import { GOLDEN, makeButton, makeNineSlice, makeSprite, makeText, PALE_GOLD, picture, TIMES, WHITE } from '../parts.ts';
import { PROFILE_ATLAS } from '../seats/CoinDisplay.ts';
import { drawnWindow, windowSprite } from './drawnWindow.ts';

const frame = drawnWindow(730, 620);
const ATLAS = 'AtlasBaccaratUserInfo';
/**
 * Half of the window's width of 730. The table is centred on it: it runs from 135 to 595, 230 to
 * each side.
 */
const MIDDLE = 365;
/**
 * The height holds three rows of 58, so it has to change with the row height or the number of
 * rows.
 */
const TABLE = { x: MIDDLE - 230, width: 460, row: 58, height: 174 };
const ID_PREFIX = 'ID: ';

/** A player's details, with a button that copies the id. */
export class BaccaratUserInfoPopup extends PopupPanel {
  static readonly MAX_SIZE_AVATAR = 58;

  infoUser?: RoomUser;

  private readonly _avatar = new AvatarPicture(2 * BaccaratUserInfoPopup.MAX_SIZE_AVATAR);
  private readonly _txtName = makeText('', {}, { x: MIDDLE, y: 210 });
  /**
   * The height of 26 is used again in _makeIdStrip to centre the field, so both numbers must
   * change together.
   */
  private readonly _txtId = new UITextInput({
    style: { fontFamily: TIMES, fontWeight: 'bold', fontSize: 20, fill: PALE_GOLD },
    width: 300,
    height: 26,
    caretWidth: 0,
    onlyCopy: true,
  });
  private readonly _coinIcon = makeSprite(PROFILE_ATLAS, 'IconCoin', { anchor: 0.5, y: TABLE.row / 2 });
  private readonly _values: Record<'coin' | 'level' | 'exp', Text>;

  constructor() {
    super(stringText('key_title_user_info'), 730, 620);
    // Over the plain box, under the title.
    this.addChildAt(windowSprite(frame()), 2);
    this._addPortrait();
    // The first child of the strip is its background. The table is placed 15 below that background
    // and not below the whole strip, so the size of the copy button does not move it.
    const strip = this.addChild(this._makeIdStrip());
    const { table, labelWidth } = makeTable(strip.y + strip.getChildAt(0).height + 15);
    this._values = {
      coin: addRow(table, 0, labelWidth, PreLoaderConfig.currency ?? ''),
      level: addRow(table, 1, labelWidth, languageText('key_text_level')),
      exp: addRow(table, 2, labelWidth, languageText('key_text_exp')),
    };
    // addChild returns the table, so the icon becomes a child of the table and shares the
    // coordinates of the value texts. It is added last and so is drawn over the cells.
    this.addChild(table).addChild(this._coinIcon);
  }

  override show({ data }: { data: RoomUser }): void {
    super.show();
    this.infoUser = data;
    this.updateInfoUser(data);
  }

  /**
   * The defaults stand in for undefined fields only, so a player without coins or level shows
   * zeros and one without a name shows a blank line.
   */
  updateInfoUser({ id, nickName = '', coin = 0, levelUser = 0, expScore = 0, emotionPath }: RoomUser): void {
    const values = this._values;
    this._txtName.text = nickName;
    // The name is fitted after its text is set, because its width depends on the new text.
    fitWidth(this._txtName, TABLE.width);
    values.coin.text = Coin(gameToShown(coin));
    // Puts the icon right after the amount, which is centred on its x. With an amount 100 wide and
    // an icon 30 wide, the icon's middle lies 65 to the right of the amount's middle. It has to be
    // worked out again after each change of the text.
    this._coinIcon.x = values.coin.x + (values.coin.width + this._coinIcon.width) / 2;
    values.level.text = levelUser;
    values.exp.text = `${expScore}/${AppInfo.GetNextExp(levelUser)}`;
    this._txtId.value = ID_PREFIX + id;
    this._avatar.show(emotionPath);
  }

  private _addPortrait(): void {
    this._avatar.position.set(MIDDLE, 150);
    // The order is the drawing order: the dark panel and its overlay first, then the avatar with
    // its border on top, then the name over its plate. The border and the plate take their
    // positions from the avatar and the name, so they move along with them.
    this.addChild(
      new Graphics().rect(42.5, 80, 645, 520).fill(0x111015).stroke({ color: 0x070809, width: 2 }),
      makeSprite(ATLAS, 'OverlayBackground', { x: 44.5, y: 82, scale: 2 }),
      this._avatar,
      makeSprite(ATLAS, 'BorderAvatar', { anchor: 0.5, position: this._avatar.position }),
      makeSprite(PROFILE_ATLAS, 'BgNickName', { anchor: 0.5, position: this._txtName.position, scale: 1.5 }),
      this._txtName,
    );
  }

  private _makeIdStrip(): Container {
    const background = makeNineSlice(ATLAS, 'BGInfo', 5);
    background.width = TABLE.width;
    this._txtId.position.set(25, (background.height - 26) / 2);
    setNonEvent(this._txtId);

    const face = picture('BtnAccept');
    // Leaves 3 between the button and the strip's right edge: a face 100 wide gets its middle at
    // 407 and ends at 457 of 460.
    const place = { x: TABLE.width - face.width / 2 - 3, y: background.height / 2 + 2 };
    const caption = { text: languageText('key_text_copy').toUpperCase(), size: 20, padding: 20 };
    // Passes 4, the length of the prefix, which is the index where the bare id starts in the
    // field's value.
    const copy = makeButton({ name: 'btnCopy', face, ...place, caption }, () => this._txtId.copy(ID_PREFIX.length));
    return new Container({ x: TABLE.x, y: 240, children: [background, this._txtId, copy] });
  }
}

/** Three empty rows: a column for the labels, and one for the values. */
function makeTable(y: number): { table: Container; labelWidth: number } {
  const { x, width, height, row } = TABLE;
  const background = makeNineSlice(ATLAS, 'BGInfo', 5);
  background.setSize(width, height);
  const labels = makeSprite(ATLAS, 'BGInfoLeft', { x: 2, y: 2 });
  const divider = makeSprite(ATLAS, 'LineInfo', { x: labels.width + 2, height });

  const left = divider.x + divider.width;
  // The value column starts after the divider and stops 2 short of the right edge. If it starts at
  // 144, it is 314 wide and ends at 458.
  const cells = new Graphics().rect(left, 1, width - left - 2, height - 2).fill(0x111015);
  // Paints the middle row again in a lighter colour, from 58 to 116, over the dark fill of the
  // whole column.
  cells.rect(left, row, width - left - 2, row).fill(0x242c2e);
  // Each border between two rows is a dark line with a light one just below it, which looks
  // engraved. It stays 10 away from both ends of the label column.
  for (const top of [row, 2 * row]) {
    cells.rect(12, top, labels.width - 20, 1).fill({ color: 0, alpha: 0.5 });
    cells.rect(12, top + 1, labels.width - 20, 1).fill({ color: WHITE, alpha: 0.5 });
  }
  return { table: new Container({ x, y, children: [background, labels, divider, cells] }), labelWidth: labels.width };
}

/** Returns the text of the row's value. */
function addRow(table: Container, index: number, labelWidth: number, name: string): Text {
  // The middle of the row: 29, 87 and 145 for the indexes 0, 1 and 2.
  const place = { x: 2 + labelWidth / 2, y: TABLE.row * (index + 0.5) };
  fitFontSize(table.addChild(makeText(name, { ...GOLDEN, fontSize: 30, fontWeight: 'bold' }, place)), labelWidth - 24);
  return table.addChild(
    makeText('', { fontSize: 25, fontWeight: 'bold', fill: PALE_GOLD }, { ...place, x: place.x + 230 }),
  );
}
