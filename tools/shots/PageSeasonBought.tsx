/*
 * Lays out a full-screen page: a turning halo and a title, four benefit cards in a row, and one
 * button that closes it. All that it shows is fixed in the markup, so nothing has to be filled in
 * once it is built.
 */
import { prefab } from '../../src/prefab/kit';
import { popsUp, turns } from '../../src/prefab/kit/moves';
import { Shown } from './pages/Shown';

const dark = 0x220a4c;
/**
 * The index places a card, sets its popsUp value and names its picture: i = 0 gives x = -339, 0.15
 * and benefit_0, while i = 3 gives x = 339, 0.51 and benefit_3. The 1.5 centres exactly four
 * cards, so a fifth entry needs a new offset as well as a picture benefit_4.
 */
const benefits = ['game_1303', 'game_1305', 'game_1306', 'game_1298'] as const;

/** What a pass of the season, just bought, opens. */
export default prefab(Shown, ({ Page, Shade, Picture, Text, Frame, Light, Node, Button, Glint }) => (
  <Page theme="vip">
    <Shade />
    <Picture src="res/ui/award/halo" blend="add" y={20} scale={1.5} parts={[turns(18)]} />
    <Text text="game_1477" size={54} outline={0x4a1084} fade={0xffd23e} width={900} height={72} y={252} />
    {benefits.map((text, i) => (
      <Node x={(i - 1.5) * 226} y={20} parts={[popsUp(0.15 + i * 0.12)]}>
        <Frame look="prize_pane" width={206} height={288} color={0x8a3ae0} />
        <Light width={200} height={220} y={40} color={0xffc8ff} opacity={150} />
        <Frame look="prize" width={216} height={300} />
        <Picture src={`res/img/saiji/benefit_${i}`} scale={1.3} y={46} />
        <Text text={text} size={25} lineHeight={28} outline={dark} width={184} height={86} wrap y={-88} />
      </Node>
    ))}
    <Glint scale={1.2} x={-380} y={130} />
    <Glint scale={1.2} x={280} y={100} after={1.2} />
    <Button text="common_6" width={260} height={80} size={34} y={-236} click="close" />
  </Page>
));
