import type { ConcreteComponent } from '#engine/Component';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import type { TextName } from '#prefab/tag';
import { ItemId } from '#rules/ItemId';
import type { FestivalPacks } from '#views/festivals/FestivalPacks';
import { Win2YSLB } from '#views/spring/Win2YSLB';

/** The rooms in which the festival's item falls, with their names at the lobby's gates and how often it falls there. */
const rooms = [
  ['game_87', '4', 'falls_often'],
  ['game_86', '3', 'falls_at_times'],
  ['game_85', '2', 'falls_seldom'],
] as const;

/** Two packs with a festival's item, and the rooms in which it falls. If `likely` is true, the window also says how often. */
export const festivalPacks = (
  script: ConcreteComponent<FestivalPacks>,
  title: TextName,
  item: number,
  theme: 'festival' | 'treasure',
  likely = false,
) =>
  prefab(script, ({ Window, Frame, Light, Picture, Text, Button, Node, Packs }) => (
    <Window theme={theme} title={title}>
      <Frame look="panel" width={244} height={500} x={-254} y={-26} />
      <Light width={230} height={190} x={-254} y={160} color={0xffc85a} />
      <Picture src={`res/img/item/item_${item}`} x={-254} y={160} />
      {rooms.map(([text, level, chance], i) => (
        <Node x={-254} y={42 - i * 120}>
          <Text text={text} size={24} outline={dark} width={224} height={30} y={likely ? 42 : 32} />
          {likely && <Text text={chance} size={20} color={soft} outline={dark} width={224} height={24} y={16} />}
          <Button text="game_1347" look="blue" small width={190} height={52} size={24} y={-22} click={['onGoBtnClicked', level]} />
        </Node>
      ))}
      <Packs bind="packs" columns={2} width={500} height={likely ? 434 : 490} x={126} y={likely ? -8 : -36} />
      {likely && <Text text="falls_more" size={22} lineHeight={25} outline={dark} width={490} height={54} wrap x={126} y={-254} />}
    </Window>
  ));

/** Packs with warrior tokens for the wheel of the spring festival. */
export default festivalPacks(Win2YSLB, 'fund_warrior', ItemId.WarriorToken, 'festival', true);
