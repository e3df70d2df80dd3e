/*
 * Answers a UserInfo request by sending back six fields of the player's own profile, picked one by
 * one.
 */
import type { Feature } from '../Feature';

/** Tells players their own figures. */
export default {
  messages: {
    UserInfo(player) {
      const { Level, VipLevel, Experience, Score, Diamond, NickName } = player.account.profile;
      player.send('UserInfo', { Level, VipLevel, Experience, Score, Diamond, NickName });
    },
  },
} satisfies Feature;
