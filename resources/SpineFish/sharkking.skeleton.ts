/*
 * Dresses the shared palace officer as a blue-clad shark with a sword and a lean of 16, then
 * exports it reduced to 0.64.
 */
import { shark } from '#art/skeletons/palace/heads';
import { officer } from '#art/skeletons/palace/officer';
import { sword } from '#art/skeletons/palace/weapons';
import { reduced } from '#art/skeletons/reduced';

export default reduced(
  officer({
    head: shark,
    ink: '#141a4a',
    plate: ['#f0f8ff', '#7ab4ff', '#2a4ab0'],
    cloth: ['#8ab8ff', '#3450c0', '#141a66'],
    sash: ['#ffd0c0', '#f0483c', '#9a1030'],
    helmet: 'crest',
    weapon: sword,
    lean: 16,
  }),
  0.64,
);
