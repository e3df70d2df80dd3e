/*
 * Gives gateNames the simplified Chinese names of rooms and temples.
 */
import { gateNames } from '#art/lobby/names';

export default gateNames({ rooms: ['珊瑚湾', '章鱼传说', '龙女传说', '龙神传说'], jade: '时光神殿', golden: '黄金神殿' });
