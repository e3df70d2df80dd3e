import { ErrorCodeType } from '#proto/ErrorCodeType';
import { ItemId } from '#rules/ItemId';
import { kept } from '../../accounts/Account';
import { keptToday } from '../../accounts/keptToday';
import { type Deed, followDeeds } from '../../deeds';
import type { Feature } from '../../Feature';
import { give } from '../../give';
import { type Player, playerOf } from '../../Player';
import { Refusal } from '../../Refusal';
import { HtmlPage } from '../../web/HtmlPage';
import { switchOf } from '../client/switchValues';
import { sendMail } from '../mail/mails';
import { grow, growsUntil, rowsOf } from './growth';

/** Values of `Type` in `CfgInvitationTask`. */
const [friendGrows, entersCode] = [5, 99];
/** Further friends bring nothing. */
const mostFriends = 50;

/** Who has invited the player, whom the player has invited, and which tasks have already rewarded the inviter. */
const invitation = kept('invitation', () => ({ inviter: 0, friends: [] as number[], done: {} as Record<number, number> }));
const today = keptToday('shared', () => ({ shared: false }));

followDeeds(({ account }, deed) => {
  const player = invitation(account).inviter > 0 && playerOf(account);
  if (player) thankInviter(player, deed);
});

/** A page that leads into the game. It keeps the part of the address after the #. */
const entrance = () => new HtmlPage("<!doctype html><title>Sea Cannons</title><script>location.replace('/' + location.hash)</script>");

/** Players who bring a friend into the game are rewarded, and so is the friend. */
export default {
  web: {
    'GET /catchfish/shareindex.html': entrance,
    'GET /catchfish/sharekqvdindex.html': entrance,
  },
  messages: {
    SelectRedPackets(player) {
      const { inviter, friends } = invitation(player);
      return { BindUser: inviter, BindCounts: friends.length, InviteExpireTime: Math.floor(growsUntil(player.account) / 1000) };
    },
    BindRedPackets(player, { BindUser: code = '' }) {
      const { account, world, clock } = player;
      const mine = invitation(player);
      if (mine.inviter > 0) throw new Refusal(ErrorCodeType.BindInvite_Binded);
      if (clock.now() >= growsUntil(account)) throw new Refusal(ErrorCodeType.BindInvite_TimeOut);
      const inviter = /^\d{8}$/.test(code) ? world.accounts.find(Number(code)) : undefined;
      if (!inviter || inviter === account) throw new Refusal(ErrorCodeType.BindInvite_NoUser);
      // Otherwise two players could invite each other, or somebody could create an account only for its code.
      if (inviter.id > account.id) throw new Refusal(ErrorCodeType.BindInvite_Register);
      const { friends } = invitation(inviter);
      if (friends.length >= mostFriends) throw new Refusal(ErrorCodeType.BindInvite_UserMax);
      friends.push(account.id);
      mine.inviter = inviter.id;
      const [Info] = give(
        player,
        rowsOf(entersCode).flatMap(({ Award }) => Award),
      ).Info;
      thankInviter(player);
      return { Info };
    },
    CheckRedPacketsInfo(player) {
      const { friends } = invitation(player);
      const Info = friends.flatMap((id) => {
        const friend = player.world.accounts.find(id);
        if (!friend) return [];
        const { done } = invitation(friend);
        const paid = rowsOf(friendGrows).filter(({ ID, Value }) => (done[ID] ?? 0) >= Value);
        const { NickName, VipLevel } = friend.profile;
        return [{ NickName, VipLevel, TaskID: paid.map(({ ID }) => ID) }];
      });
      return { ShareUserCount: friends.length, Info };
    },
    DailyFirstFreeInviteResp(player) {
      const mine = today(player);
      if (!mine.shared) {
        const [, gold = 0] = switchOf(player.account, 'shareEject');
        sendMail(player, { title: 'mail_share', text: 'mail_share_text', awards: [[ItemId.Gold, gold]] });
      }
      mine.shared = true;
      return {};
    },
  },
} satisfies Feature;

/** Mails the inviter the rewards for what the player has achieved. */
function thankInviter({ account, world, clock }: Player, deed?: Deed): void {
  const { inviter: id, done } = invitation(account);
  const steps = grow(done, friendGrows, account, deed);
  const inviter = steps.length > 0 && world.accounts.find(id);
  if (!inviter) return;
  for (const { Award } of steps) {
    const textParams = [account.profile.NickName ?? ''];
    sendMail({ account: inviter, clock }, { title: 'mail_friend_grows', text: 'mail_friend_grows_text', textParams, awards: Award });
  }
}
