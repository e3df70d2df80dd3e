/*
 * Builds a page from a figure with two alternative faces at the left, three fact cards at the top
 * right and a scrolling table below them. One table of column positions drives both the row prefab
 * and the headings, so the values stay under their captions. The face called collect has the
 * button that fires onBtnGetScore, while over shows a bound text in its place, and over is the one
 * shown at first.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { godofwealthtype3 } from '#views/wealth/godofwealthtype3';
import { godofwealthtype3Item } from '#views/wealth/godofwealthtype3Item';

/** The middle and the width of each column in the list. */
const columns = { level: [-228, 80], gain: [-116, 140], limit: [38, 160], time: [196, 146] } as const;
/**
 * Turns a column name into the place and style of a text. The rows spread the result as it is, and
 * the headings spread it too but then replace x and color.
 */
const cell = (column: keyof typeof columns) => {
  // The x is relative to the middle of a row. For example, gain gives x -116 and width 140, so it
  // covers -186 to -46, between level, which ends at -188, and limit, which starts at -42. A wider
  // column must keep clear of its neighbours and of the row's edges at -270 and 270.
  const [x, width] = columns[column];
  return { x, width, height: 32, size: 23, outline: dark };
};

/**
 * Both backgrounds are present in each row under their own bind names, and nothing here chooses
 * between them. The own frame is 56 high in a row of 50, so it stands out by 3 units above and
 * below.
 */
const row = prefab(godofwealthtype3Item, ({ Node, Frame, Text }) => (
  <Node width={540} height={50}>
    <Frame bindNode="own" look="own" width={540} height={56} />
    <Frame bindNode="stripe" look="row" width={536} height={50} />
    <Text bind="level" string="" {...cell('level')} />
    <Text bind="gain" string="" {...cell('gain')} color={0xffe37a} />
    <Text bind="limit" string="" {...cell('limit')} />
    <Text bind="time" string="" {...cell('time')} />
  </Node>
));

/**
 * The type ties each heading to a real key of columns and to a known text name. Without it the
 * pairs would widen to arrays of strings, and the lookup in columns would not compile. The order
 * here does not move a heading, because its x comes from columns.
 */
const heads: [keyof typeof columns, TextName][] = [
  ['level', 'tip_316'],
  ['gain', 'wealth_gain'],
  ['limit', 'wealth_limit'],
  ['time', 'wealth_time'],
];
/** Facts about the hunt, each with the middle and the width of its card. */
const facts = [
  ['time', 'wealth_time', -62, 136],
  ['limit', 'wealth_limit', 100, 172],
  ['gain', 'wealth_gain', 309, 230],
] as const;

/** The hunt of the god of wealth on the left, with its present gain and that of later levels beside it. */
export default prefab(godofwealthtype3, (kit) => {
  const { Page, Node, Frame, Light, Picture, Rows, Text, Button, Prize, Spine, Faces } = kit;
  // A heading stands outside the list, so it needs the list's own x of 148 added to the column's
  // middle: level is at 148 - 228 = -80. The x and the color must come after the spread of cell,
  // or the values from cell would win.
  return (
    <Page theme="festival">
      <Prize color={0xe8702a} rays={0xffe07a} width={272} height={254} x={-286} y={100} />
      <Faces
        bind="way"
        shown="over"
        x={-286}
        ways={{
          collect: (
            <Node>
              <Spine src="res/ani/heroes/wealth" play="Caishen_02" scale={0.58} />
              <Light width={280} height={150} color={0xffd86a} />
              <Picture src="res/ui/award/heap" scale={0.45} y={-4} />
              <Button text="art_13" width={220} height={68} y={-144} click="onBtnGetScore" />
            </Node>
          ),
          over: (
            <Node>
              <Spine src="res/ani/heroes/wealth" play="Caishen_01" scale={0.58} y={-16} />
              <Text bind="why" text="" size={24} outline={dark} width={260} wrap y={-144} />
            </Node>
          ),
        }}
      />
      <Frame look="well" width={252} height={56} x={-286} y={-72} />
      <Picture src="res/img/item/item_0" scale={0.6} x={-382} y={-72} />
      <Text bind="gold" string="0" size={32} color={0xffe37a} outline={dark} width={180} height={44} x={-270} y={-72} />
      <Text text="wealth_left" size={22} color={soft} width={150} height={30} x={-346} y={-212} />
      <Text bind="left" string="" size={24} outline={dark} width={120} height={32} x={-208} y={-212} />

      {facts.map(([member, caption, x, width]) => (
        <Frame look="card" width={width} height={78} x={x} y={192}>
          <Text text={caption} size={22} color={soft} width={width - 14} height={30} y={18} />
          <Text bind={member} string="" size={23} outline={dark} width={width - 14} height={32} y={-15} />
        </Frame>
      ))}
      {heads.map(([column, text]) => (
        <Text text={text} {...cell(column)} x={148 + columns[column][0]} y={130} color={soft} />
      ))}
      <Frame look="inset" width={556} height={336} x={148} y={-62} />
      <Rows bind="levels" row={row} gap={2} padding={6} width={548} height={328} x={148} y={-62} />
    </Page>
  );
});

export { answers, sample } from './godofwealthtype1';
