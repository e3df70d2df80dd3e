/*
 * Lets the player set an amount with a slider and confirm it with a button. Moving the slider
 * calls onSliderCall, and the button calls onBtnAdd. The chosen amount and the text beside it sit
 * in a row that fits its content, so they stay side by side when the number gets longer. The crest
 * has a picture from the start, but it is bound, so the view can exchange it.
 */
import type { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { Win2DEBet } from '#views/camps/Win2DEBet';

/** Lets players choose how many points they give to their camp. */
export default prefab(Win2DEBet, ({ Window, Frame, Text, Slide, Button, Row, Light, Picture }) => (
  <Window theme="treasure" title="game_1336" width={660} height={500}>
    <Frame look="panel" width={590} height={300} y={30} />
    <Light width={200} height={160} x={-200} y={96} color={0xffc85a} />
    <Picture bind="crest" src="res/img/xxdzz/crest_red" scale={0.8} x={-200} y={100} />
    <Text bind="titleLb" string="" size={27} outline={dark} fade={0xffd23e} width={340} height={38} x={60} y={140} />
    <Row fit gap={6} height={60} x={60} y={84}>
      <Text bind="choseLb" string="" size={48} outline={dark} fade={0xffe27a} />
      <Text bind="ownLb" string="" size={30} color={soft} outline={dark} />
    </Row>
    <Text text="game_1337" size={23} color={soft} outline={dark} width={540} height={32} y={20} />
    <Slide bind="slid" width={470} y={-28} change="onSliderCall" />
    <Text bind="tips" text="" size={23} color={0xffe9a8} outline={dark} width={560} height={32} y={-88} />
    <Button text="game_1338" look="green" width={250} height={76} y={-174} click="onBtnAdd" />
  </Window>
));

/**
 * The third argument is a string, unlike the numbers around it. The last one is an empty callback,
 * so nothing outside the window reacts to the choice.
 */
export const sample = (root: Node) => root.getComponent(Win2DEBet)?.setActiveInfo(2, 260, '1.2', 50, () => {});
