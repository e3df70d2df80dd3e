/*
 * Turns the shared palace shrimp into a golden, horn-helmeted banner carrier and exports it
 * reduced to 0.75.
 */
import { shrimp } from '#art/skeletons/palace/soldier';
import { banner } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  shrimp({
    shell: ['#fff6b0', '#ffb52e', '#c2560f'],
    ink: '#4f1a08',
    plate: ['#ffc0b0', '#e0343c', '#7f0c28'],
    helmet: 'horned',
    weapon: banner('#e8344a', '#8f0f2c'),
    beat: 1.4,
  }),
  0.75,
);
