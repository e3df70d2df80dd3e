/*
 * Sets up the shared `officer` figure with a turtle's head, a hammer, a shield and a cape, and
 * passes it through `reduced` with 0.78.
 */
import { turtle } from '#art/skeletons/palace/heads';
import { officer } from '#art/skeletons/palace/officer';
import { hammer, shield } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  officer({
    head: turtle,
    ink: '#142a1c',
    plate: ['#fff4b0', '#e8a82e', '#8a4a12'],
    cloth: ['#7ad0a0', '#1f7a5a', '#0d3a3a'],
    sash: ['#d0e8ff', '#5a8af0', '#2a3a9a'],
    helmet: 'tiered',
    weapon: hammer,
    other: shield('#4ad08a', '#0f5a4a'),
    lean: 12,
    cape: true,
    beat: 2.2,
  }),
  0.78,
);
