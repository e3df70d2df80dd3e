import { treeTokens } from '#art/treeTokens';

/** The tokens of the money tree, for the window that counts them. */
export default Object.fromEntries(treeTokens.map((token, i) => [`token_${i + 1}`, token]));
