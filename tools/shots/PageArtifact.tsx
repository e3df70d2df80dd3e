import { prefab } from '../../src/prefab/kit';
import { Artifact, dark } from './pages/artifact';
import { Shown } from './pages/Shown';

/** Three artifacts on a ring, which a swipe turns; the one in front is the largest. */
export default prefab(Shown, ({ Window, Prize, TapArea, Text, PictureButton, Glint }) => (
  <Window theme="treasure" title="title_artifacts" width={980}>
    <Prize width={900} height={476} y={14} color={0x16a08c} rays={0xffe89a} />
    <Artifact kind={3} level={0} scale={0.7} x={-300} y={-4} />
    <Artifact kind={2} level={3} ready scale={0.7} x={300} y={-4} />
    <Artifact kind={1} level={5} front ready y={-84} />
    <Glint x={-170} y={80} />
    <Glint x={176} y={20} after={1.4} />
    <TapArea width={900} height={476} y={14} click="tapped" />
    <PictureButton src="res/ui/kit/arrow" x={-424} y={20} click="tapped" />
    <PictureButton src="res/ui/kit/arrow" scale={[-1, 1]} x={424} y={20} click="tapped" />
    <Text text="game_1631" size={24} color={0xd6f5dc} outline={dark} width={860} height={32} y={-256} />
  </Window>
));
