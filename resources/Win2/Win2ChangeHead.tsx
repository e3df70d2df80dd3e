/*
 * Shows portraits in a grid of six columns, and a button that confirms the choice through onSure.
 * A tap on a cell sends the action "tap", which the list ties to onChoose, so choosing and
 * confirming are separate steps.
 */
import { PlayerRecord } from '#data/PlayerRecord';
import { prefab } from '#prefab/kit/index';
import { HeadItem } from '#views/profile/HeadItem';
import { Win2ChangeHead } from '#views/profile/Win2ChangeHead';

/**
 * The two nodes bound as marks, the highlight and the tick, start inactive and can be switched
 * together. The order of the children matters: the highlight comes before the portrait, and the
 * border and the tick come after it.
 */
const cell = prefab(HeadItem, ({ TapArea, Picture, Claimable }) => (
  <TapArea width={112} height={112} click={['act', 'tap']}>
    <Claimable bindNodes="marks" width={92} height={92} active={false} />
    <Picture bind="headSprite" scale={1.15} />
    <Picture src="res/img/lobby/headiconbg" x={-2} y={-2} scale={1.15} />
    <Picture bindNodes="marks" src="res/ui/kit/check_on" x={36} y={-36} active={false} />
  </TapArea>
));

/** Lets players choose their portrait. */
export default prefab(Win2ChangeHead, ({ Window, Frame, Rows, Button }) => (
  <Window theme="everyday" title="更换头像" width={800} height={600}>
    <Frame look="panel" width={736} height={380} y={20} />
    <Rows bind="heads" row={cell} tap="onChoose" columns={6} gap={4} padding={16} width={722} height={366} y={20} />
    <Button text="game_1357" width={280} height={74} y={-222} click="onSure" />
  </Window>
));

/**
 * Changes the shared player record, so it has to run before the window reads the current portrait.
 */
export const sample = () => PlayerRecord.setFaceId(3);
