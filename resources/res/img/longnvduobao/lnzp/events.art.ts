import { bossFace } from '#art/fishIcon';
import dragongirl from '../../../ani/heroes/dragongirl.skeleton';
import wealth from '../../../ani/heroes/wealth.skeleton';
import yearbeast from '../../../ani/heroes/yearbeast.skeleton';

/** The characters who bring rewards and points in the dragon girl's sea: she herself, the god of wealth and the blessed beast. */
export default {
  longnv_bk: bossFace(dragongirl, [1.9, 0, 0.42]),
  caishen_icon: bossFace(wealth, [1.5, 0, 0.3]),
  longnv_ns: bossFace(yearbeast, [1.3, 0, 0.2]),
};
