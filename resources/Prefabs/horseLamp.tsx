/*
 * Makes news strips of different widths from one layout. The prefab holds two separate displays, a
 * scrolling line and a larger lamp below it. Both start inactive, so nothing is visible until
 * ModuleHorseLamp has received a message.
 */
import type { Node as EngineNode } from '#engine/Node';
import { FitScreen } from '#prefab/kit/FitScreen';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { ModuleHorseLamp } from '#views/news/ModuleHorseLamp';

/**
 * A strip with news for all players. `left` is the distance of its left end from the middle of the screen. On screens that are narrower
 * than `whole`, the strip is smaller.
 */
export const newsStrip = (width: number, left = -width / 2, whole = 0) =>
  prefab(ModuleHorseLamp, ({ Marquee, Node, Picture, Rich }) => (
    <Node name="horseLamp">
      <Node x={left} width={whole} parts={[part(FitScreen, { margin: 0 })]}>
        <Node bindNode="noticeNode" x={width / 2} width={width} height={42} active={false}>
          <Picture src="res/ui/room/marquee" sliced={[20, 20, 20, 20]} width={width} height={42} />
          <Marquee bind="noticeTxt" width={width - 86} height={38} size={23} x={20} />
          <Picture src="res/ui/room/marquee_horn" scale={0.8} x={28 - width / 2} />
        </Node>
      </Node>
      <Node bindNode="vipLampNode" y={-86} width={640} height={130} active={false}>
        <Picture src="res/ui/room/vip_lamp" sliced={[130, 20, 130, 20]} width={640} height={118} y={-12} />
        <Picture src="res/ui/room/vip_lamp_crown" y={48} />
        <Rich bind="vipLabel" string="" size={21} align="center" maxWidth={480} y={-15} anchor={0.5} />
      </Node>
    </Node>
  ));
/**
 * With 512, the left end defaults to -256 and the strip's centre lies 256 to the right of it, so
 * the strip is centred on 0. The text gets 512 - 86 = 426, which leaves room for the horn at -228.
 */
export default newsStrip(512);

export const sample = (root: EngineNode) => {
  // Fields that both messages share. The empty MessageID is replaced below, because the spread
  // comes first.
  const news = { MessageID: [], SpreaderID: [-1] };
  // The name contains a piece of markup, so the sample shows how such a name appears.
  const kill = { Param: ['Neptune <b>', 'CfgFish1012', '480,000'] };
  root.getComponent(ModuleHorseLamp)?.onReceiveData({ ...news, SubType: 2, MessageID: [310], Params: [kill] });
  // The order differs from the one above: here the player's name is second and the fish third.
  const line = { Param: ['8', 'Captain Coral', 'CfgFish1012', '5,000,000'] };
  root.getComponent(ModuleHorseLamp)?.onReceiveData({ ...news, SubType: 1, MessageID: [311], Params: [line] });
};
