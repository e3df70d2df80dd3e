/*
 * Turns the shared palace shrimp into an orange-red spearman with a pot helmet, reduced to 0.75.
 */
import { shrimp } from '#art/skeletons/palace/soldier';
import { spear } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  shrimp({
    shell: ['#ffd0a0', '#ff6a3c', '#b31a3a'],
    ink: '#4a0a24',
    plate: ['#ffffff', '#b8cdea', '#5a74a8'],
    helmet: 'pot',
    weapon: spear,
  }),
  0.75,
);
