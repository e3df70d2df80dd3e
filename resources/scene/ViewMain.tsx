import { BgFit } from '#common/BgFit';
import { UserData } from '#data/UserData';
import type { Key } from '#engine/animation/SkeletonSource';
import { Strip } from '#GamePrefab/Strip';
import { Swimmer } from '#GamePrefab/Swimmer';
import { prefab } from '#prefab/kit/index';
import { moves, sway } from '#prefab/kit/moves';
import { part } from '#prefab/Spec';
import { ViewMain } from '#views/ViewMain';

const outline = 0x071a38;

/** The lobby. */
export default prefab(ViewMain, ({ Node, Picture, Edge, Row, Head, Frame, Text, Count, PictureButton, Button }) => (
  <Node>
    <Picture src="res/bg/lobby" parts={[part(BgFit)]} />
    <Picture src="res/bg/rays" blend="add" parts={[moves({ x: sway(-140, 140, 16), opacity: sway(30, 110, 9) })]} />
    {fish.map(([name, x, y, size, speed]) => (
      <Picture name={name} x={x} y={y} scale={[size, Math.abs(size)]} color={0xd4eeff} parts={[part(Swimmer, { speed })]} />
    ))}
    {weeds.map(([name, side, x, size]) => (
      <Edge left={side === 'left' ? x : undefined} right={side === 'right' ? x : undefined} bottom={-20}>
        <Picture name={name} anchor={[0.5, 0]} scale={size} parts={[part(Strip, { atlas: 'res/bg', frames: 8, seconds: 0.16 })]} />
      </Edge>
    ))}
    <Node parts={[moves({ x: way(-960, 960, 70) })]}>
      <Picture src="res/img/lobby/submarine" scale={0.62} parts={[moves({ y: sway(-34, -14, 5), angle: sway(-2, 2, 7) })]} />
    </Node>

    <Edge left={16} top={12} width={300} height={90}>
      <Frame look="count" x={44} width={226} height={46} />
      <Text bind="nameLabel" string="" size={24} align="left" outline={outline} outlineWidth={2} x={-46} y={1} width={186} height={36} />
      <Head bind="headIcon" x={-102} />
    </Edge>
    <Edge right={16} top={14} height={84}>
      <Row anchor={[1, 0.5]} gap={26} fit>
        <Count bind="coinLabel" icon="res/img/item/item_0" iconScale={0.58} width={176} />
        <Count bind="labDiamond" icon="res/img/item/item_1" iconScale={0.58} width={150} />
        <Count bind="cashLabel" icon="res/img/item/item_2" iconScale={0.58} width={150} />
        <PictureButton name="settings" src="res/ui/menu/settings" click="onSet" />
      </Row>
    </Edge>
    <Edge right={36} bottom={30} width={330} height={112}>
      <Button text="ui_quick" look="yellow" size={44} width={330} height={112} click="btnQuickGame" />
    </Edge>
  </Node>
));

export const sample = () =>
  UserData.replace({ UserID: 1, NickName: 'Captain Coral', FaceID: 3, Score: 1234567, Diamond: 8800, PropInfo: [], CrabProp: [] });

const fish = [
  ['clownfish', -420, 60, 0.42, 46],
  ['bluetang', 300, 190, -0.46, 38],
  ['butterflyfish', 40, 120, 0.36, 34],
  ['turtle', 560, 40, -0.6, 22],
  ['jellyfish', -560, 180, 0.4, 9],
] as const;

const weeds = [
  ['weedkelp', 'left', 40, 1.1],
  ['weedgrass', 'left', 120, 0.8],
  ['weedgrass', 'right', 30, 1],
] as const;

const way = (from: number, to: number, seconds: number): Key[] => [
  [0, from],
  [seconds, to],
];
