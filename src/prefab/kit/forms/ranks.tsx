/*
 * Builds a ranking: a scrolling list, the player's own row below it and, if the score has a name,
 * headings above. `Ranks` makes one row prefab with `rankRow` and uses it for both the list and
 * the own row, so their columns line up. The headings repeat the row's offsets, so a column moved
 * in one place must be moved in the other too.
 */
import { RankList } from '#common/forms/RankList';
import { awardWidth, RankRow } from '#common/forms/RankRow';
import { type Base, type TextName, tag } from '../../tag';
import { dark } from '../letters';
import { formsOf, parts } from './form';
import { Rows } from './rows';
import { Items } from './strip';

const { prefab, form } = formsOf({ ...parts, Items, Rows });

/**
 * Reserves `awards` places at the right end of a row and moves the score left by the same amount.
 * The awards and the `lack` text share that strip.
 */
const rankRow = (width: number, awards: number) => {
  const right = width / 2;
  const strip = awards * awardWidth;
  // The names begin 162 from the row's left edge, behind the medal and the head. In a row 552 wide
  // that is 162 - 276 = -114.
  const left = 162 - right;
  return prefab(
    RankRow,
    ({ Node, Frame, Faces, Medal, Head, Picture, Text, Items }) => {
      // These four looks share one size; the player's own frame is 16 wider and 2 higher.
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
  /** The key of the text that is shown while nobody is ranked. */
  empty?: TextName;
  /** How many awards fit side by side. */
  awards?: number;
  /** The key of the score's name. If it is given, all columns have headings. */
  score?: TextName;
}

/**
 * Shared by the four headings, which differ only in text, alignment, width and place.
 */
const head = { size: 22, outline: dark, height: 28 } as const;

/** A ranking with the best players, and the player's own place below them: `fill(players, own)`. */
export const Ranks = tag(RankList, ({ empty = 'ui_no_ranks', awards = 1, score, width = 560, height = 482, ...base }: RanksProps) =>
  form({ ...base, width, height }, RankList, {}, ({ Node, Rows, Text, Use }) => {
    const row = rankRow(width - 8, awards);
    // `right` equals the one in `rankRow`, because the row is 8 narrower than the ranking.
    // Headings take 30 from the top of the list only: at a height of 482 the list shrinks from 398
    // to 368 and its middle moves from 42 to 27, so its lower edge stays at -157, just above the
    // own row.
    const [right, strip, top] = [width / 2 - 4, awards * awardWidth, score ? 30 : 0];
    // The same x as the row's name and score. The score's heading ends 12 before `edge` and starts
    // 8 after the name's heading.
    const [left, edge] = [162 - right, right - 24 - strip];
    return (
      <Node>
        {score !== undefined && (
          <Node y={height / 2 - 14}>
            <Text text="game_1057" {...head} width={96} x={48 - right} />
            <Text text="tip_281" {...head} align="left" width={100} x={left} />
            <Text text={score} {...head} align="right" width={edge - left - 120} x={edge - 12} />
            <Text text="game_1059" {...head} width={Math.max(96, strip)} x={right - 14 - strip / 2} />
          </Node>
        )}
        <Rows bind="list" row={row} width={width} height={height - 84 - top} y={42 - top / 2} gap={4} empty={empty} />
        <Use prefab={row} bind="own" y={40 - height / 2} active={false} />
      </Node>
    );
  }),
);
