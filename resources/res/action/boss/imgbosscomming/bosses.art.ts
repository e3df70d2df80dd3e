import { bossFace } from '#art/fishIcon';
import { fishLook } from '#art/fishLooks';
import bosses from '../../../../config/CfgBossComing.json';

/** The faces of the bosses that a banner announces. */
export default Object.fromEntries(
  bosses.filter(({ icon }) => icon !== '').map(({ kindId, icon }) => [icon, bossFace(...fishLook(kindId))]),
);
