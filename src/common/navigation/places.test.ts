import { expect, test, vi } from 'vitest';
import { assets, type Loaded } from '#engine/assets/Assets';
import type { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { useContent } from '../testing/content';
import { showLogin } from './places';

test('the login scene appears only once and only when its pictures have loaded, even if it is requested twice', async () => {
  const scene = { instantiate: vi.fn(() => new Node()) };
  useContent({ prefabs: { 'scene/ViewLogin': scene } });
  await assets.request('prefab', 'scene/ViewLogin');
  stage.show('ViewMain', new Node());
  const waiting: Loaded<Prefab>[] = [];
  vi.spyOn(assets, 'loadWhole').mockImplementation((_path, done) => waiting.push(done));

  showLogin();
  showLogin();
  expect(stage.scene?.name).toBe('ViewMain');
  for (const done of waiting) done(null, scene);
  expect([stage.scene?.name, scene.instantiate.mock.calls.length]).toEqual(['ViewLogin', 1]);
});
