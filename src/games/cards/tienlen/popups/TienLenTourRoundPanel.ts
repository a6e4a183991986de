import { Sprite } from 'pixi.js';
import { stringText } from '../../../../core/texts.ts';
import { TOUR_ROUNDS } from '../../../../net/protocol/tienlen/constants.ts';
import type { TienLenTourUser } from '../../../../net/protocol/tienlen/messages.ts';
import { texture, textures } from '../../../../net/resources/Atlases.ts';
import { Graphics } from '../../../../ui/extensions/Graphics.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { UIScrolling } from '../../../../ui/kit/UIScrolling.ts';
import { TOURNAMENT } from '../atlases.ts';
import { at, bold, caption, columnCentres, named, picture } from '../widgets/pieces.ts';
import { Rows } from '../widgets/Pool.ts';
import { TienLenCompo } from '../widgets/TienLenCompo.ts';
import { TienLenTourUserRow } from './TienLenTourUserRow.ts';

const COLUMNS = [0.15, 0.4, 0.45];
const HEADS = ['txtStt', 'txtNickname', 'txtCoinWin'];
const TITLE_HEIGHT = 45;
const LIST_TOP = 95;

interface PanelColors {
  fill: number;
  band: number;
  line: number;
}

/** The top players of one round, and whether that round is being played or still to come. */
export class TienLenTourRoundPanel extends TienLenCompo {
  static readonly STATUS = { PLAYING: 1, WAITING: 2, STOPPED: 3 } as const;

  private readonly _status: Sprite;
  private readonly _list: UIScrolling;
  private readonly _rows: Rows<TienLenTourUserRow>;

  constructor(
    colors: PanelColors,
    width: number,
    height: number,
    private readonly _round: number,
  ) {
    super({ label: `round${_round + 1}` });
    const widths = COLUMNS.map((part) => part * width);
    this.addChild(drawBackground(colors, width, height));
    this.addChild(at(width / 2, 22, new Sprite({ texture: textures(TOURNAMENT, 'Round')[_round], anchor: 0.5 })));
    this._status = this.addChild(named('status', picture(TOURNAMENT, 'StatusWait')));
    this._status.position.set(width - this._status.width / 2 - 5, 22);
    columnCentres(COLUMNS, width).forEach((x, i) => {
      fitFontSize(this.addChild(at(x, 70, caption(stringText(`Lobby.${HEADS[i]}`), bold(20)))), widths[i]!, 5);
    });
    this._list = this.addChild(at(1, LIST_TOP, new UIScrolling({ width: width - 2, height: height - LIST_TOP })));
    this._rows = new Rows(this._list.innerContainer, () => new TienLenTourUserRow(widths));
  }

  updateStatusTour(status: number): void {
    const { PLAYING, WAITING } = TienLenTourRoundPanel.STATUS;
    this._status.visible = status === PLAYING || status === WAITING;
    this._status.texture = texture(TOURNAMENT, status === PLAYING ? 'StatusPlay' : 'StatusWait');
  }

  updateUser(users: readonly TienLenTourUser[]): void {
    this._rows.fill(users, (row, { userName, coin }, i) => {
      row.updateInfo(i, userName, coin, this._round === TOUR_ROUNDS - 1);
      row.y = (row.height + 10) * i + 20;
    });
    this._list.setScrollPosition();
  }

  removeAllUser(): void {
    this._rows.clear();
  }
}

function drawBackground({ fill, band, line }: PanelColors, width: number, height: number): Graphics {
  const panel = Graphics.RoundedRectComplexTitle(width, height, 15, fill, 1, 2, line, 1, line, 1, TITLE_HEIGHT);
  panel.rect(1, TITLE_HEIGHT, width - 2, LIST_TOP - TITLE_HEIGHT).paint(band);
  for (const part of [COLUMNS[0]!, 1 - COLUMNS[2]!]) {
    panel.rect(part * width - 1, TITLE_HEIGHT, 2, height - TITLE_HEIGHT).paint(line);
  }
  // The stage is drawn without antialiasing.
  panel.cacheAsTexture({ antialias: true, resolution: 2 });
  return panel;
}
