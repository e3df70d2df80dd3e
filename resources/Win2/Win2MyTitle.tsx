/*
 * Shows the player's own title on a banner and a scrolling list of titles in two columns below it.
 * The list builds its entries from `cell`, whose Faces switches between a stamp for an earned
 * title and a lock for one still ahead. The sample only changes PlayerRecord and passes nothing to
 * the window itself.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { TitleCell } from '#views/profile/TitleCell';
import { Win2MyTitle } from '#views/profile/Win2MyTitle';

/**
 * Two columns need 2 * 356 + 8 + 2 * 6 = 732, which just fits the list's width of 742. A wider
 * cell must come with a wider list.
 */
const [width, height] = [356, 74];

/**
 * Positions count from the cell's centre, so 38 - 356 / 2 = -140 puts the icon 38 from the left
 * edge. Both texts are anchored at their left end, x = -106, so they line up whatever their
 * length, and end 14 before the right edge.
 */
const cell = prefab(TitleCell, ({ Node, Frame, Faces, Picture, Text }) => (
  <Node width={width} height={height}>
    <Frame look="row" width={width} height={height} />
    <Faces
      bind="state"
      x={38 - width / 2}
      ways={{ earned: <Picture src="res/ui/kit/stamp" scale={0.72} />, ahead: <Picture src="res/ui/page/lock" scale={0.8} /> }}
    />
    <Text
      bind="title"
      text=""
      size={26}
      outline={dark}
      fade={0xffe27a}
      align="left"
      anchor={[0, 0.5]}
      width={270}
      height={34}
      x={-106}
      y={15}
    />
    <Text
      bind="asks"
      string=""
      size={22}
      color={soft}
      outline={dark}
      align="left"
      anchor={[0, 0.5]}
      width={270}
      height={28}
      x={-106}
      y={-17}
    />
  </Node>
));

/** All titles that players can get, with the player's own above them. */
export default prefab(Win2MyTitle, ({ Window, Prize, Picture, Rows, Text }) => (
  <Window theme="everyday" title="我的称号" width={820} height={590}>
    <Prize width={742} height={126} y={156} color={0x2f7fd8} rays={0xbfe6ff}>
      <Picture src="res/ui/page/medal_1" scale={1.5} x={-290} />
      <Text bind="mine" text="" size={40} outline={dark} fade={0xffd23e} width={460} height={54} y={18} />
      <Text text="title_hint" size={22} outline={dark} width={500} height={30} y={-30} />
      <Picture src="res/ui/page/medal_1" scale={1.5} x={290} />
    </Prize>
    <Rows bind="list" row={cell} columns={2} gap={8} padding={6} width={742} height={340} y={-88} />
  </Window>
));

/**
 * Takes no root, unlike samples that call the component.
 */
export const sample = () => PlayerRecord.setCannon(1000);
