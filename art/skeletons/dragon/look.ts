/*
 * Holds the ink, the line width and the paints that the dragon's drawings share, and makes `piece`
 * from the first two.
 */
import { down, slant } from '../../draw';
import { carver } from '../carve';

export const ink = '#06302f';
export const width = 4.6;
export const jade = slant('#c9ffd0', '#2fc48c 38%', '#0a6a66');
export const horn = slant('#fffbd6', '#ffcf52 45%', '#c2701a');
export const fire = down('#ffe27a', '#ff7a2e 45%', '#d3213a');
export const piece = carver(ink, width, '#ffd27ab0');
