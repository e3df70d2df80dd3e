import { excerpt } from '#art/skeletons/excerpt';
import tiger from '../../newfishani/whitetiger.skeleton';

/** The end of the white tiger. */
export default excerpt(tiger, 'die', 'xiaoshi', 2.5);
