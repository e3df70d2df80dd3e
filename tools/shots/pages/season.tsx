import { Node, Picture, Text } from '../../../src/prefab/kit/basics';
import { Glint } from '../../../src/prefab/kit/display';
import { Light } from '../../../src/prefab/kit/pages';
import type { Base } from '../../../src/prefab/tag';

/** The head of the season's pages, 714×128: its title between the two prizes that the season is played for. */
export const SeasonHead = ({ season, ...base }: Base & { season: 1 | 2 | 3 | 4 }) => (
  <Node {...base}>
    <Picture src={`res/img/activity/3034/${season}`} />
    <Picture localized={`activity/3034/${season === 3 ? 2 : season}`} y={12} />
    <Text text="tip_392" params={['2026.06.01', '2026.06.14']} size={22} outline={0x5a1a90} width={400} height={28} y={-44} />
    <Light width={190} height={170} color={0xffe0a0} x={-278} />
    <Picture src="res/img/pao/v10227" scale={0.68} x={-278} y={2} />
    <Light width={190} height={170} color={0xffe0a0} x={278} />
    <Picture src="res/img/wing/fish_wing_10314" scale={0.84} x={278} y={4} />
    <Glint x={-238} y={34} />
    <Glint x={314} y={30} after={1.7} />
  </Node>
);
