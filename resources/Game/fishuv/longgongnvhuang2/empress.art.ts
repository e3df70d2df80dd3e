/*
 * Lists six clips in separate thousands, so their numbers can't collide. chuxian alone is given a
 * to, 300 sideways.
 */
import { clips } from '../../../../tools/art/skeletons/palace/clips';

export default clips(2, 'longgongnvhuang2', [
  { name: 'chuxian', first: 1001, count: 7, to: [300, 0] },
  { name: 'daiji', first: 2001, count: 4 },
  { name: 'siwang', first: 3001, count: 5 },
  { name: 'tiaoxin', first: 4001, count: 6 },
  { name: 'xiaoshi', first: 5001, count: 4 },
  { name: 'zhaoguai', first: 6001, count: 7 },
]);
