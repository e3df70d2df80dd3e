import { gateNames } from '../../../../../tools/art/lobby/names';

export default gateNames({ rooms: ['珊瑚湾', '传奇章鱼', '龙女宝藏', '龙王宫殿'], jade: '玉石神殿', golden: '黄金神殿' });
