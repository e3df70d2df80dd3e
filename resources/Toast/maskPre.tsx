import { prefab } from '#prefab/kit/index';

/** Lies behind a window and keeps touches from the scene. */
export default prefab(null, ({ Shade }) => <Shade />);
