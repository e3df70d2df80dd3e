import { notices } from '#rules/notices';
import type { Feature } from '../../Feature';

/** Notices that players see before they log in, as keys of the game's texts. */
export default { web: { 'GET /agreement/CfgGongGao.json': () => notices } } satisfies Feature;
