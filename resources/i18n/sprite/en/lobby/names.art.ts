/*
 * Gives gateNames the English names: four rooms, then two temples.
 */
import { gateNames } from '#art/lobby/names';

export default gateNames({ rooms: ['Coral Bay', 'Octopus', 'Dragon Girl', 'Dragon King'], jade: 'Time Temple', golden: 'Golden Temple' });
