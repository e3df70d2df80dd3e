/*
 * Turns the shared palace shrimp into a blue guard with a trident and, as its other item, a
 * shield, reduced to 0.75.
 */
import { shrimp } from '#art/skeletons/palace/soldier';
import { shield, trident } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  shrimp({
    shell: ['#d8f6ff', '#4aa8f2', '#1a3f9c'],
    ink: '#0d1c56',
    plate: ['#fffbd0', '#ffcf3a', '#c4640f'],
    helmet: 'hat',
    weapon: trident,
    other: shield('#ff7a5a', '#a81a3a'),
    beat: 1.3,
  }),
  0.75,
);
