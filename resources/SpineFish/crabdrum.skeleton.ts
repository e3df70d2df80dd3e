/*
 * Dresses the shared crab soldier in red and green with a hat, a spear and a drum, reduced to
 * 0.75.
 */
import { crab } from '#art/skeletons/palace/soldier';
import { drum, spear } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  crab({
    shell: ['#ffc8c0', '#ea3a4a', '#8a0f36'],
    ink: '#3c0820',
    plate: ['#e8ffb0', '#5cc850', '#0f6a4a'],
    helmet: 'hat',
    weapon: spear,
    other: drum,
    beat: 0.9,
  }),
  0.75,
);
