/*
 * Lays out the winter window, with tabs at the side and a penguin below them, and joins the sample
 * answers of its pages with a timetable.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { Win1ActivityDE } from '#views/winter/Win1ActivityDE';
import { answers as charges } from './winter/WinterCharges';
import { answers as days } from './winter/WinterDays';
import { answers as packs } from './winter/WinterPacks';

/** The winter festival, with its penguin. */
export default prefab(Win1ActivityDE, ({ Window, Pages, HeroPlace, Picture, Glint }) => (
  <Window theme="ice" title="winter_title" help="winter_help" width={980}>
    <Pages bind="pages" side tabWidth={194} width={730} height={534} x={102} y={-18} />
    <HeroPlace x={-368} y={-262}>
      <Picture src="res/ui/hero/penguin" scale={0.7} y={100} />
      <Glint x={-70} y={130} />
    </HeroPlace>
  </Window>
));

export const answers: Answers = {
  ...days,
  ...packs,
  ...charges,
  // The times run from 0 to 4,000,000,000, which in Unix seconds lies decades ahead, so all four
  // entries count as running whenever the sample is used.
  DoubleDanTimeListResp: () => ({ Info: [101, 102, 103, 104].map((ID) => ({ ID, StartTime: 0, EndTime: 4_000_000_000 })) }),
};
