/*
 * Sets five tappable elements in a ring around a breathing toad, with the stakes below. The array
 * index decides what each one shows: the picture is element_ and i + 1, and the two text keys end
 * in 2 * i + 1 and 2 * i + 2, padded to two digits, so index 0 uses 01 and 02, and index 4 uses 09
 * and 10. Reordering the array therefore changes positions and sums, not the sequence of names.
 * The casts to TextName switch off the check that such a key exists.
 */
import type { Node } from '#engine/Node';
import { prefab } from '../../src/prefab/kit';
import { dark } from '../../src/prefab/kit/letters';
import { breathes } from '../../src/prefab/kit/moves';
import type { TextName } from '../../src/prefab/tag';
import { laid, stakes } from './pages/bets';
import { Shown, startClocks } from './pages/Shown';

/** In a ring about the toad, each beside those that it feeds on and feeds. */
const elements = [
  { x: 0, y: 156, all: '12.4M', own: '' },
  { x: 256, y: 40, all: '3.2M', own: '2M' },
  { x: 200, y: -122, all: '860K', own: '' },
  { x: -200, y: -122, all: '21M', own: '5M' },
  { x: -256, y: 40, all: '1.4M', own: '' },
];

/** Which of five elements the toad belongs to: a tap on one lays the chosen stake. */
export default prefab(Shown, ({ Button, Frame, Light, Node, Picture, Rays, TapArea, Text, TimeLeft, Use, Window }) => (
  <Window theme="treasure" title="game_871" onHelp="tapped">
    <TimeLeft shape="minutes" width={130} x={-302} y={235} />
    <Button text="game_484" look="blue" small width={130} height={46} x={302} y={235} click="tapped" />
    <Rays width={420} color={0xffe07a} y={0} />
    <Light width={340} height={340} color={0xffc85a} />
    {elements.map(({ x, y, all, own }, i) => (
      <TapArea x={x} y={y} width={236} height={128} click="tapped">
        <Frame look={own ? 'own' : 'card'} width={236} height={132} />
        <Picture src={`res/img/bets/element_${i + 1}`} scale={0.74} x={-66} y={18} />
        <Text
          text={`CfgConfig1008${String(2 * i + 1).padStart(2, '0')}` as TextName}
          size={25}
          outline={dark}
          width={116}
          height={34}
          x={48}
          y={36}
        />
        <Text
          text={`CfgConfig1008${String(2 * i + 2).padStart(2, '0')}` as TextName}
          size={22}
          color={0xffe9a8}
          outline={dark}
          width={116}
          height={30}
          x={48}
          y={6}
        />
        <Use prefab={laid(all, own)} y={-40} />
      </TapArea>
    ))}
    <Node y={-10} parts={[breathes(0.03, 2.4)]}>
      <Picture src="Game/fishuv/fishgroup4/colourtoad_0" scale={0.64} />
    </Node>
    <Use prefab={stakes(100901)} y={-243} />
  </Window>
));

/**
 * The TimeLeft tag sets only shape and place, so the clock is started here, on the built tree.
 */
export const sample = (root: Node) => startClocks(root, 24);
