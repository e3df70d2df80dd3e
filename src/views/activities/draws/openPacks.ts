import { Mgr } from '#common/Mgr';

/** Opens the window with the packs for this activity's draws. */
export function openPacks(activity: 3013 | 3024 | 3044): void {
  Mgr.showWin2('Win2ActivityRecharge', (_window, packs) => packs.setActiveInfo(activity));
}
