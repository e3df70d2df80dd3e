import type { Pages } from '#common/forms/Pages';
import { i18nMgr } from '#i18n/i18nMgr';
import { newcomersDays } from '#rules/newcomers';

/**
 * Fills the tabs for the days of the first week. Future days are locked. `reds` is the part of the red point for the first day. When a new
 * day has begun, today's tab is chosen, or the tab `after` if the week is over.
 */
export function fillDays(tabs: Pages, today: number, reds: number, after = newcomersDays): void {
  const open = Math.min(today, newcomersDays);
  const known = tabs.tabs.filter(({ locked }) => !locked).length;
  if (tabs.current >= 0 && known === open) return;
  const days = Array.from({ length: newcomersDays }, (_, i) => ({
    text: i18nMgr._getLabel('game_1073', [i + 1]),
    red: ['newPlayerActive', reds + i] as const,
    ...(i >= open && { locked: 'week_ahead' }),
  }));
  tabs.fill(days, (today > newcomersDays ? after : open) - 1);
}
