import { ClaimRow } from '#common/forms/ClaimRow';
import { Rows as RowsScript } from '#common/forms/Rows';
import type { Prefab } from '#engine/assets/Prefab';
import type { ConcreteComponent } from '#engine/Component';
import { Clip } from '#engine/draw/Clip';
import type { ScriptedPrefab } from '../../prefab';
import { part } from '../../Spec';
import { type Base, type Handler, handlers, node, type TextName, tag } from '../../tag';
import { Text } from '../basics';
import { dark } from '../letters';
import { formsOf, parts } from './form';
import { Items } from './strip';

const { prefab } = formsOf({ ...parts, Items });

export interface RowsProps extends Base {
  /** The prefab of a row. Its script is a `RowBase`. */
  row: ScriptedPrefab | Prefab;
  /** The page's methods for the buttons in a row. They get the row's record. */
  claim?: Handler;
  go?: Handler;
  buy?: Handler;
  tap?: Handler;
  columns?: number;
  gap?: number;
  padding?: number;
  horizontal?: boolean;
  /** The key of the text that is shown while the list is empty. */
  empty?: TextName;
}

// biome-ignore lint/suspicious/noExplicitAny: a page says what its rows show
export const AnyRows = RowsScript as ConcreteComponent<RowsScript<any>>;

/** A scrolling list of records: `fill(records)`. */
export const Rows = tag(AnyRows, (props: RowsProps) => {
  const { row, claim, go, buy, tap, columns, gap = 8, padding = 8, horizontal = false, empty, ...base } = props;
  const note = empty ? (
    <Text name="note" text={empty} size={24} outline={dark} width={(base.width ?? 400) - 60} wrap active={false} />
  ) : null;
  return node(
    base,
    [
      part(Clip),
      part(AnyRows, {
        row,
        claim: handlers(claim),
        go: handlers(go),
        buy: handlers(buy),
        tap: handlers(tap),
        note,
        columns,
        spacingX: gap,
        spacingY: gap,
        padding,
        horizontal,
        vertical: !horizontal,
      }),
    ],
    [note],
  );
});

interface ClaimRowLook {
  width?: number;
  /** The scale of the pictures at the start of the rows, whose records name them. 0 means no pictures. */
  pictures?: number;
  /** Whether each row begins with a star and the points that it brings. */
  points?: boolean;
  /** Whether each row has a title above its text. */
  titles?: boolean;
  /** How many awards fit side by side. */
  awards?: number;
  /** Whether the claim button is also shown, in grey, while a reward isn't reached yet. */
  greys?: boolean;
}

export const claimRow = ({ width = 560, pictures = 0, points, titles, awards = 2, greys }: ClaimRowLook) =>
  prefab(ClaimRow, ({ Node, Frame, Text, Bar, Button, Caption, Picture, RedPoint, Claimable, Faces, Items }) => {
    const right = width / 2;
    const button = { small: true, width: 126, height: 54, size: 26, x: right - 74 } as const;
    const left = pictures || points ? 76 : 0;
    const strip = awards * 64;
    const room = width - 166 - strip - left;
    // A title needs an additional line.
    const more = titles ? 26 : 0;
    return (
      <Node width={width} height={92 + more}>
        <Faces
          bind="face"
          shown="go"
          ways={{
            claim: (
              <Node>
                <Claimable width={width - 14} height={82 + more} />
                <Frame look="own" width={width - 6} height={92 + more} />
                <Button text="art_13" {...button} click={['act', 'claim']} />
                <RedPoint x={right - 16} y={24} />
              </Node>
            ),
            go: (
              <Node>
                <Frame look="row" width={width - 12} height={88 + more} />
                <Button string="" look="yellow" {...button} click={['act', 'go']}>
                  <Caption bind="lead" look="yellow" text="tip_334" size={26} lineHeight={23} wrap width={104} height={42} />
                </Button>
              </Node>
            ),
            wait: (
              <Frame look="row" width={width - 12} height={88 + more}>
                {greys && <Button text="art_13" {...button} off />}
                <Text bind="later" text="" size={23} lineHeight={25} outline={dark} wrap width={126} height={54} x={right - 74} />
              </Frame>
            ),
            done: (
              <Frame look="row" width={width - 12} height={88 + more}>
                <Picture src="res/ui/kit/stamp" x={right - 76} />
              </Frame>
            ),
          }}
        />
        <Text
          bind="words"
          text=""
          size={22}
          lineHeight={25}
          align="left"
          outline={dark}
          wrap
          width={room}
          height={54}
          x={20 + left - right}
          y={15 - more / 2}
        />
        {titles && (
          <Text
            bind="title"
            text=""
            size={23}
            align="left"
            color={0xffe37a}
            outline={dark}
            width={room}
            height={28}
            x={20 + left - right}
            y={42}
          />
        )}
        <Picture bind="picture" scale={pictures} x={54 - right} />
        {points && (
          <Picture src="res/ui/page/new" scale={1.16} x={52 - right}>
            <Text bind="points" string="" size={23} outline={0x7a3605} width={62} height={30} y={-2} />
          </Picture>
        )}
        {points && <Text bind="often" string="" size={20} outline={dark} width={88} height={26} x={52 - right} y={-31} />}
        <Bar bind="bar" look="gold" width={room - 6} height={24} x={17 + left - right + room / 2} y={-27 - more / 2}>
          <Text bind="progress" string="" size={22} outline={dark} y={1} />
        </Bar>
        <Items bind="awards" size={60} gap={4} x={right - 141 - strip / 2} />
      </Node>
    );
  });

export interface ClaimsProps extends Omit<RowsProps, 'row'>, ClaimRowLook {}

/** A list of tasks, each with its progress, its awards and a button: `fill(claims)`. */
export const Claims = tag(AnyRows, ({ width = 560, pictures, points, titles, awards, greys, ...props }: ClaimsProps) =>
  Rows({ ...props, width, row: claimRow({ width, pictures, points, titles, awards, greys }) }),
);
