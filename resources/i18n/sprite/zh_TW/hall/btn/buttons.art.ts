/*
 * Exports what the shared hallButtons makes for traditional Chinese.
 */
import { hallButtons } from '#art/lobby/buttons';

export default hallButtons('zh_TW');
