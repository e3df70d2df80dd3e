import type { ConcreteComponent } from '#engine/Component';
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import type { ScriptedPrefab } from '#prefab/prefab';
import type { NodeSpec } from '#prefab/Spec';
import { Wardrobe } from '#views/bag/Wardrobe';
import type { WearCell } from '#views/bag/WearCell';
import { WingItemScr } from '#views/bag/WingItemScr';
import { WingScript } from '#views/bag/WingScript';
import cannonStage from '../../Prefabs/cannonStage';

type Kit<Script extends WearCell> = Parameters<Parameters<typeof prefab<Script>>[1]>[0];

/** The card of a cannon or a wing. `state` is shown at its bottom, and says whether the player owns it. */
export const wearCell = <Script extends WearCell>(script: ConcreteComponent<Script>, state: (kit: Kit<Script>) => NodeSpec) =>
  prefab(script as ConcreteComponent<WearCell>, (kit) => {
    const { Node, Frame, Picture, Text, TapArea, Light } = kit;
    return (
      <Node width={194} height={238}>
        <Frame look="card" width={190} height={234} />
        <Frame bindNode="choosedTip" look="own" width={198} height={242} />
        <Light width={180} height={150} y={30} opacity={90} />
        <Picture bind="picture" scale={0.46} y={32} />
        <Picture bind="levelImg" x={-72} y={94} scale={0.8} />
        <Text bind="timeLabel" string="" size={22} color={0xffe9a8} outline={dark} width={136} height={28} x={20} y={98} />
        <Text bind="nameLabel" text="" size={22} lineHeight={23} outline={dark} width={182} height={50} wrap y={-47} />
        <TapArea width={190} height={234} click={['act', 'tap']} />
        {state(kit as unknown as Kit<Script>)}
      </Node>
    );
  });

const cell = wearCell(WingItemScr, ({ Node, Faces, Button, Text }) => {
  const button = { small: true, width: 176, height: 46, size: 22, rest: 1.5, click: ['act', 'go'] } as const;
  const words = { size: 22, width: 150, height: 34, y: 2 } as const;
  return (
    <Faces
      bind="btnTypes"
      y={-90}
      ways={{
        owned: <Button text="tip_455" look="blue" {...button} />,
        worn: <Button text="tip_408" {...button} />,
        shop: (
          <Button string="" look="yellow" {...button}>
            <Text bind="price" string="" {...words} outline={0x7a3605} />
          </Button>
        ),
        other: (
          <Node>
            <Button string="" look="yellow" {...button}>
              <Text bind="way" text="" {...words} outline={0x7a3605} />
            </Button>
          </Node>
        ),
      }}
    />
  );
});

interface Room {
  /** The heights that stay free above the cards (`top`) and below the description of the chosen card (`foot`). */
  top?: number;
  foot?: number;
  /** The number of cards in a row. */
  columns?: number;
}

const side = 268;

/** Cards of cannons or wings on the left, with the chosen one on the right. A window may keep some space free for its own parts. */
export const wardrobe = (cell: ScriptedPrefab, { top = 0, foot = 0, columns = 3 }: Room = {}) =>
  prefab(Wardrobe, ({ Node, Rows, Frame, HeroPlace, Use, Text }) => {
    const list = 16 + columns * 202;
    const x = list / 2 + 1;
    return (
      <Node>
        <Rows
          bind="mList"
          row={cell}
          tap="onItemClicked"
          go="onBtnClicked"
          columns={columns}
          gap={8}
          padding={10}
          width={list}
          height={476 - top}
          x={-side / 2}
          y={-top / 2}
        />
        <Frame look="row" width={side} height={468} x={x} />
        <HeroPlace x={x} y={foot / 3 - 16} width={230} height={240} color={0x6fd0ff} rays />
        <Use prefab={cannonStage} bind="aniNode" x={x} y={54 + foot / 3} scale={0.72} />
        <Text bind="nameLabel" text="" size={26} outline={dark} fade={0xffd66e} width={250} height={38} x={x} y={foot / 2 - 104} />
        <Text bind="desLabel" text="" size={22} lineHeight={25} width={244} height={96 - foot / 3} wrap x={x} y={foot * 0.66 - 176} />
      </Node>
    );
  });

/** The cannons or the wings in the player's bag. */
export default prefab(WingScript, ({ Node, Use }) => (
  <Node>
    <Use prefab={wardrobe(cell)} bind="wardrobe" />
  </Node>
));

export { answers, sample } from './BagItems';
