import { strip } from '#art/draw';
import { moment } from '#art/skeletons/moment';
import { pufferKing } from '#art/skeletons/palace/pufferKing';

const { run } = pufferKing.animations;
const beat = (run?.duration ?? 0) / 4;
// The frames show a single beat, which must end as it began. So the king doesn't raise his parasol here.
const { arm: _, weapon: __, chest: ___, ...bones } = run?.bones ?? {};
const king = { ...pufferKing, animations: { swim: { duration: beat, bones } } };

export default strip('pufferking', 8, (time) => moment(king, 'swim', time * beat, 0.64));
