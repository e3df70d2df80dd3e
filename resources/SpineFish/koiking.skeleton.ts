/*
 * Builds a koi-headed officer with a lute, a winged helmet and red cloth, then passes the finished
 * figure through `reduced` with 0.64.
 */
import { koi } from '#art/skeletons/palace/heads';
import { officer } from '#art/skeletons/palace/officer';
import { lute } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  officer({
    head: koi,
    ink: '#4a0f1e',
    plate: ['#ffffff', '#ffd0c8', '#d8706a'],
    cloth: ['#ffb0a0', '#e03a44', '#8a0f30'],
    sash: ['#c8fff4', '#3fd0c0', '#0d7080'],
    helmet: 'winged',
    weapon: lute,
    lean: -18,
    beat: 1.6,
  }),
  0.64,
);
