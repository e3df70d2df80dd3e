import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { templeMaterials } from '#rules/temple';
import { spendAll } from '../../accounts/award';
import type { Feature } from '../../Feature';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';

/** How likely an attempt succeeds. Its price is lost if it fails. */
const CHANCE = 0.6;

/** Players raise their highest multiple for the time temple, step by step. */
export default {
  messages: {
    TempleUnlock(player) {
      const { account } = player;
      const steps = table('CfgTempleOfTime');
      const step = steps.findLastIndex(({ Times }) => Times <= account.profile.TimeCannon);
      const [now, next] = [steps[step], steps[step + 1]];
      if (!now || !next) throw new Refusal(ErrorCodeType.Cannon_MaxLimit);
      const materials = templeMaterials.map(({ column, item }) => ({ ID: item, Counts: now[column] }));
      if (!spendAll(account, [...materials, { ID: ItemId.Diamonds, Counts: now.Diomends }]))
        throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      const hasWorked = player.dice.random() < CHANCE;
      if (hasWorked) account.profile.TimeCannon = next.Times;
      return { Tag: hasWorked ? 1 : 0, Cannon: account.profile.TimeCannon };
    },
  },
} satisfies Feature;
