import { stepPicture } from '../../parts/plates/stepPicture.ts';

const PURPLE = ['#b98aff', '#6a2bd0', '#3a1488'];

export const betUpPicture = stepPicture(true, PURPLE);
export const betDownPicture = stepPicture(false, PURPLE);
