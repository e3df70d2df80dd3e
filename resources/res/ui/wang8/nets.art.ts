/*
 * Spreads two groups of bursts into one set of pictures.
 */
import { bursts } from '../../../../tools/art/cannons/net';

export default {
  ...bursts(6, 10209, 10210, 10223, 10230),
  ...bursts(4, 10240, 10244, 10247, 10248, 10249, 10251, 10252, 10253, 10254, 10256, 10263),
};
