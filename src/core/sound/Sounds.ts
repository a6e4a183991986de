import { Observable } from '../Observable.ts';

/** Where each loaded sound is played from, by its name: "ButtonClick". */
export const Sounds = new Map<string, string>();

/** Notified whenever a list of sounds has been registered. */
export const soundLoadedObservable = new Observable();
