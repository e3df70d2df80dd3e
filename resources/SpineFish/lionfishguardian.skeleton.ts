/*
 * Builds a lionfish-headed officer with a glaive, a winged helmet and a cape, then passes the
 * finished figure through `reduced` with 0.78.
 */
import { lionfish } from '#art/skeletons/palace/heads';
import { officer } from '#art/skeletons/palace/officer';
import { glaive } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  officer({
    head: lionfish,
    ink: '#3c0a20',
    plate: ['#ffc8b8', '#d8344a', '#7a0c30'],
    cloth: ['#7a6ab0', '#34246a', '#180c3a'],
    sash: ['#fff4b0', '#ffbe2e', '#c0600f'],
    helmet: 'winged',
    weapon: glaive,
    lean: 8,
    cape: true,
    beat: 1.7,
  }),
  0.78,
);
