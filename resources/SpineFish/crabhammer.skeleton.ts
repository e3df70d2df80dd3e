/*
 * Dresses the shared crab soldier in orange with a hammer, leaving the beat to the crab's own
 * default.
 */
import { crab } from '#art/skeletons/palace/soldier';
import { hammer } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  crab({
    shell: ['#ffd89a', '#ff7a2e', '#b3300f'],
    ink: '#4a1408',
    plate: ['#ffffff', '#b8cdea', '#5a74a8'],
    helmet: 'pot',
    weapon: hammer,
  }),
  0.75,
);
