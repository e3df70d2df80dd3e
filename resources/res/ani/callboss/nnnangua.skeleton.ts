import { rockStar } from '#art/effects/emblems/people';
import { summons } from '#art/effects/summons';

/** Calls the Rock Star. */
export default summons({
  words: { zh_CN: '摇滚巨星来了', zh_TW: '搖滾巨星來了', en: 'Rock Star!', id: 'Bintang Rock!' },
  emblem: rockStar,
  colour: '#8a3af0',
  light: '#f0c8ff',
});
