import { gsap } from 'gsap';
import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import type { CommandContent } from '../../../../net/game/KingReceiveController.ts';
import { consecutiveWin } from '../../../../net/protocol/betting.ts';
import { readJson } from '../../../../net/protocol/json.ts';
import type { Read } from '../../../../net/protocol/json.ts';
import { JSONKeys } from '../../../../net/protocol/JSONKeys.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitWidth, outline } from '../../../../ui/extensions/text.ts';
import { keepClear } from '../../../../ui/widgets/keepClear.ts';
import { GameCompo } from '../../../shared/GameCompo.ts';
import { shortCoinText } from '../amounts.ts';
import { Anchor, makeText } from '../makeText.ts';

type WinRecord = Read<typeof consecutiveWin>;

const ATLAS = 'AtlasConsecutiveWin';
const SLIDE_SECONDS = 0.3;
const LEAVES_AT = 3;
const MARGIN = 14;
const OUTLINE = { fontWeight: 'bold', ...outline(0x3a1400, 4) } as const;

/** Slides in from the right to announce a run of wins and its prize. */
export class ConsecutiveWinBanner extends GameCompo {
  static readonly FROM_X = 300;

  /** Its pictures are asked for only at the first record. */
  isLoad = false;
  private readonly _panel = keepClear(new Container({ visible: false, eventMode: 'none' }), true);
  private readonly _prize = makeText('0', { ...OUTLINE, fontSize: 26, fill: 0xffe14a }, 0, 0, Anchor.CENTRE);
  private readonly _line = makeText('', { ...OUTLINE, fontSize: 17 }, 0, 0, Anchor.CENTRE);
  private _timeline?: gsap.core.Timeline;

  protected build(): void {
    this.addChild(this._panel).addChild(this._prize, this._line);
  }

  /** A record without a prize shows nothing. */
  parseData(content: CommandContent): void {
    const record = readJson(consecutiveWin, content, 'wins in a row');
    if (record[JSONKeys.COIN] > 0) this.loadAtlas(record);
  }

  loadAtlas(record: WinRecord): void {
    if (!this.isLoad) this.initReward();
    this.processData(record);
  }

  initReward(): void {
    this.isLoad = true;
    const back = new Sprite(texture(ATLAS, 'bg'));
    const { width, height } = back;
    const [x, y] = [width / 2, height / 2];
    const style = { ...OUTLINE, fontSize: 22, fill: 0xffe14a };
    const title = makeText(messageText('ConsecutiveWin.txtTitle', 'Win Combo'), style, x, height * 0.2, Anchor.CENTRE);
    fitWidth(title, width - 2 * MARGIN);
    this._prize.position.set(x, y);
    this._line.position.set(x, height * 0.8);
    const inner = new Sprite({ texture: texture(ATLAS, 'bgWin'), anchor: 0.5, x, y });
    this._panel.addChild(back, inner, this._prize, title, this._line);
  }

  processData(record: WinRecord): void {
    const line = messageText('ConsecutiveWin.txtContent', '{0}x Win Combo');
    this._prize.text = shortCoinText(record[JSONKeys.COIN]);
    this._line.text = StringUtils.formatString(line, record[JSONKeys.NUM_WIN]);
    const away = { alpha: 0, x: ConsecutiveWinBanner.FROM_X };
    const slide = { duration: SLIDE_SECONDS, ease: 'none' };
    Object.assign(this._panel, { ...away, visible: true });
    this._timeline?.kill();
    this._timeline = this.keep(gsap.timeline({ onComplete: () => this.onCompleteAllWin() }))
      .to(this._panel, { alpha: 1, x: 0, ...slide }, 0)
      .to(this._panel, { ...away, ...slide }, LEAVES_AT);
  }

  onCompleteAllWin(): void {
    this._timeline?.kill();
    Object.assign(this._panel, { alpha: 0, visible: false });
    this._prize.text = '0';
    this._line.text = '';
  }
}
