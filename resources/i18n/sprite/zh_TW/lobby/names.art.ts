/*
 * Gives gateNames the traditional Chinese names of rooms and temples.
 */
import { gateNames } from '#art/lobby/names';

export default gateNames({ rooms: ['珊瑚灣', '章魚傳說', '龍女傳說', '龍神傳說'], jade: '時光神殿', golden: '黃金神殿' });
