/*
 * Makes a magenta grand prize with a crown and words in four languages.
 */
import { crown } from '#art/effects/emblems/things';
import { grandPrize } from '#art/effects/grandPrize';

export default grandPrize({
  words: { zh_CN: '大奖!', zh_TW: '大獎!', en: 'BIG WIN!', id: 'MENANG BESAR!' },
  emblem: crown,
  colour: '#a81a8a',
});
