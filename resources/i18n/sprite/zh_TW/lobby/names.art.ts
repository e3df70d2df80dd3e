import { gateNames } from '../../../../../tools/art/lobby/names';

export default gateNames({ rooms: ['珊瑚灣', '傳奇章魚', '龍女寶藏', '龍王宮殿'], jade: '玉石神殿', golden: '黃金神殿' });
