import { prefab } from '#prefab/kit/index';

/** Darkens the scene behind a window and blocks touches on it. */
export default prefab(null, ({ Shade }) => <Shade />);
