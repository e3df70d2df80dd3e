import { cannon } from '#art/cannons/cannon';
import { cheeks, smile } from '#art/cannons/faces';
import { heart } from '#art/cannons/flashes';
import { bulge, column, gold, ink, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { snap } from '#art/cannons/ways';
import { dots, line, lines, oval, smooth, tube } from '#art/draw';

/** Cupid's bow and a heart. */
export default cannon({
  light: shots[10248].light,
  muzzle: 116,
  lift: 28,
  way: snap,
  flash: heart,
  aura: lines('M-96 12L0 52L96 12', [ink, 6], ['#fff0f8', 2.8]),
  side:
    piece(smooth(tube('8,-22,8 38,-42,8 66,-36,7 84,-12,6 95,10,5 104,6,4 102,-6,2')), bulge(gold)) +
    dots('38,-42 66,-36 86,-12', '#ff5a9a', 7),
  barrel:
    column('15,-84 15,-84 17,-40 22,4 22,4 0,14', '#ffffff') +
    line('M-14 -60L14 -72M-16 -42L16 -56M-17 -24L17 -40', '#ff7ab0', 6) +
    piece(smooth('0,-88 -24,-104 -24,-122 -12,-128 0,-116 0,-116 12,-128 24,-122 24,-104 0,-88'), bulge('#ff4a8a')) +
    oval(0, -110, 9, 4, '#ffd0e4'),
  housing:
    piece(smooth('0,54 -30,34 -48,10 -46,-16 -26,-30 -8,-24 0,-10 0,-10 8,-24 26,-30 46,-16 48,10 30,34 0,54'), bulge('#ff3a72')) +
    pair(line('M11 4Q20 -8 29 4', ink, 4.6)) +
    cheeks(32, 16, '#ffb0d0c0') +
    smile(16, 11) +
    oval(-26, -16, 9, 5, '#ffffffd0'),
});
