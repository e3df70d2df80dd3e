import { Mgr } from '#common/Mgr';
import { gamestate } from '#GameUtils/gamestate';

/** Leads from a page to where its steps are done. Whoever is in a room already can go on there. */
export function goFishing(): void {
  Mgr.closeWin1();
  if (!gamestate.chkCanSendInFishing()) Mgr.quickGame();
}
