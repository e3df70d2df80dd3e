/*
 * Holds the ink, the line width and the paints that the dragon god's drawings share, and makes
 * `piece` from the first two.
 */
import { down, slant } from '../../draw';
import { carver } from '../carve';

export const ink = '#4a1206';
export const width = 5;
export const gold = slant('#fffbd0', '#ffc93a 42%', '#c2620e');
export const ivory = slant('#ffffff', '#ffeec4 50%', '#d8a05a');
export const storm = down('#ff9af0', '#b03af0 40%', '#3c1296');
export const piece = carver(ink, width, '#fff0a8b0');
