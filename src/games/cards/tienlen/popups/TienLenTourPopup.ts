import type { Container } from 'pixi.js';
import type { PopupOwner } from '../../../../core/ports/popups.ts';
import { PreLoaderConfig } from '../../../../core/PreLoaderConfig.ts';
import type { TienLenTourUser } from '../../../../net/protocol/tienlen/messages.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { fitFontSize } from '../../../../ui/extensions/text.ts';
import { TOURNAMENT } from '../atlases.ts';
import { root } from '../game.ts';
import { capitals } from '../texts.ts';
import { at, bold, caption, nineSlice, outlined, picture, shadowed } from '../widgets/pieces.ts';
import { Throttle } from '../widgets/Throttle.ts';
import { TienLenPopupBase } from './TienLenPopupBase.ts';
import { TienLenTourRoundPanel } from './TienLenTourRoundPanel.ts';

const { PLAYING, WAITING, STOPPED } = TienLenTourRoundPanel.STATUS;

const PANEL = { left: 20, width: 380, gap: 15 };
const ROUNDS = [
  { height: 590, raised: 5, colors: { fill: 0x0a2358, band: 0x12397f, line: 0x2a6fdc } },
  { height: 450, raised: 0, colors: { fill: 0x083420, band: 0x0f5230, line: 0x239a4c } },
  { height: 290, raised: 0, colors: { fill: 0x520a14, band: 0x7d1220, line: 0xd9981c } },
];

/** The top players of the tournament's three rounds, side by side. */
export class TienLenTourPopup extends TienLenPopupBase {
  private readonly _panels = ROUNDS.map(({ height, raised, colors }, round) => {
    const panel = new TienLenTourRoundPanel(colors, PANEL.width, height, round);
    return at(PANEL.left + round * (PANEL.width + PANEL.gap), (this._h - height) / 2 - raised, panel);
  });
  readonly reload = new Throttle();

  constructor(controller: PopupOwner) {
    super(1215, 637, undefined, controller);
    this.label = 'popupInfoTour';
  }

  override initBackGround(): void {
    super.initBackGround();
    const close = texture(TOURNAMENT, 'BtnClose');
    if (this.btnClose) at(this._w - close.width / 2 - 10, -25, this.btnClose).textureButton = close;

    const plate = this.addChild(at(this._w / 2, 0, picture(TOURNAMENT, 'BoxBg')));
    const style = shadowed(outlined(bold(50, [0xfff47a, 0xff8a1f]), 5, 0x4f1d00));
    fitFontSize(plate.addChild(caption(capitals('Tournament.name'), style)), plate.texture.width);
  }

  override initContent(): void {
    this.addChild(...this._panels);
  }

  override show(): void {
    if (this.reload.allows(PreLoaderConfig.timeLoadNewTopTour)) {
      for (const panel of this._panels) panel.removeAllUser();
      root().requestController.sendGetTopUserTour();
    }
    super.show();
    const { tourId = -1, isPlaying = false } = root().lobbyScreen?.getInfoTour() ?? {};
    this._panels.forEach((panel, round) => {
      if (tourId < 0 || round < tourId) panel.updateStatusTour(STOPPED);
      else panel.updateStatusTour(round === tourId && isPlaying ? PLAYING : WAITING);
    });
  }

  /** A missing list leaves its round as it is. */
  updateTopUserRound(...rounds: (readonly TienLenTourUser[] | undefined)[]): void {
    rounds.forEach((users, round) => users && this._panels[round]?.updateUser(users));
  }

  protected override _makePanel(): Container {
    return nineSlice(TOURNAMENT, 'BoxBg', [this._w, this._h], 35);
  }
}
