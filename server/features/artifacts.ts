import { kept } from '../accounts/Account';
import type { Feature } from '../Feature';

/** The levels of the three kinds, 0 for one that the player doesn't have. */
const artifacts = kept('artifacts', () => ({ levels: [0, 0, 0] }));

export default {
  messages: {
    ArtifactResp: (player) => player.send('ArtifactResp', { IDS: artifacts(player.account).levels }),
  },
} satisfies Feature;
