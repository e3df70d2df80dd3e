import { clock } from '#engine/time/Clock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { LS } from '#GameUtils/LS';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { Ui } from '#GameUtils/ports/Ui';
import { type Refusals, refusalIn } from '#network/message/refusals';
import type { ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { BagData } from '../BagData';
import { PlayerRecord } from '../PlayerRecord';
import { UserConfigData } from '../UserConfigData';
import { isRoom } from './kinds';

type Message = ResponseOf<'UserChat'>;

/** A chat message of a player at the table. */
interface ChatEntry extends Pick<Message, 'UserMsg' | 'NickName' | 'VipLevel' | 'UserID' | 'PosIndex' | 'MsgType' | 'MsgID'> {
  /** The time without leading zeros, for example "9.5.30" for 9:05:30. */
  Time: string;
}

/** The texts that explain why the server has refused a chat message. */
const refusals: Refusals<'UserChat'> = {
  noBullhorn: 'tip_5',
  tooOften: 'tip_6',
  noNeighbour: 'tip_7',
  nobody: 'tip_8',
  tooManyEggs: 'tip_9',
};

/** The storage key for whether the player has blocked the chat. */
const blockedKey = 'chatblocked';

const entries: ChatEntry[] = [];

export const isChatBlocked = (): boolean => LS.get(blockedKey) === '1';

/** Blocks or unblocks the chat. While it is blocked, the player sees only their own messages. */
export function blockChat(isBlocked: boolean): void {
  LS.set(blockedKey, isBlocked ? 1 : 0);
}

/** Takes a chat message. The types 1 and 3 are for everyone, the others for the table. */
export function set_chat_info(message: Message): void {
  if (UserConfigData.findCfg('chat') !== 1) return;
  const refusal = refusalIn('UserChat', message, refusals);
  if (refusal) {
    Ui.toast(refusal);
    return;
  }
  const { UserMsg, NickName, VipLevel, UserID, PosIndex, MsgType, MsgID, LeftChatPropCount } = message;
  const isOwn = UserID === PlayerRecord.UserID();
  if (isOwn) BagData.setItemCnt(ItemId.Bullhorn, LeftChatPropCount ?? 0);
  else if (isChatBlocked()) return;
  const now = new Date(clock.now());
  const Time = [now.getHours(), now.getMinutes(), now.getSeconds()].join('.');
  const entry = { UserMsg, NickName, VipLevel, UserID, PosIndex, MsgType, MsgID, Time };
  if (MsgType === 1 || MsgType === 3) {
    LNotificationCenter.postNotification(NotifyKey.ON_BROADCAST_CHAT, entry);
  } else if (MsgType !== 2) {
    entries.push(entry);
    entries.splice(0, entries.length - (isRoom('deepsea') ? 6 : 9));
    LNotificationCenter.postNotification(NotifyKey.ON_BROADCAST_CHATBUBBLE, UserMsg, isOwn);
  }
}

/** The latest messages that the player has seen, the oldest first. They may come from an earlier table. */
export function get_all_chat_info(): readonly ChatEntry[] {
  return entries;
}

/** The newest message, or the one at an index. */
export function get_one_chat_info(place = 0): ChatEntry | undefined {
  return entries.at(place || -1);
}
