/*
 * Shows the beast with its strength on the left, and on the right the levels, the bonuses of the
 * rooms and the festival's period. SpringBeast fills the bound parts, and BeastLevelRow does so
 * for a row of levels. The note and the countdown lie on almost the same spot, at y -226 and -222,
 * so the view must show one at a time. A tap on a room sends its index as a string to onBtnTips.
 * The tip starts inactive and lies over the lower end of the list when it is shown.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { roomBonuses } from '#rules/spring';
import { BeastLevelRow } from '#views/spring/BeastLevelRow';
import { SpringBeast } from '#views/spring/SpringBeast';

/**
 * The row's width, from which others are derived: 392 for the usual frame, 400 for the current one
 * and 412 for the list around the rows.
 */
const width = 404;

/**
 * A level with its picture, words, multiple and awards. The frame called now is 8 wider and 4
 * higher than the usual one, so the current level stands out while the row keeps its size. Rows
 * begin with the usual frame until the view picks one.
 */
const row = prefab(BeastLevelRow, ({ Node, Faces, Frame, Picture, Text, Items }) => (
  <Node width={width} height={92}>
    <Faces
      bind="frame"
      shown="other"
      ways={{ other: <Frame look="row" width={width - 12} height={86} />, now: <Frame look="own" width={width - 4} height={90} /> }}
    />
    <Picture bind="picture" src="res/img/newPlayerJumpFishery/fishIcon/1400" scale={0.5} x={-160} />
    <Text bind="words" string="" size={20} lineHeight={21} align="left" outline={dark} width={146} height={44} wrap x={-122} y={14} />
    <Text bind="multiple" string="" size={24} align="left" outline={dark} fade={0xffd23e} width={146} height={30} x={-122} y={-24} />
    <Items bind="awards" size={54} gap={4} x={106} />
  </Node>
));

/** The spring festival's beast. Everybody's shots raise its level. */
export default prefab(SpringBeast, ({ Page, Prize, Picture, Frame, Marquee, Node, Text, Bar, TapArea, Countdown, Rows, Period, Glint }) => (
  <Page theme="festival">
    <Frame look="well" width={714} height={38} y={240} />
    <Marquee bind="news" width={690} height={36} seconds={12} repeats size={22} y={240} />
    <Prize width={300} height={400} x={-206} y={14} color={0xb02a1a} rays={0xffc86a}>
      <Picture bind="picture" scale={0.72} x={-8} y={26} />
      <Text bind="title" string="" size={27} outline={dark} width={280} height={36} y={166} />
      <Text bind="multiple" string="" size={32} outline={dark} fade={0xffd23e} width={280} height={42} y={-114} />
      <Bar bind="bar" look="gold" width={256} height={30} y={-164}>
        <Text bind="strength" string="" size={22} outline={dark} y={1} />
      </Bar>
      <Glint x={-100} y={110} />
      <Glint x={104} y={40} after={1.5} />
    </Prize>
    <Text
      bind="note"
      text="beast_note"
      size={22}
      lineHeight={24}
      color={soft}
      outline={dark}
      width={300}
      height={72}
      wrap
      x={-206}
      y={-226}
    />
    <Countdown
      bind="time"
      text="beast_comes"
      shape="minutes"
      size={26}
      outline={dark}
      fade={0xffd23e}
      width={300}
      height={36}
      x={-206}
      y={-222}
    />
    <Rows bind="levels" row={row} width={width + 8} height={326} x={154} y={52} />
    {roomBonuses.map(({ name }, i) => (
      <Node x={18 + i * 136} y={-156}>
        <Frame look="row" width={130} height={76} />
        <Text text={name} size={22} outline={dark} width={120} height={30} y={14} />
        <Text bindAll="bonuses" string="" size={22} outline={dark} fade={0xffd23e} width={120} height={30} y={-16} />
        <TapArea width={130} height={76} click={['onBtnTips', `${i}`]} />
      </Node>
    ))}
    <Node bindNode="tip" x={154} y={-66} active={false}>
      <Frame look="tip" width={404} height={92} />
      <Text bind="tipText" string="" size={22} lineHeight={25} outline={dark} width={376} height={78} wrap />
    </Node>
    <Period bind="period" string="" width={400} x={154} y={-224} />
  </Page>
));

export const answers: Answers = {
  // Less than half of the strength is reached, 412 of 900, so the bar is seen partly filled.
  YearMonsterInfoResp: () => ({ BossLevel: 3, CurExp: 412, MaxExp: 900 }),
  // Three catches with the newest first. For i = 2 the time is 1,800 earlier than the first,
  // MonsterTimes is 240 and Score is 1,000,000.
  YearMonsterRecordResp: () => ({
    RecordData: ['Captain Coral', 'Neptune', 'Marina'].map((NickName, i) => ({
      KillTime: 1_780_000_000 - i * 900,
      NickName,
      MonsterTimes: 320 - i * 40,
      Score: 1_600_000 - i * 300_000,
    })),
  }),
};
