/*
 * Shows three artifacts on a ring inside a window. The arrows call onTurn with '-1' or '1', and a
 * tap on an artifact passes its kind, from '1' to '3', as a string.
 */
import { ArtifactData } from '#data/ArtifactData';
import { prefab } from '#prefab/kit/index';
import { dark, soft } from '#prefab/kit/letters';
import { ArtifactRing } from '#views/artifacts/ArtifactRing';
import { Win1Artifact } from '#views/artifacts/Win1Artifact';
import { artifact } from '../Prefabs/artifact';

/**
 * Used for the ring's shape and for its offset, which must agree.
 */
const width = 840;

/**
 * The inner node starts at half the width to the left, x -420, so places counted from 0 to 840 lie
 * evenly around the middle. A height of 0 keeps the ring flat.
 */
const ring = prefab(
  ArtifactRing,
  ({ Node, Use, TapArea }) => (
    <Node width={880} height={460}>
      <Node x={-width / 2} y={-98}>
        {[1, 2, 3].map((kind) => (
          <Node bindNodes="places">
            <Use prefab={artifact(kind)} bindAll="views" />
            <TapArea width={330} height={420} y={90} click={['onItemClicked', `${kind}`]} />
          </Node>
        ))}
      </Node>
    </Node>
  ),
  { shape: { width, height: 0, scales: [0.8, 1] } },
);

/** Three artifacts on a ring, which players turn by swiping. */
export default prefab(Win1Artifact, ({ Window, Prize, Use, Text, Arrow, Glint }) => (
  <Window theme="treasure" title="title_artifacts" help="artifacts_help" width={980}>
    <Prize width={900} height={476} y={14} color={0x16a08c} rays={0xffe89a} />
    <Use bind="ring" prefab={ring} y={14} />
    <Glint x={-170} y={80} />
    <Glint x={176} y={20} after={1.4} />
    <Arrow x={-424} y={20} click={['onTurn', '-1']} />
    <Arrow right x={424} y={20} click={['onTurn', '1']} />
    <Text text="game_1631" size={24} color={soft} outline={dark} width={860} height={32} y={-256} />
  </Window>
));

/**
 * Gives the three artifacts different levels, with 0 among them.
 */
export const sample = () => ArtifactData.setLevels([5, 3, 0]);
