/*
 * Holds the ink, outline width and gradients that the bull's head and body share, so that
 * separately drawn parts match where they meet.
 */
import { slant } from '../../draw';
import { carver } from '../carve';

export const ink = '#3a0f0a';
export const width = 4.6;
export const coat = slant('#ffcf94', '#d06c30 42%', '#742616');
export const fur = slant('#a8532c', '#6a2414 50%', '#3a0f0c');
export const cream = slant('#fffaf0', '#ffe0bc 50%', '#d89a70');
export const gold = slant('#fffbd0', '#ffcf4a 48%', '#c0701a');
export const piece = carver(ink, width, '#ffc27ab0');
