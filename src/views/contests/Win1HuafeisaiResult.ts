import type { ItemStrip } from '#common/forms/ItemStrip';
import type { Ranked, RankList } from '#common/forms/RankList';
import { awardItems } from '#common/items/awardItems';
import { Mgr } from '#common/Mgr';
import { WinBase } from '#common/windows/WinBase';
import { PlayerRecord } from '#data/PlayerRecord';
import { getNextTime } from '#data/phoneBill';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { fullNumber, two } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import { prizeHere } from './prizeHere';

type Result = ResponseOf<'PhoneBillRankResp'>;
type Entry = Result['Info'][number];

/** The result of a phone-bill match, for players who have scored. The prizes are already paid, and are shown when it closes. */
export class Win1HuafeisaiResult extends WinBase {
  readonly congrats!: Label;
  /** The player's place among all players, and the awards for it, or a text that there are none. */
  readonly all!: Label;
  readonly allNone!: Node;
  readonly allAwards!: ItemStrip;
  /** The same for the player's place at this table. */
  readonly table!: Label;
  readonly tableNone!: Node;
  readonly tableAwards!: ItemStrip;
  readonly ranks!: RankList;
  /** Says when the next match begins. */
  readonly next!: Label;

  private result: Result | null = null;

  init(result: Result): void {
    this.result = result;
    const { Info, UserRank = 0, UserValue = 0, UserRankAward, UserTableRank = 0, UserTableAward } = result;
    const { text, places } = prizeHere();
    say(this.congrats, 'game_1412', i18nMgr._getLabel(text), fullNumber(UserValue));
    say(this.all, 'game_83', UserRank);
    say(this.table, 'game_83', UserTableRank);
    this.allAwards.fill(UserRankAward);
    this.tableAwards.fill(UserTableAward);
    this.allNone.active = awardItems(UserRankAward).length === 0;
    this.tableNone.active = awardItems(UserTableAward).length === 0;
    say(this.next, 'game_1415', nextStart());
    // The player's own entry comes last, whatever its place.
    const best = Info.slice(0, Info.length > places ? places : Math.max(1, Info.length - 1));
    const own = Info.find(({ UserID }) => UserID === PlayerRecord.UserID()) ?? {
      ID: UserRank,
      NickName: PlayerRecord.NickName(),
      Integral: UserValue,
      Award: UserRankAward,
    };
    this.ranks.fill(best.map(rankedOf), { ...rankedOf(own), face: PlayerRecord.FaceID() });
  }

  onClickClose(): void {
    const { UserRankAward, UserTableAward } = this.result ?? {};
    this.close();
    Mgr.showWin3AlertDrop([...awardItems(UserRankAward), ...awardItems(UserTableAward)], null, false);
  }
}

const rankedOf = ({ ID = 0, FaceID = 1, NickName = '', Integral = 0, Award }: Entry): Ranked => ({
  place: ID,
  name: NickName,
  face: FaceID,
  score: Integral,
  awards: Award,
});

function nextStart(): string {
  const date = GlobalTimer.dateAt(getNextTime() * 1000);
  return `${date.getHours()}:${two(date.getMinutes())}`;
}
