import { AppInfo } from '../../../../core/AppInfo.ts';

export const showToast = (text: string): unknown => AppInfo.preLoader.globalCompoController.compoToast.addMessage(text);
