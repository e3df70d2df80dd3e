/*
 * Turns the shared palace shrimp into a green glaive bearer with a conch helmet, reduced to 0.75.
 */
import { shrimp } from '#art/skeletons/palace/soldier';
import { glaive } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  shrimp({
    shell: ['#f0ffb0', '#5cc850', '#0f6a4a'],
    ink: '#0a3426',
    plate: ['#ffe0f0', '#e06aa8', '#7a1a66'],
    helmet: 'conch',
    weapon: glaive,
    beat: 1.1,
  }),
  0.75,
);
