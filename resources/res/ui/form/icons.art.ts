/*
 * Draws the small symbols for text fields and one round button, each joined from a few shapes into
 * one string. Later shapes cover earlier ones, so the dark details have to come after the light
 * body they lie on.
 */
import { ball, line, outlined, oval, picture, place, shape } from '#art/draw';

const ink = '#08275a';

const light = '#8fc3f5';

/**
 * Puts a drawing on the 40 by 40 canvas of the field icons, with (0,0) in its middle, so
 * coordinates have to stay within 20 on each side. The button has its own canvas of 48, because
 * its lower disc reaches 1 + 22 = 23.
 */
const icon = (drawing: string) => picture(40, 40, drawing);

/** Icons for text fields. */
export default {
  account: icon(oval(0, -7, 7.5, 7.5, light) + shape('M-14 15C-14 5 -7 2 0 2C7 2 14 5 14 15Q0 18 -14 15Z', light)),
  phone: icon(
    shape('M-9 -13Q-9 -17 -5 -17H5Q9 -17 9 -13V13Q9 17 5 17H-5Q-9 17 -9 13Z', light) +
      shape('M-6 -11H6V9H-6Z', '#123563') +
      oval(0, 13, 1.8, 1.8, '#123563'),
  ),
  password: icon(
    line('M-6.5 -2V-8C-6.5 -17 6.5 -17 6.5 -8V-2', light, 3.6) +
      shape('M-12 -2Q-12 -4 -10 -4H10Q12 -4 12 -2V13Q12 16 9 16H-9Q-12 16 -12 13Z', light) +
      oval(0, 4, 2.6, 2.6, '#123563') +
      line('M0 5V10', '#123563', 2.8),
  ),
  code: icon(
    shape('M-16 -11Q-16 -14 -13 -14H13Q16 -14 16 -11V7Q16 10 13 10H-1L-9 17V10H-13Q-16 10 -16 7Z', light) +
      oval(-7, -2, 2.4, 2.4, '#123563') +
      oval(0, -2, 2.4, 2.4, '#123563') +
      oval(7, -2, 2.4, 2.4, '#123563'),
  ),
  /** The button that changes the text beside it. */
  change: picture(
    48,
    48,
    oval(0, 1, 22, 22, ink) +
      oval(0, 0, 19.5, 19.5, ball('#fff2a0', '#ffc53a 55%', '#d9820c')) +
      place(0, 0, outlined('M-4 -12H4V7L0 14L-4 7Z', '#ffffff', ink, 2.6) + line('M-4 6H4', ink, 2), { angle: 40 }),
  ),
  identity: icon(
    shape('M-17 -9Q-17 -12 -14 -12H14Q17 -12 17 -9V9Q17 12 14 12H-14Q-17 12 -17 9Z', light) +
      oval(-8, -3.5, 3.4, 3.4, '#123563') +
      shape('M-13.5 7C-13.5 2 -11 1 -8 1C-5 1 -2.5 2 -2.5 7Z', '#123563') +
      line('M3 -4H12M3 2H12', '#123563', 2.6),
  ),
};
