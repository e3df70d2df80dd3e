import { gold } from '#art/cannons/parts';
import { leathery } from '#art/cannons/plumage';

/** The fins of a sea dragon. */
export default leathery(['#006a5a', '#1fd0a0', '#f0ff9a'], gold, '#ff4a3c');
