import { AppInfo } from '../../../core/AppInfo.ts';

export const showToast = (text: string) => AppInfo.preLoader.globalCompoController.compoToast.addMessage(text);
