import { Observable } from '../Observable.ts';

/** Where each loaded sound is played from, by its name: "ButtonClick". */
export const Sounds = new Map<string, string>();

/** By the address that it is played from: gets a sound anew when the phone's copy of it turns out to be damaged. */
export const soundRepairs = new Map<string, () => void>();

/** Notified whenever a list of sounds has been registered. */
export const soundLoadedObservable = new Observable();
