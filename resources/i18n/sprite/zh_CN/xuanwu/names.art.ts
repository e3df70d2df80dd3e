/*
 * Exports what the shared guardNames makes for simplified Chinese.
 */
import { guardNames } from '#art/guardNames';

export default guardNames('zh_CN');
