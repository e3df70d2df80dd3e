import { i18nMgr } from '#i18n/i18nMgr';

/** Says how many power stones are added to a purchase. Empty if there are none. */
export function stonesNote(count: number): string {
  return count > 0 ? `<outline color=#0a1f42 width=3>${i18nMgr._getLabel('tip_378')} <color=#ffb04a>+${count}</color></outline>` : '';
}
