import { Mgr } from '#common/Mgr';

/** Leads from a page to the packs with what its draws take. */
export function openPacks(activity: 3013 | 3024 | 3044): void {
  Mgr.showWin2('Win2ActivityRecharge', (_window, packs) => packs.setActiveInfo(activity));
}
