/*
 * Exports what the shared seasonTitles makes for traditional Chinese.
 */
import { seasonTitles } from '../../../../../../tools/art/seasonTitles';

export default seasonTitles('zh_TW');
