/*
 * Lists six clips in separate thousands. chuxian has a to of 180 on the second axis, and siwang a
 * from of -30.
 */
import { clips } from '../../../../tools/art/skeletons/palace/clips';

export default clips(3, 'longgongnvhuang3', [
  { name: 'chuxian', first: 1001, count: 7, to: [0, 180] },
  { name: 'daiji', first: 2001, count: 4 },
  { name: 'siwang', first: 3001, count: 5, from: [0, -30] },
  { name: 'tiaoxin', first: 4001, count: 6 },
  { name: 'xiaoshi', first: 5001, count: 4 },
  { name: 'zhaoguai', first: 6001, count: 7 },
]);
