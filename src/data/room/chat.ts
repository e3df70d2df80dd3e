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

/** A line that somebody at the table has said. */
interface ChatEntry extends Pick<Message, 'UserMsg' | 'NickName' | 'VipLevel' | 'UserID' | 'PosIndex' | 'MsgType' | 'MsgID'> {
  /** "9.5.30" for five past nine. */
  Time: string;
}

/** Why a line was not said. */
const refusals: Refusals<'UserChat'> = {
  noBullhorn: 'tip_5',
  tooOften: 'tip_6',
  noNeighbour: 'tip_7',
  nobody: 'tip_8',
  tooManyEggs: 'tip_9',
};

/** Where the device remembers that its player wants to read nobody. */
const blockedKey = 'chatblocked';

const entries: ChatEntry[] = [];

export const isChatBlocked = (): boolean => LS.get(blockedKey) === '1';

/** From now on the player reads only the own lines. */
export function blockChat(isBlocked: boolean): void {
  LS.set(blockedKey, isBlocked ? 1 : 0);
}

/** Takes what a player says: to everyone (types 1 and 3) or to the table. */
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

/** The last lines that the player has read, also at the table before; the oldest first. */
export function get_all_chat_info(): readonly ChatEntry[] {
  return entries;
}

/** The newest line, or the one at that place. */
export function get_one_chat_info(place = 0): ChatEntry | undefined {
  return entries.at(place || -1);
}
