import type { OwnText } from '../ownTexts.ts';
import { ownText } from '../ownTexts.ts';
import { html } from '../markup.ts';
import { readPicture } from '../readPicture.ts';
import { Alert } from './Popup.ts';

const endings = ['.jpg', '.png', '.gif'];

const refuse = (reason: OwnText): void => Alert.Error(ownText('PictureTitle'), ownText(reason), 400);

/** The one file chooser of all editors. */
function fileInput(): HTMLInputElement {
  const known = document.getElementById('myInputBase64');
  if (known instanceof HTMLInputElement) return known;
  const input = document.createElement('input');
  Object.assign(input, { id: 'myInputBase64', type: 'file', hidden: true });
  document.body.append(input);
  return input;
}

/** Puts a picture from the device into the text, where the cursor was. */
export function choosePicture(content: HTMLElement): void {
  const selection = window.getSelection();
  const place = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
  const input = fileInput();
  input.value = '';
  input.onchange = () => {
    const file = input.files?.[0];
    if (!file) return refuse('NoFileChosen');
    void readPicture(file, (address) => insert(address, file.name));
  };
  input.click();

  function insert(address: string, name: string): void {
    if (!address) return refuse('NotifiMess10');
    const dot = name.indexOf('.');
    if (!endings.includes(dot > 0 ? name.slice(dot) : '')) {
      refuse('PictureKinds');
      input.value = '';
      return;
    }
    content.focus();
    if (place) {
      selection?.removeAllRanges();
      selection?.addRange(place);
    }
    document.execCommand('insertHTML', false, String(html`<img src="${address}" alt="" />`));
  }
}
