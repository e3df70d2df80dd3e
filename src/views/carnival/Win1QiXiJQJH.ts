/*
 * Gives the festival window its tabs by filtering a fixed list with the setting jiaNianHuaShow,
 * which is looked up at each read.
 */
import { UserConfigData } from '#data/UserConfigData';
import { type BookTab, FestivalBook } from '../festivals/FestivalBook';

/** The window of the lovers' carnival. */
export class Win1QiXiJQJH extends FestivalBook {
  protected readonly activities = [3065];

  /** The pages that the channel's setting allows. */
  protected get tabs(): readonly BookTab[] {
    const shown = UserConfigData.findCfg('jiaNianHuaShow');
    return all.filter(({ id }) => shown.includes(id));
  }
}

/**
 * Other pages post these ids with ChangeActivity: 2 for the dolls, 3 for the tower, 4 for the
 * rebate. Renumbering a tab breaks those jumps.
 */
const all: readonly BookTab[] = [
  { id: 1, text: 'game_1005', page: 'Win1/carnival/jhType', rules: 'CfgConfig1163' },
  { id: 2, text: 'game_1006', page: 'Win1/carnival/drType', rules: 'CfgConfig1164' },
  { id: 3, text: 'game_1007', page: 'Win1/carnival/tzType', rules: 'CfgConfig1165' },
  { id: 4, text: 'game_1008', page: 'Win1/carnival/lcType', rules: 'CfgConfig1166' },
  { id: 5, text: 'game_1009', page: 'Win1/carnival/mxType', rules: 'CfgConfig1167' },
];
