/*
 * Dresses the shared crab soldier in violet and gold with a horned helmet and an axe, reduced to
 * 0.75.
 */
import { crab } from '#art/skeletons/palace/soldier';
import { axe } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  crab({
    shell: ['#f6d0ff', '#a45ae8', '#4a1a96'],
    ink: '#240a52',
    plate: ['#fffbd0', '#ffcf3a', '#c4640f'],
    helmet: 'horned',
    weapon: axe,
    beat: 1.1,
  }),
  0.75,
);
