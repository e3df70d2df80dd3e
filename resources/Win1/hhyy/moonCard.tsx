import type { Base } from '#prefab/tag';
import { Prize } from '../../../src/prefab/kit/pages';

/** The night in a golden frame, at the left of the full moon's pages: what the eye meets first stands in it. */
export const MoonCard = (props: Base) => <Prize width={196} height={516} x={-258} {...props} color={0x5a54d8} rays={0xfff0c0} />;
