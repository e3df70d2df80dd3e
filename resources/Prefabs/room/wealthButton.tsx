/*
 * Draws the god's button with his level on a bead, and below it one of three faces: the experience
 * bar, or a button to level up or to advance. The root, the red dot and the preview start
 * inactive, so nothing is visible until the root is switched on.
 */
import { prefab } from '#prefab/kit/index';
import { breathes } from '#prefab/kit/moves';
import { ModuleCsBtn } from '#views/wealth/ModuleCsBtn';
import { digits, outline } from './rows';

/** The button of the god of wealth. His experience is below him, and the advantages of his next level are shown beside him for a moment. */
export default prefab(ModuleCsBtn, ({ Node, Bar, Button, Faces, Frame, Items, Picture, PictureButton, Text }) => {
  // Both step buttons share these settings and the same click method. The "as const" keeps the
  // click name a literal type instead of a plain string.
  const step = { small: true, width: 112, height: 44, size: 22, click: 'onUpGradeBtnClick', parts: [breathes()] } as const;
  // The preview is 176 wide around x = 146, so its left edge is at 58, just clear of a step
  // button, which reaches 56.
  return (
    <Node active={false}>
      <PictureButton name="god" src="res/ui/room/wealth" scale={0.92} y={10} click="onCaiShenBtnClicked" />
      <Picture src="res/ui/page/bead_on" scale={0.8} x={-32} y={32}>
        <Text bind="level" string="" size={25} outline={0x7a3605} width={44} height={34} y={2} />
      </Picture>
      <Faces
        bind="way"
        shown="grows"
        y={-40}
        ways={{
          grows: (
            <Node>
              <Bar bind="bar" look="gold" width={92} height={26}>
                <Text bind="percent" string="" font={digits} size={22} outline={outline} y={1} />
              </Bar>
            </Node>
          ),
          levelUp: <Button text="game_1593" look="green" {...step} />,
          advance: <Button text="game_1512" look="yellow" {...step} />,
        }}
      />
      <Picture bindNode="red" src="res/ui/kit/red" scale={0.84} x={36} y={38} active={false} />
      <Frame bindNode="preview" look="tip" width={176} height={88} x={146} y={6} active={false}>
        <Items bind="awards" size={66} gap={10} />
      </Frame>
    </Node>
  );
});

export { sample } from '../../Win1/godofwealth/godofwealthtype1';
