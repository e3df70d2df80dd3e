import { keptToday } from '../../accounts/keptToday';
import { followDeeds } from '../../deeds';
import { playerOf } from '../../Player';
import { countDeed } from './challenges';
import { tellPoints } from './points';
import { levelOf, seasonOf } from './season';

/** How much experience a minute at a table brings, and the most that comes in this way in a day. */
const [MINUTE, DAY] = [2, 40];
const playedToday = keptToday('seasonPlay', () => ({ experience: 0 }));

followDeeds((player, deed) => {
  const season = seasonOf(player);
  let isNews = countDeed(player, season, deed);
  if (deed.what === 'stay') {
    const today = playedToday(player);
    const before = levelOf(season);
    const more = Math.min(DAY - today.experience, Math.round((deed.seconds / 60) * MINUTE));
    today.experience += more;
    season.experience += more;
    isNews ||= levelOf(season) > before;
  }
  const present = isNews && playerOf(player.account);
  if (present) tellPoints(present);
});
