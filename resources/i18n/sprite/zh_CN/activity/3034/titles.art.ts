/*
 * Exports what the shared seasonTitles makes for simplified Chinese.
 */
import { seasonTitles } from '#art/seasonTitles';

export default seasonTitles('zh_CN');
