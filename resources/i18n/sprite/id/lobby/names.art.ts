/*
 * Gives gateNames the Indonesian names: four rooms, then two temples.
 */
import { gateNames } from '#art/lobby/names';

export default gateNames({ rooms: ['Teluk Karang', 'Legenda Gurita', 'Putri Naga', 'Raja Naga'], jade: 'Kuil Waktu', golden: 'Kuil Emas' });
