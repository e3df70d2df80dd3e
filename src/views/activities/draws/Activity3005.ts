import type { Draws } from '#common/forms/Draws';
import type { Lights } from '#common/forms/Lights';
import type { CommProp } from '#common/items/CommProp';
import { alertTxt } from '#common/navigation/overlays';
import { tellRefusal } from '#common/page/refusals';
import { crtActivityCannon } from '#common/res/cannons';
import { CannonData } from '#data/CannonData';
import { FuncCfg } from '#data/FuncCfg';
import type { Node } from '#engine/Node';
import type { Label } from '#engine/text/Label';
import { fmtSecToLnShort } from '#GameUtils/durations';
import { say } from '#i18n/say';
import type { ResponseOf } from '#proto/messages';
import type { AwardItem } from '#rules/AwardItem';
import { ActivityPage } from '../ActivityPage';

/** The type of a prize that is a cannon for some days. */
const loan = 2;
const day = 86_400;
/** How the light moves to a prize. It is slow for a single draw, and fast for each of ten. */
const ways = { one: { seconds: 4.5, rounds: 4 }, ten: { seconds: 0.6, rounds: 0 } };

/** A draw for raffle tickets: a light runs over ten prizes, the best of which is a cannon. */
export class Activity3005 extends ActivityPage {
  /** Shows how the cannon fires. */
  readonly cannon!: Node;
  readonly cannonName!: Label;
  readonly cannonText!: Label;
  readonly prizes!: CommProp[];
  readonly lights!: Lights;
  readonly draws!: Draws;

  override onLoad(): void {
    const rows = FuncCfg.findCfg('CfgLotteryDraw');
    this.prizes.forEach((cell, i) => {
      const { Type, Award: [[id, count] = [0, 0]] = [] } = rows[i] ?? {};
      cell.setData({ id, num: Type === loan ? fmtSecToLnShort(count * day) : count }, true);
    });
    const cannon = CannonData.getCfg(rows[0]?.Award[0]?.[0] ?? 0);
    if (cannon) this.cannon.addChild(crtActivityCannon(cannon));
    say(this.cannonName, cannon?.Name ?? '');
    say(this.cannonText, cannon?.ItemDesc ?? '');
    this.asks('TeHuiInfo', (info) => {
      if (!tellRefusal('TeHuiInfo', info, {}, '获取用户信息失败')) this.draws.have = info.Prop?.Counts ?? 0;
    });
    this.earns('TehuiAward', (answer) => {
      // Called even if the page was closed before the answer came. The tickets are spent in any case.
      this.draws.have = answer.Item?.Counts ?? 0;
      return prizesOf(answer);
    });
  }

  onDraw(count: number): void {
    this.plays(async () => {
      const { AwardMessage } = await this.ask('TehuiAward', { Counts: count });
      if (AwardMessage.length === 0) this.onLacks();
      const way = AwardMessage.length > 1 ? ways.ten : ways.one;
      // Prizes are numbered from 1. The last one may have the number 0.
      for (const { AwardID = 0 } of AwardMessage) await this.lights.stopAt(AwardID - 1, way);
      await this.celebrate();
    });
  }

  onLacks(): void {
    alertTxt('tip_122');
  }
}

/** The prizes that were credited, with the time for which they last. */
const prizesOf = ({ AwardMessage, FinalAwardMessage }: ResponseOf<'TehuiAward'>): AwardItem[] =>
  FinalAwardMessage.flatMap(({ Award }, i) =>
    (Award?.Info ?? []).map((item) => ({ ...item, ShowExpire: AwardMessage[i]?.Award?.Info[0]?.Expire })),
  );
