import { queen } from '#art/effects/emblems/people';
import { summons } from '#art/effects/summons';

/** Calls the queen of the dragon palace. */
export default summons({
  words: { zh_CN: '龙宫女皇驾到', zh_TW: '龍宮女皇駕到', en: 'Palace Queen!', id: 'Ratu Istana!' },
  emblem: queen,
  colour: '#e03a8a',
  light: '#ffd0ea',
});
