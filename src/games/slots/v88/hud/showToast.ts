import { AppInfo } from '../../../../core/AppInfo.ts';

export const showToast = (text: string): void => AppInfo.preLoader.globalCompoController.compoToast.addMessage(text);
