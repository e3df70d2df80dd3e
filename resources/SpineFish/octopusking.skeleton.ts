/*
 * Dresses the shared palace officer as an octopus with a crested helmet and a serpent weapon, then
 * exports the figure reduced to 0.64.
 */
import { octopus } from '#art/skeletons/palace/heads';
import { officer } from '#art/skeletons/palace/officer';
import { serpent } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  officer({
    head: octopus,
    ink: '#280c4a',
    plate: ['#fff0c0', '#e8a04a', '#8a4420'],
    cloth: ['#e0b0ff', '#7a3ac0', '#34126a'],
    sash: ['#e0ffb0', '#6ad05a', '#146a4a'],
    helmet: 'crest',
    weapon: serpent,
    lean: 4,
    beat: 1.9,
  }),
  0.64,
);
