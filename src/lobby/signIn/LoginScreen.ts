import { Sprite, Text } from 'pixi.js';
import type { PointData } from 'pixi.js';
import { inChosenLanguage } from '../../core/inChosenLanguage.ts';
import { languageText } from '../../core/texts.ts';
import { ErrorCode } from '../../net/protocol/ErrorCode.ts';
import { texture } from '../../net/resources/Atlases.ts';
import { ownTexture } from '../../net/resources/ownPictures.ts';
import { platform } from '../../platform/Platform.ts';
import { ClientWebHelper } from '../../portal/ClientWebHelper.ts';
import type { ConfigServerRecord } from '../../portal/web/WebHelperCalls.ts';
import { MultiStyleText } from '../../ui/extensions/MultiStyleText.ts';
import { fitBox, outline, toTextStyle } from '../../ui/extensions/text.ts';
import type { TextStyleRecord } from '../../ui/extensions/text.ts';
import { LabelButton } from '../../ui/widgets/LabelButton.ts';
import { LanguageSelectorLogin } from '../language/LanguageSelectorLogin.ts';
import { AccountButton } from './AccountButton.ts';
import { LoginScreenBase } from './LoginScreenBase.ts';

const ATLAS = 'AtlasLogin';
const BUTTON_GAP = 40;
const LABEL_WIDTH = 250;

const noteStyle: TextStyleRecord = {
  fontFamily: 'Be Vietnam Pro',
  fontWeight: 'bold',
  fontSize: 35,
  fill: 0xffffff,
  ...outline(0x2a0a5e, 8),
  dropShadow: true,
  dropShadowAngle: 1.5,
  dropShadowBlur: 6,
  dropShadowDistance: 3,
  align: 'center',
  wordWrap: true,
  wordWrapWidth: 800,
};

/** The first screen on which the player can act: three sign-in methods, and the language. */
export class LoginScreen extends LoginScreenBase {
  private readonly _note = new MultiStyleText('', { default: noteStyle, b: { ...noteStyle, fill: 0xffe14a } });
  private readonly _errorText = new Text({ style: toTextStyle(errorStyle()), anchor: { x: 0.5, y: 0 } });
  private readonly _btnFacebook = signInButton('btnFacebook', 'btnBlue', 36, 0x0b2a6b);
  private readonly _btnPlayNow = signInButton('btnPlayNow', 'btnGreen', 45, 0x0a3a12);
  private readonly _btnAccount = new AccountButton();
  private readonly _language = new LanguageSelectorLogin();
  private _bonus?: ConfigServerRecord['Facebook'];

  constructor() {
    super();
    this.name = 'loginScreen';
    this.addChild(new Sprite(texture(ATLAS, 'bgLogin')), this._group, this._language);
    this._initButtons();
    this._note.anchor.set(0.5, 1);
    this._note.x = -100;
    this._group.addChild(this._note, this._btnFacebook, this._btnPlayNow, this._btnAccount, this._errorText);
    this._language.position.set(950, 0);
    this._language.onUpdateLang.add(() => this._updateLang());
    this._updateLang();
    if (!platform.social) return;
    ClientWebHelper.GetConfigServer(({ Code, Data }) => {
      if (Code !== ErrorCode.WEBHelper.SUCCESS) return;
      this._bonus = Data?.Facebook;
      this._showBonus();
    });
  }

  updateTextBonusCoinLogin(text: string): void {
    this._note.visible = true;
    this._note.text = text;
  }

  protected override _showError(text: string): void {
    this._errorText.text = text;
  }

  private _initButtons(): void {
    const facebook = this._btnFacebook;
    facebook.visible = !!platform.social;
    facebook.position.set(0, 120);
    facebook.addChild(new Sprite({ texture: ownTexture(ATLAS, 'iconFB'), anchor: 0.5, x: -130, y: -8 }));
    facebook.pointerTap(() => this.loginFB());
    const playNow = this._btnPlayNow;
    playNow.y = facebook.y + facebook.height / 2 + playNow.height / 2 + BUTTON_GAP;
    playNow.pointerTap(() => this.loginPlayNow());
    this._btnAccount.y = playNow.y + playNow.height / 2 + 62;
    this._errorText.y = this._btnAccount.y + 42;
  }

  /** The player may have chosen another language on this very screen. */
  private _updateLang(): void {
    this._language.updateLang();
    writeLabel(this._btnFacebook, languageText('key_text_login_fb'), { x: 20, y: -5 });
    writeLabel(this._btnPlayNow, languageText('key_text_play_now'), { x: 0, y: -8 });
    this._btnAccount.updateText();
    this._showBonus();
  }

  private _showBonus(): void {
    const bonus = this._bonus;
    if (!bonus?.BonusNewUserSocialIsEnable) return;
    const { BonusNewUserSocialText: en = '', BonusNewUserSocialTextkm: km, BonusNewUserSocialTextth: th } = bonus;
    this.updateTextBonusCoinLogin(inChosenLanguage({ en, km, th }));
  }
}

function errorStyle(): TextStyleRecord {
  return {
    fontFamily: 'Arial',
    fontWeight: 'bold',
    fontSize: 22,
    fill: 0xffd0c4,
    ...outline(0x4a0414, 5),
    align: 'center',
    wordWrap: true,
    wordWrapWidth: 360,
  };
}

function signInButton(name: string, frame: string, fontSize: number, stroke: number): LabelButton {
  const button = new LabelButton(ownTexture(ATLAS, frame), '', {
    fontWeight: 'bold',
    fontSize,
    fill: 0xffffff,
    ...outline(stroke, 4),
    align: 'center',
    wordWrap: true,
    wordWrapWidth: LABEL_WIDTH,
    breakWords: false,
  });
  button.name = name;
  return button;
}

/** Upper-cased, and as large as the button's face allows. */
function writeLabel(button: LabelButton, text: string, place: PointData): void {
  const { captionText } = button;
  captionText.text = text.toUpperCase();
  fitBox(captionText, LABEL_WIDTH, button.texture.height - 34);
  button.updatePosText(place);
}
