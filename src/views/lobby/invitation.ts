/*
 * Takes the friend's id from the page's address, keeps it in `GlobalManager` and asks the server
 * about the player's bond; only a fitting answer queues the window.
 */
import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { UserData } from '#data/UserData';
import { GlobalManager } from '#GameUtils/GlobalManager';
import { GlobalTimer } from '#GameUtils/GlobalTimer';
import { observe, stopObserving } from '#network/message/observe';
import { SocketMananger } from '#network/socket/SocketMananger';
import { getQueryHashString } from '#platform/page';
import { queueWindow } from './queueWindow';

/** Offers players who have come through a friend's link to connect with that friend, as long as the server allows it. */
export function askForInvitation(lobby: object): void {
  // A missing or unreadable id becomes 0, which the next check turns down.
  const friend = Number(getQueryHashString('inviteUid') ?? 0) || 0;
  const isInvited = Number.isSafeInteger(friend) && friend > 0 && friend !== UserData.UserID() && FunSwitchManager.getSwitchState('share');
  GlobalManager.inviteId = isInvited ? friend : 0;
  if (!isInvited) return;
  observe(lobby, 'SelectRedPackets', ({ BindUser = 0, InviteExpireTime = 0 }) => {
    // Only the first answer counts, so later ones don't offer the window again.
    stopObserving(lobby, 'SelectRedPackets');
    if (BindUser === 0 && InviteExpireTime > GlobalTimer.getServerTimeM()) queueWindow((show) => show('Win1NewRedPackets'));
  });
  SocketMananger.send('SelectRedPackets');
}
