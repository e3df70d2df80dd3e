import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';

/** A wheel over the seat of another player who is turning one. */
export default prefab(null, ({ Node, Text, Wheel }) => (
  <Node>
    <Node
      parts={[
        moves({
          angle: [
            [0, 0],
            [1, -720],
            [1.3, -720],
          ],
        }),
      ]}
    >
      <Wheel scale={0.3} prizes={Array.from({ length: 8 }, () => <Node />)} colors={[0xff7ab0, 0xfff0c8]} />
    </Node>
    <Node name="words" y={-77}>
      <Text text="game_1177" size={24} outline={0x8c2400} color={0xffee7b} y={15} width={260} height={34} />
      <Text text="art_101" size={22} outline={0x623a00} color={0xffee7b} y={-15} width={220} height={32} />
    </Node>
  </Node>
));
