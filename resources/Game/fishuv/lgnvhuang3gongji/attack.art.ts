/*
 * Asks clips for two attack clips, numbered from 1001 and 2001.
 */
import { clips } from '../../../../tools/art/skeletons/palace/clips';

export default clips(3, 'lgnvhuang3gongji', [
  { name: 'gongji1', first: 1001, count: 7 },
  { name: 'gongji2', first: 2001, count: 8 },
]);
