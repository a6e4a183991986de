import { AppInfo } from '../../../../core/AppInfo.ts';
import { stringText } from '../../../../core/texts.ts';
import { StringUtils } from '../../../../core/utilities/StringUtils.ts';
import { reloadPage } from '../../../../core/utilities/reloadPage.ts';
import { texture } from '../../../../net/resources/Atlases.ts';
import type { TextSpriteButton } from '../../../../ui/widgets/TextSpriteButton.ts';
import { game } from '../game.ts';
import { makeButton } from '../parts.ts';
import { PROFILE_ATLAS } from '../seats/CoinDisplay.ts';

const captionOf = (isFullHD: boolean): string => stringText(isFullHD ? 'key_full_hd' : 'key_hd');

/** The check boxes for Full HD and HD. A change is saved and takes effect through a reload. */
export function makeResolutionBoxes(): TextSpriteButton[] {
  const boxes = [true, false].map((isFullHD) => ({ isFullHD, button: makeBox(isFullHD, () => ask(isFullHD)) }));

  function showChoice(): void {
    for (const { isFullHD, button } of boxes) {
      const isChecked = isFullHD === (AppInfo.gameSetting.IsResolutionFullHD === true);
      button.textureButton = texture(PROFILE_ATLAS, isChecked ? 'BtnCheck' : 'BtnUncheck');
      button.interactButtonMode = !isChecked;
      button.interactiveChildren = !isChecked;
    }
  }

  function ask(isFullHD: boolean): void {
    const warning = stringText('key_warning_resolution');
    const question = StringUtils.formatString(warning, captionOf(!isFullHD), captionOf(isFullHD));
    game().popupManager.showPopupNotifyWithBtnAgreeAndDisagree(question, () => {
      AppInfo.gameSetting.IsResolutionFullHD = isFullHD;
      showChoice();
      AppInfo.preLoader.storageController.save();
      void reloadPage();
    });
  }

  showChoice();
  return boxes.map(({ button }) => button);
}

function makeBox(isFullHD: boolean, onTap: () => void): TextSpriteButton {
  const face = texture(PROFILE_ATLAS, 'BtnUncheck');
  const box = makeButton({ name: isFullHD ? 'btnFullHD' : 'btnHD', face }, onTap);
  box.useTweenDown = false;
  box.textName.text = captionOf(isFullHD);
  box.textName.style.fontSize = 20;
  box.textName.anchor.x = 0;
  box.textName.x = face.width / 2 + 5;
  return box;
}
