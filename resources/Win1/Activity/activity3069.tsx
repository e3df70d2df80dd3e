/*
 * Lays out a page with two beasts at the top, two rows for a cannon and wings below, and a button
 * that calls `onGo`. It shares `DoorPage` with other pages and passes no settings of its own. The
 * rows come from `looks`, where pictures have their own scales because they differ in size.
 */
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { DoorPage } from '#views/activities/doors/DoorPage';

/** The beasts that can be tamed, and the cannon and wings for players who do that. */
const looks = [
  { picture: 'res/img/pao/v10247', size: 0.4, name: 'CfgCannonAndWing1057', says: 'CfgItem1867' },
  { picture: 'res/img/wing/fish_wing_10333', size: 0.5, name: 'CfgCannonAndWing1090', says: 'CfgCannonAndWing1336' },
] as const;

/**
 * The negative x scale of the second beast mirrors it, so the pair is symmetrical about the
 * middle. The rows stand at -181 and 181, and with a width of 350 this leaves 12 between them. A
 * third entry in `looks` would land at 543, outside the page.
 */
export default prefab(DoorPage, ({ Button, Frame, Glint, Page, Picture, Prize, Spine, Text }) => (
  <Page theme="festival">
    <Prize width={714} height={268} y={124} color={0x2a9a5a} rays={0xd8ffb0}>
      <Spine src="res/ani/xxdzz/Xunshou_8" play="idle" scale={0.6} x={-226} y={-112} />
      <Spine src="res/ani/xxdzz/Xunshou_9" play="idle" scale={[-0.6, 0.6]} x={226} y={-112} />
      <Text text="game_1328" size={34} lineHeight={38} outline={0x0a3f1c} fade={0xffe27a} width={230} height={120} wrap y={20} />
      <Glint x={-300} y={90} />
      <Glint x={120} y={80} after={1.5} />
    </Prize>
    <Text text="game_1488" size={23} lineHeight={27} outline={dark} width={690} height={60} wrap y={-46} />
    {looks.map(({ picture, size, name, says }, i) => (
      <Frame look="row" width={350} height={104} x={i * 362 - 181} y={-132}>
        <Picture src={picture} scale={size} x={-124} y={i === 0 ? -6 : 0} />
        <Text text={name} size={23} lineHeight={24} outline={dark} fade={0xffec9a} width={224} height={50} wrap x={54} y={22} />
        <Text text={says} size={22} lineHeight={23} color={soft} outline={dark} width={224} height={48} wrap x={54} y={-25} />
      </Frame>
    ))}
    <Button text="game_1099" width={300} height={68} size={30} y={-222} click="onGo" />
  </Page>
));
