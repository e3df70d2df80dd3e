import { hallButtons } from '../../../../../../tools/art/lobby/buttons';

export default hallButtons('zh_TW');
