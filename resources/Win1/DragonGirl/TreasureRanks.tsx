import { ItemId } from '#rules/ItemId';
import { roomRanks } from '../Rank/RoomRanks';

/** Whose points are the best of the day, and whose of the week. Who is blessed meets more fish that bring some. */
export default roomRanks([ItemId.Blessing, ItemId.GreatBlessing]);

export { answers } from '../Rank/RankPage';
