import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2QixiYulan } from '#views/love/Win2QixiYulan';
import { Worn } from './Win2holyMonsterCharge';

/** Two lots of prizes: those of the lovers' pack, and those of their trial. */
export default prefab(Win2QixiYulan, ({ Window, Prize, Ribbon, Items, Text, Glint }) => (
  <Window theme="festival" title="game_984" width={860} height={580}>
    {(
      [
        { x: -204, text: 'love_pack_3', words: 'game_989', cannon: 10248, wing: 10335, bind: 'pack', color: 0x9a40c0, rays: 0xd070b8 },
        { x: 204, text: 'game_983', words: 'game_990', cannon: 10248, wing: 10334, bind: 'trial', color: 0xe0446a, rays: 0xffc0d0 },
      ] as const
    ).map(({ x, text, words, cannon, wing, bind, color, rays }) => (
      <Prize width={396} height={470} x={x} y={-16} color={color} rays={rays}>
        <Ribbon text={text} width={370} height={58} size={25} y={196} />
        <Worn cannon={cannon} wing={wing} scale={0.7} y={68} />
        <Items bind={bind} size={78} gap={8} y={-64} />
        <Text text={words} size={22} lineHeight={26} outline={dark} width={350} height={84} wrap y={-166} />
        <Glint x={-130} y={120} />
      </Prize>
    ))}
  </Window>
));
