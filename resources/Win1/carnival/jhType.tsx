/*
 * Shows the cannon with its two strengths on the left and the list `pieces` on the right. The
 * `evolving` spot has two faces, a button that calls `onGoBtnClicked`, which shows first, and a
 * ribbon for the finished state. `melting` is the last child and starts hidden, so it lies over
 * the rest of the page once it is shown.
 */
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { EVOLVED_CANNON } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { JQJHInfo } from '#views/carnival/JQJHInfo';
import { LoveCard } from './lcType';

/**
 * Pairs of text keys, the heading first and then the line below it. Each pair gets its own well,
 * 70 lower than the one before: -124, then -194. With `as const` the keys keep their literal types
 * instead of becoming plain strings.
 */
const strengths = [
  ['game_1032', 'game_1033'],
  ['game_1034', 'game_1035'],
] as const;

/** The lovers' cannon, which is made from five pieces. The page shows where players get each piece. */
export default prefab(JQJHInfo, ({ Page, Spine, Light, Picture, Frame, Text, Claims, Faces, Button, Ribbon, Glint }) => (
  <Page theme="festival">
    <LoveCard width={290} height={514} x={-212} y={0}>
      <Text text="game_1025" size={23} lineHeight={26} outline={dark} fade={0xffe27a} width={262} height={56} wrap y={214} />
      <Light width={300} height={300} y={54} color={0xffd0f0} />
      <Picture bindNode="cannon" src={`res/img/pao/v${EVOLVED_CANNON}`} scale={1.1} y={54} />
      {strengths.map(([what, how], i) => (
        <Frame look="well" width={260} height={64} y={-124 - i * 70}>
          <Text text={what} size={24} outline={dark} fade={0xffe27a} width={240} height={30} y={14} />
          <Text text={how} size={22} outline={dark} width={240} height={28} y={-14} />
        </Frame>
      ))}
      <Glint x={-90} y={170} />
      <Glint x={96} y={40} after={1.3} />
    </LoveCard>
    <Claims bind="pieces" awards={1} go="onGetBtnClicked" width={416} height={464} gap={0} padding={2} x={150} y={30} />
    <Text bind="progress" string="" size={30} outline={dark} x={-8} y={-232} />
    <Faces
      bind="evolving"
      shown="open"
      x={190}
      y={-232}
      ways={{
        open: <Button text="game_1005" width={260} height={62} size={28} click="onGoBtnClicked" />,
        done: <Ribbon text="game_1026" look="violet" width={300} />,
      }}
    />
    <Spine bind="melting" src="res/ani/qixi/sjinhua" active={false} />
  </Page>
));

export const answers: Answers = {
  // Two items count as received while `JinHuaState` is still false, which gives a page that is
  // partly done.
  QiXiJinHuaInfoResp: () => ({ JinHuaState: false, OpenState: true, GotBaoZangAward: [ItemId.RubyHeart, ItemId.CrownedSwan] }),
};
