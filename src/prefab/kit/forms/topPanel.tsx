import { type PanelLook, panelLooks, panelSize, panelWaits, TopPanel as TopPanelScript } from '#common/forms/TopPanel';
import { Widget } from '#engine/controls/Widget';
import { Sprite } from '#engine/draw/Sprite';
import { Label } from '#engine/text/Label';
import { type NodeSpec, PartRef, part } from '../../Spec';
import { type Base, node, type TextName, tag } from '../../tag';
import { Node, Picture, Text } from '../basics';
import { type Taps, tappable } from '../taps';

/** The colour of the letters' outline over the sea. */
const night = 0x04122b;

export interface TopPanelProps extends Base, Taps {
  /** The figure whose face looks out of the panel. Code can change it. */
  look: PanelLook;
  /** The key of the text in the panel's top line. News cover it while they are shown. */
  title?: TextName;
  string?: string;
  /** The content of a second plate below the first one, 410 wide. The script's `tail` can hide it. */
  tail?: NodeSpec;
  /** Shown below the face on narrow screens, where the rest of the panel is hidden. 130 wide. */
  small?: NodeSpec;
}

/**
 * A panel in the middle of the room's upper edge. It is out of sight before `come()` and after `leave()`. Its children are placed relative
 * to the middle of its lower line, which is 390 wide.
 */
export const TopPanel = tag(TopPanelScript, (props: TopPanelProps) => {
  const { look, title, string, tail, small, click, rest, silent, children, parts = [], ...base } = props;
  const { width, height } = panelSize.whole;
  const board = (width: number, low: number) => (
    <Picture
      src="res/ui/room/top/plate"
      sliced={[30, 46, 30, 36]}
      width={width}
      height={92}
      x={15}
      y={low - 46}
      color={panelLooks[look].color}
    />
  );
  const [plate, second] = [board(width - 30, 0), board(width - 74, -34)];
  const face = <Picture name="face" src={`res/ui/room/top/${look}`} scale={0.96} x={50 - width / 2} y={-47} />;
  const words = <Text text={title} string={string} size={23} outline={night} width={380} height={32} x={45} y={-20} />;
  const hanging = tail && (
    <Node name="tail" x={15}>
      {second}
      <Node x={20} y={-101}>
        {tail}
      </Node>
    </Node>
  );
  const whole = (
    <Node name="whole">
      {hanging}
      {plate}
      {words}
      <Node x={45} y={-61}>
        {[children].flat()}
      </Node>
    </Node>
  );
  const below = (
    <Node name="small" active={false}>
      {small && <Picture src="res/ui/room/seat_bet" sliced={[22, 19, 22, 19]} width={130} height={38} y={-104} />}
      {small && <Node y={-103}>{small}</Node>}
    </Node>
  );
  const body = node({ name: 'body', anchor: [0.5, 1], width, height, y: panelWaits }, click ? [tappable({ click, rest, silent })] : [], [
    whole,
    below,
    face,
  ]);
  const given = {
    look,
    body,
    whole,
    small: below,
    tail: hanging,
    face: new PartRef(face, Sprite),
    title: new PartRef(words, Label),
    plates: tail ? [plate, second] : [plate],
  };
  return node(base, [part(Widget, { top: 0, centerX: 0, toScene: true }), part(TopPanelScript, given), ...parts], [body]);
});
