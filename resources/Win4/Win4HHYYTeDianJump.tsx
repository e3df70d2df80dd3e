/*
 * Builds one row for each entry of a table: the item's picture, a text, and a button that passes
 * the entry's page to onGo.
 */
import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { ItemId } from '#rules/ItemId';
import { Win4HHYYTeDianJump } from '#views/moon/Win4HHYYTeDianJump';

/**
 * Order is text, page, item. Rows are centred at 132, 32, -68 and -168; a fifth would be at -268,
 * past the lower edge of a window 520 high.
 */
const ways = [
  ['game_1284', '7', ItemId.MoonPoints],
  ['game_1285', '3', ItemId.TourTicket],
  ['game_1196', '4', ItemId.GoldenMooncake],
  ['tip_409', '8', ItemId.CeremonyExperience],
] as const;

/** Shows where players get experience for the special ceremony. */
export default prefab(Win4HHYYTeDianJump, ({ Window, Frame, Picture, Text, Button }) => (
  <Window theme="festival" title="game_1208" width={660} height={520}>
    {ways.map(([text, page, item], i) => (
      <Frame look="row" width={580} height={92} y={132 - i * 100}>
        <Picture src={`res/img/item/item_${item}`} scale={0.7} x={-232} />
        <Text text={text} size={26} align="left" outline={dark} width={290} height={40} x={-180} />
        <Button text="game_917" look="yellow" small width={140} height={60} x={204} click={['onGo', page]} />
      </Frame>
    ))}
  </Window>
));
