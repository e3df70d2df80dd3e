/*
 * Dresses the shared crab soldier in teal and pink with a trident and a blue shield, reduced to
 * 0.75.
 */
import { crab } from '#art/skeletons/palace/soldier';
import { shield, trident } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  crab({
    shell: ['#d0fff0', '#2fc4b0', '#0a5a70'],
    ink: '#06303a',
    plate: ['#ffe0f0', '#e06aa8', '#7a1a66'],
    helmet: 'conch',
    weapon: trident,
    other: shield('#5ab0ff', '#1a3f9c'),
    beat: 1.3,
  }),
  0.75,
);
