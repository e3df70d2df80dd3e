/*
 * Advertises a cannon and a pair of wings: a large picture of both on the left, and on the right a
 * slogan, two framed descriptions and the button that calls onJoinBtnClicked. Nothing here has a
 * bind name, so the content is fixed and needs no reply from the server; the button is the page's
 * only link to the view Activity3048.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3048 } from '#views/activities/Activity3048';

/**
 * Each pair is a name and its description, and the page reads them in that order. The const
 * assertion keeps them as exact text names instead of plain strings. The frames follow at 62 and
 * -66, which leaves 10 between them at a height of 118.
 */
const [cannon, wing] = [
  ['CfgCannonAndWing1063', 'CfgCannonAndWing1163'],
  ['CfgCannonAndWing1096', 'CfgCannonAndWing1196'],
] as const;

/** A cannon and wings that players can win, and the button that opens the game. */
export default prefab(Activity3048, ({ Page, Prize, Picture, Ribbon, Glint, Text, Frame, Button }) => (
  <Page theme="festival">
    <Prize width={290} height={516} x={-211} color={0xff6a34} rays={0xffe07a}>
      <Picture src="res/img/wing/fish_wing_10339" scale={1.34} y={70} />
      <Picture src="res/img/pao/v10254" scale={1.5} y={20} />
      <Ribbon text="activity_3048" width={304} height={60} size={28} y={-190} />
      <Glint x={-96} y={190} />
      <Glint x={104} y={110} after={1.5} />
    </Prize>
    <Text
      text="showcase_words"
      size={27}
      lineHeight={32}
      outline={0x6e0a10}
      fade={0xffd23e}
      width={404}
      height={100}
      wrap
      x={148}
      y={186}
    />
    {[cannon, wing].map(([name, says], i) => (
      <Frame look="row" width={408} height={118} x={148} y={62 - i * 128}>
        <Text text={name} size={26} outline={dark} fade={0xffec9a} width={380} height={34} y={30} />
        <Text text={says} size={23} lineHeight={26} color={soft} outline={dark} width={380} height={54} wrap y={-20} />
      </Frame>
    ))}
    <Button text="tip_334" width={300} height={78} size={32} x={148} y={-190} click="onJoinBtnClicked" />
  </Page>
));
