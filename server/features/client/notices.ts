import type { Feature } from '../../Feature';

const notices = ['notice_welcome', 'notice_account', 'notice_fair'].map((title) => ({ title, content: `${title}_text` }));

/** What players should know before they log in, as keys of the game's texts. */
export default { web: { 'GET /agreement/CfgGongGao.json': () => notices } } satisfies Feature;
