/*
 * Lets players read their own figures, rename themselves, choose a head picture and change their
 * password. The handlers that change something run their checks first, refuse by throwing a
 * Refusal, and write to the account only afterwards. The price of a name depends on a count of
 * renames kept for each account, which goes up only once a renaming is paid.
 */
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { chkValidString, longestNickName } from '#rules/typed';
import { kept } from '../../accounts/Account';
import { holds, isHeadPicture } from '../../accounts/bag';
import { hashPassword, isPasswordOf } from '../../accounts/password';
import { pay } from '../../accounts/purse';
import type { Feature } from '../../Feature';
import type { Player } from '../../Player';
import { Refusal } from '../../Refusal';
import { table } from '../../tables';
import { isTextKey } from '../../texts';

const RENAMING = 50;
/** How many head pictures everybody has. All others are items. */
const BUILT_IN_HEADS = 12;

const renames = kept('renames', () => ({ count: 0 }));

/** The names, head pictures and passwords of players. */
export default {
  messages: {
    UserInfo(player) {
      const { Level, VipLevel, Experience, Score, Diamond, NickName } = player.account.profile;
      return { Level, VipLevel, Experience, Score, Diamond, NickName };
    },

    NickNameInfo: (player) => ({ Info: costOfRenaming(player) }),

    ModifyNickName(player, { NickName: name = '' }) {
      const { account, world } = player;
      // If a name is the key of one of the game's texts, clients would show that text in place of the name.
      const isName = chkValidString(name) && name.length <= longestNickName && !isTextKey(name);
      if (!isName) throw new Refusal(ErrorCodeType.NickName_Illegal);
      const isSensitive = table('CfgSensitive').some((word) => word.toLowerCase() === name.toLowerCase());
      if (isSensitive) throw new Refusal(ErrorCodeType.NickName_Spechars);
      // Names such as Player123 belong to the account with that id. Account 7 may take Player7,
      // but neither player7 nor Player8.
      const isNewcomers = /^player\d+$/i.test(name) && name !== `Player${account.id}`;
      if (isNewcomers || world.accounts.isNickNameUsed(name)) throw new Refusal(ErrorCodeType.NickName_Exist);
      // Worked out before the count goes up, so the reply tells what this renaming cost: 0 for the
      // first, 50 for the second.
      const cost = costOfRenaming(player);
      if (!pay(account, 'Diamond', cost.Counts)) throw new Refusal(ErrorCodeType.Prop_Not_Enough);
      renames(account).count++;
      account.profile.NickName = name;
      return { Info: cost };
    },

    ModifyUserInfo(player, { FaceID = 0 }) {
      const { account, clock } = player;
      const isBuiltIn = FaceID >= 1 && FaceID <= BUILT_IN_HEADS;
      // Pictures 1 to 12 need no ownership. A missing FaceID becomes 0, which is not built in and
      // so has to pass the item checks.
      if (!isBuiltIn && !(isHeadPicture(FaceID) && holds(account, FaceID, clock.now()))) throw new Refusal(ErrorCodeType.Prop_No_Prop);
      account.profile.FaceID = FaceID;
      return {};
    },

    async changePassword(player, { OldPasswd = '', NewPasswd = '' }) {
      const { account } = player;
      if (!NewPasswd) throw new Refusal(ErrorCodeType.Passwd_Empty);
      if (!(await isPasswordOf(account, OldPasswd, player, account.devices[0]))) throw new Refusal(ErrorCodeType.Passwd_Incorrect);
      // Hashing is awaited before anything is written. If it fails, the old password and the list
      // of devices both stay.
      account.password = await hashPassword(NewPasswd, player.address);
      // All other devices must type the new password.
      account.devices = account.devices.slice(0, 1);
      return {};
    },
  },
} satisfies Feature;

/** The first new name is free. */
function costOfRenaming({ account }: Player) {
  return { ID: ItemId.Diamonds, Counts: renames(account).count === 0 ? 0 : RENAMING };
}
