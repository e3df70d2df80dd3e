import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { Win2QixiYulan } from '#views/love/Win2QixiYulan';

/** The names of the lovers' cannon and wings. Players have them for some time from the pack, or for ever from the trial. */
const lent = [['CfgCannonAndWing1058'], ['CfgCannonAndWing1092']] as const;
const won = [
  ['love_for_good', 'CfgCannonAndWing1058'],
  ['love_for_good', 'CfgCannonAndWing1091'],
] as const;

/** The prizes of the lovers' pack, and those of their trial. */
export default prefab(Win2QixiYulan, ({ Outfit, Window, Prize, Ribbon, Items, Text, Glint }) => (
  <Window theme="festival" title="game_984" width={860} height={580}>
    {(
      [
        { x: -204, text: 'love_pack_3', words: 'game_989', wing: 10335, names: lent, bind: 'pack', color: 0x9a40c0, rays: 0xd070b8 },
        { x: 204, text: 'game_983', words: 'game_990', wing: 10334, names: won, bind: 'trial', color: 0xe0446a, rays: 0xffc0d0 },
      ] as const
    ).map(({ x, text, words, wing, names, bind, color, rays }) => (
      <Prize width={396} height={470} x={x} y={-16} color={color} rays={rays}>
        <Ribbon text={text} width={370} height={58} size={25} y={196} />
        <Outfit cannon={10248} wing={wing} scale={0.6} y={98} />
        {names.map(([name, ...params], i) => (
          <Text text={name} params={params} size={23} outline={dark} fade={0xffe27a} width={370} height={30} y={8 - i * 28} />
        ))}
        <Items bind={bind} size={78} gap={8} y={-84} />
        <Text text={words} size={22} lineHeight={26} outline={dark} width={350} height={84} wrap y={-174} />
        <Glint x={-130} y={120} />
      </Prize>
    ))}
  </Window>
));
