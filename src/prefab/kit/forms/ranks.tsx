import { RankList } from '#common/forms/RankList';
import { awardWidth, RankRow } from '#common/forms/RankRow';
import { type Base, type TextName, tag } from '../../tag';
import { dark } from '../letters';
import { formsOf, parts } from './form';
import { Rows } from './rows';
import { Items } from './strip';

const { prefab, form } = formsOf({ ...parts, Items, Rows });

const rankRow = (width: number, awards: number) => {
  const right = width / 2;
  const strip = awards * awardWidth;
  const left = 162 - right;
  return prefab(
    RankRow,
    ({ Node, Frame, Faces, Medal, Head, Picture, Text, Items }) => {
      const frame = (look: 'rank_1' | 'rank_2' | 'rank_3' | 'row') => <Frame look={look} width={width - 16} height={70} />;
      return (
        <Node width={width} height={74}>
          <Faces
            bind="frame"
            shown="row"
            ways={{
              rank_1: frame('rank_1'),
              rank_2: frame('rank_2'),
              rank_3: frame('rank_3'),
              row: frame('row'),
              own: <Frame look="own" width={width} height={72} />,
            }}
          />
          <Medal bind="medal" place={4} x={48 - right} y={1} />
          <Head bind="head" scale={0.64} x={122 - right} />
          <Picture bind="badge" scale={0.5} x={122 - right} active={false} />
          <Text bind="words" string="" size={24} align="left" lineHeight={25} outline={dark} wrap even width={100} height={56} x={left} />
          <Text
            bind="score"
            string=""
            size={24}
            align="right"
            color={0xffec9a}
            outline={dark}
            width={130}
            height={36}
            x={right - 24 - strip}
          />
          <Items bind="awards" size={60} gap={4} x={right - 14 - strip / 2} />
          <Text bind="lack" string="" size={22} outline={dark} wrap width={strip} height={52} x={right - 14 - strip / 2} />
        </Node>
      );
    },
    { left, edge: right - 14, places: awards },
  );
};

export interface RanksProps extends Base {
  /** Text key of what is said while nobody is ranked. */
  empty?: TextName;
  /** How many awards fit side by side. */
  awards?: number;
}

/** The best players, and below them the one who looks: `fill(players, own)`. */
export const Ranks = tag(RankList, ({ empty = 'ui_no_ranks', awards = 1, width = 560, height = 482, ...base }: RanksProps) =>
  form({ ...base, width, height }, RankList, {}, ({ Node, Rows, Use }) => (
    <Node>
      <Rows bind="list" row={rankRow(width - 8, awards)} width={width} height={height - 84} y={42} gap={4} empty={empty} />
      <Use prefab={rankRow(width - 8, awards)} bind="own" y={40 - height / 2} active={false} />
    </Node>
  )),
);
