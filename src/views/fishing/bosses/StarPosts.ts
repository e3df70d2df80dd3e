import { ownPurse } from '#data/room/ownPurse';
import { starPosts } from '#data/room/starPosts';
import { observe } from '#network/message/observe';
import { GuardsEnd } from '#proto/BossNotice';
import type { Room } from '../room/parts';

/** Knows which star posts the player can open, and credits what was in one, however its window closes. */
export class StarPosts {
  constructor({ control }: Room) {
    const clear = () => Object.assign(starPosts, { kinds: [] });
    clear();
    observe(control, 'XuanWuXingTieInfoResp', ({ XingTieFishID: kinds }) => Object.assign(starPosts, { kinds }));
    observe(control, 'XuanWuOpenXingTieReq', ({ ResCode, AwardScore = 0, FishID = 0 }) => {
      if (ResCode || AwardScore <= 0) return;
      ownPurse.addScore(AwardScore);
      // Not every server sends the list again. It may contain several posts of the same kind.
      const opened = starPosts.kinds.indexOf(FishID);
      starPosts.kinds = starPosts.kinds.filter((_, i) => i !== opened);
    });
    observe(control, 'XuanWuStage2OverResp', clear);
    observe(control, 'XuanWuStage1OverResp', ({ OverType }) => OverType !== GuardsEnd.Beaten && clear());
  }
}
