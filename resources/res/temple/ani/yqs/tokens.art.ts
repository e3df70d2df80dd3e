import { treeTokens } from '#art/treeTokens';

/** Pictures of the money tree's tokens, for the place where they are counted. */
export default Object.fromEntries(treeTokens.map((token, i) => [`token_${i + 1}`, token]));
