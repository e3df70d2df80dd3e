/*
 * Wraps the exchange panel in a window of its own, bound under the same name, panel, as in the
 * temple window.
 */
import { BagData } from '#data/BagData';
import type { Answers } from '#network/testing/Answers';
import { prefab } from '#prefab/kit/index';
import { ItemId } from '#rules/ItemId';
import { Win1TimeChange } from '#views/temple/Win1TimeChange';
import exchange from '../Prefabs/temple/exchange';

/** Sells bullets for the time temple's cannons. */
export default prefab(Win1TimeChange, ({ Window, Use }) => (
  <Window theme="treasure" title="game_1598" help="temple_help" width={560} height={580}>
    <Use prefab={exchange} bind="panel" y={-22} />
  </Window>
));

export const sample = () => BagData.setItemCnt(ItemId.BronzeBullet, 12);

/**
 * Gives the number of exchanges left, which is the same 9 as in the temple's answers.
 */
export const answers: Answers = { TempleExchangeTimes: () => ({ LeftTimes: 9 }) };
