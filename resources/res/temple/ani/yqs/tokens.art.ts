import { treeTokens } from '#art/treeTokens';

/** Where the tokens are counted. */
export default Object.fromEntries(treeTokens.map((token, i) => [`token_${i + 1}`, token]));
