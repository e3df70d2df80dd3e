import { line } from '#art/draw';
import { egg } from '#art/heroes/egg';

/** The egg of the ice phoenix. */
export default egg({
  ink: '#142a64',
  colour: '#8ad8ff',
  iris: '#4a6af0',
  marks: line(
    'M-60 -90L-60 -46M-79 -79L-41 -57M-79 -57L-41 -79M56 -124L56 -84M39 -114L73 -94M39 -94L73 -114M14 -60L14 -26M0 -52L28 -34M0 -34L28 -52M30 -262L30 -238M20 -256L40 -244M20 -244L40 -256',
    '#ffffffd0',
    6,
  ),
});
