import { Container, Sprite } from 'pixi.js';
import { messageText } from '../../../../core/texts.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import { centredText } from '../../../shared/sceneParts.ts';
import { threeLooks } from '../../framework/bar/SlotButton.ts';
import type { ButtonPictures } from '../../framework/bar/SlotButton.ts';
import { ActionButton } from '../../framework/hud/ActionButton.ts';
import { makeBackdrop, SHADE_ALPHA } from '../../framework/shade.ts';
import { SlotCompo } from '../../framework/SlotCompo.ts';
import { Pager } from '../../framework/tutorial/Pager.ts';
import { atlas } from '../atlases.ts';
import { EmbossedText, novecento } from '../textStyles.ts';
import { guidePages, PAGE_WIDTH } from './guidePages.ts';

const arrow = (name: string): ButtonPictures => ({
  ...threeLooks(atlas.button, name, 'Up'),
  disable: `${name}Disable`,
});

/** The guide. It reopens on the page where it was left. */
export class PopupTutorial extends SlotCompo {
  private _pager!: Pager;
  private _btnBack!: ActionButton;
  private _btnNext!: ActionButton;

  protected build(): void {
    this.label = 'popupTutorialDiamond';
    this.visible = false;
    const picture = texture(atlas.background, 'BackgroundTutorial');
    const { width, height } = picture;
    const frame = new Container({ x: 640 - width / 2, y: 340 - height / 2 });
    const shade = makeBackdrop(SHADE_ALPHA);
    shade.mouseclick = () => this.hide();
    this.addChild(shade, frame);
    const title = centredText(messageText('titleTutorial'), { ...novecento(40), fill: '#ffffff' });
    title.position.set(width / 2, 110);
    const size = { width: width - 190, height: height - 150 };
    this._pager = new Pager({ x: 10, y: 0, ...size, window: { x: 100, y: 95, ...size }, pageWidth: PAGE_WIDTH });
    this._pager.onSettled = (page) => this._updateButtons(page);
    frame.addChild(new Sprite({ texture: picture, eventMode: 'static' }), title, this._pager);
    this._addButtons(frame, width, height);
  }

  override show(): void {
    this.visible = true;
    if (this._pager.pageCount > 0) return;
    this._pager.addPages(guidePages());
    this._updateButtons(0);
  }

  private _addButtons(frame: Container, width: number, height: number): void {
    const exit = frame.addChild(
      new ActionButton(threeLooks(atlas.button, 'BtnExitTutorial', 'Enable'), 'btnExit', () => this.hide()),
    );
    exit.position.set((width - exit.width) / 2 - 3, height - 70);
    const label = new EmbossedText(messageText('exit'), '30pt', 4, { x: 0, y: -3 });
    label.position.set(exit.width / 2, exit.height / 2 + 3);
    exit.addChild(label);
    this._btnNext = frame.addChild(new ActionButton(arrow('BtnNextTutorial'), 'btnNext', () => this._pager.next()));
    this._btnNext.position.set(1074, 315);
    this._btnBack = frame.addChild(new ActionButton(arrow('BtnBackTutorial'), 'btnBack', () => this._pager.back()));
    this._btnBack.position.set(30, 315);
  }

  private _updateButtons(page: number): void {
    this._btnBack.enabled = page > 0;
    this._btnNext.enabled = page < this._pager.pageCount - 1;
  }
}
