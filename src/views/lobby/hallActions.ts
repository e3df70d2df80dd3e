import { Mgr } from '#common/Mgr';
import { moonWindow } from '#common/navigation/specialRoom';
import { entries } from '#common/windows/entries';
import { RecodeData } from '#data/RecodeData';

/** What the lobby's buttons do, by their ids in the table of buttons: open an entry's window, or call a function. */
const actions: Partial<Record<number, keyof typeof entries | (() => void)>> = {
  2: 'btnOntimereward',
  3: 'exchangeBtn',
  4: 'btnChkin',
  5: 'vipBtn',
  6: 'goldCardBtn',
  7: 'growBtn',
  8: 'findDragonBtn',
  9: 'rankBtn',
  10: 'caiShenBtn',
  11: 'bagBtn',
  12: 'giftBtn',
  13: 'taskBtn',
  14: 'activityBtn',
  15: 'mailBtn',
  16: 'ArtifactBtn',
  17: 'newPlayerTaskBtn',
  18: 'pigBtn',
  19: 'qixiJNHBtn',
  20: 'SaiJiBtn',
  21: () => Mgr.showWin1(moonWindow()),
  22: 'coinCritBtn',
  24: 'seriousShopBtn',
  25: 'btn_red',
  26: 'shareBtn',
};

/** Does what the lobby's button with this id does. Unknown ids are ignored. */
export function actHallBtn(id: number): void {
  const action = actions[id];
  if (typeof action === 'function') action();
  if (typeof action !== 'string') return;
  const { window, point }: { window: string; point?: number } = entries[action];
  Mgr.showWin1(window);
  if (point) RecodeData.sendRecodeById(point);
}
