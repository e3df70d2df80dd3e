/*
 * Presents a season with its wings and cannon on a coloured stage. The Faces named scene holds
 * only the five backgrounds, and the content is a separate node at the same height of 92, so
 * changing the season swaps the colours and leaves the content in place. Stage 5 and the picture
 * sj_5 are the starting state, until the view Activity3060 sets another. The two showcases stand
 * at -175 and 175.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Activity3060 } from '#views/activities/doors/Activity3060';

/**
 * One size for the five stages, so that switching between them changes nothing but the colours.
 */
const scene = { width: 714, height: 330 };

/** A new season in its colours: its wings and its cannon, with the season's offers between them. */
export default prefab(Activity3060, ({ Button, Faces, Frame, Glint, Node, Page, Picture, Prize, Text }) => (
  <Page theme="festival">
    <Faces
      bind="scene"
      shown="5"
      y={92}
      ways={{
        1: <Prize {...scene} color={0x1a6ac8} rays={0x9adcff} />,
        2: <Prize {...scene} color={0xc83a8a} rays={0xffd0f0} />,
        3: <Prize {...scene} color={0x1f9a6a} rays={0xd8ffb0} />,
        4: <Prize {...scene} color={0xc84a2a} rays={0xffe07a} />,
        5: <Prize {...scene} color={0x5a2ac8} rays={0xd8a4ff} />,
      }}
    />
    <Node y={92}>
      <Text bind="labTitle" string="" size={38} outline={0x241a78} fade={0xffe27a} width={660} height={52} y={126} />
      {[0, 1].map((i) => (
        <Node x={i * 350 - 175}>
          <Node bindNodes="looks" scale={0.86} y={4} />
          <Frame look="well" width={334} height={88} y={-110} />
          <Text bindAll="names" text="" size={24} outline={dark} fade={0xfcff00} width={316} height={32} y={-86} />
          <Text bindAll="words" text="" size={22} color={soft} outline={dark} lineHeight={24} width={316} height={50} wrap y={-126} />
        </Node>
      ))}
      <Picture bind="iconImg" src="res/img/saiji/sj_5" y={16} />
      <Glint x={-250} y={70} />
      <Glint x={250} y={60} after={1.5} />
    </Node>
    <Text text="game_1096" size={24} lineHeight={28} outline={dark} width={690} height={60} wrap y={-114} />
    <Button text="game_1099" width={320} height={72} size={32} y={-184} click="onGo" />
    <Text text="game_1100" size={22} color={soft} outline={dark} width={690} height={30} y={-240} />
  </Page>
));
