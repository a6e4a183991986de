import { Loading } from '../../Loading.ts';
import { pageText } from '../../pageText.ts';
import { bytesOf, readPicture } from '../../readPicture.ts';
import { unlessAsked, unlessGone } from '../../portalPage.ts';
import { PortalSettings } from '../../portalSettings.ts';
import { LONG_TIME_LIMIT } from '../../web/send.ts';
import { cleanMarkup } from '../cleanMarkup.ts';
import { html, setMarkup } from '../../markup.ts';
import { one, setValue, valueOf } from '../dom.ts';
import { byte2Kb } from '../numbers.ts';
import { notify } from '../Popup.ts';
import { PopupBrisaGuild, PopupBrisaSm } from '../PopupBrisa.ts';
import { guildPages, renewGuild } from './guildPages.ts';
import type { GuildReply } from './guildRequests.ts';
import { guildAction, say } from './guildRequests.ts';

/** Kilobytes of a picture as it is sent. */
const largestPicture = 500;

function isFanPage(address: string): boolean {
  // Each dot of the host stands for any one character.
  const host = PortalSettings.fanPageHost;
  return new RegExp(`^https?://${host}/.*$`, 'i').test(address);
}

/** Shows the chosen picture at once and stores it. */
function changePicture(input: HTMLInputElement, previewId: string, action: string, fields: object): void {
  if (!input.files) return say('NotifiMess10');
  const file = input.files[0];
  if (!file) return;
  if (!/\.(jpe?g|png|gif)$/i.test(file.name)) return;
  const onRead = (base64: string): void => {
    if (!base64 || byte2Kb(bytesOf(base64)) > largestPicture) return say(base64 ? 'Validation31' : 'NotifiMess10');
    const preview = one<HTMLImageElement>(`#${previewId}`);
    if (preview) preview.src = base64;
    const onReply = ({ Code, Message }: GuildReply): void => {
      if (Code !== 0) notify(Message);
      // A guild without a picture has no place for one until its page is loaded again.
      else if (!preview) renewGuild('');
    };
    guildAction(action, { base64, ...fields }, onReply, { busy: false, timeout: LONG_TIME_LIMIT });
  };
  void readPicture(file, onRead, largestPicture * 1024);
}

function saveText(
  field: string,
  action: string,
  fields: object,
  text: string,
  doneKey: string,
  onDone?: () => void,
): void {
  guildAction(action, fields, ({ Code, Message }) => {
    if (Code !== 0) return notify(Message);
    setValue(field, text);
    say(doneKey);
    onDone?.();
  });
}

export const guildSettings = {
  UpdateSlogan(alias: string): void {
    const slogan = valueOf('#txtSloganGuild');
    if (!slogan.trim()) return say('Validation28');
    // The guild's head shows it too.
    const onDone = (): void => renewGuild(alias);
    saveText('#txtSloganGuild', 'EditSlogan', { alias, slogan }, slogan, 'NotifiMess13', onDone);
  },

  UpdateFanpage(): void {
    const fanpage = valueOf('#txtLinkFanpage');
    if (!fanpage.trim()) say('Validation29');
    else if (!isFanPage(fanpage)) say('Validation30');
    else saveText('#txtLinkFanpage', 'UpdateEditFanpage', { fanpage }, fanpage, 'NotifiMess14');
  },

  ChangeAvatarGuild: (input: HTMLInputElement): void => changePicture(input, 'imgAvatarGuild', 'UploadAvatar', {}),
  ChangeBannerGuild: (input: HTMLInputElement, bannerId: number): void =>
    changePicture(input, 'imgBannerGuild', 'UploadBanner', { bannerId }),

  /** Before the form of a new guild goes out; false keeps it here. */
  OnBeginCreateGuildSubmit(): boolean {
    const { length } = valueOf('#txtGuildName');
    const isValid = length >= 5 && length <= 30;
    if (isValid) Loading.Show();
    else setMarkup(one('#txtErrorGuild'), cleanMarkup(pageText('Validation26')));
    return isValid;
  },

  SuccessSubmitUpdate({ Code, Message }: GuildReply): void {
    Loading.Hide();
    setMarkup(one('#txtErrorGuild'), html`* ${cleanMarkup(Message)}`);
    if (Code !== 0) return;
    Loading.Show();
    PopupBrisaSm.Hide();
    PopupBrisaGuild.Hide();
    const showGuild = unlessGone(unlessAsked(() => guildPages.GetInfoGuildDetail('')));
    setTimeout(() => {
      Loading.Hide();
      showGuild();
    }, 1500);
  },
};
