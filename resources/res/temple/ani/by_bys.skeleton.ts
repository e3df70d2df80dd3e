/*
 * Hands the shared grand prize a dragon emblem, a green colour and a shout in four languages.
 */
import { dragon } from '#art/effects/emblems/animals';
import { grandPrize } from '#art/effects/grandPrize';

export default grandPrize({
  words: { zh_CN: '宝运升!', zh_TW: '寶運升!', en: 'TREASURE!', id: 'HARTA!' },
  emblem: dragon,
  colour: '#128a6a',
});
