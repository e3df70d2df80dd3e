import { prefab } from '#prefab/kit/index';
import { SeasonHead } from '#views/activities/season/SeasonHead';

/** The head of the season's pages, 714×128. */
export default prefab(SeasonHead, ({ Node, Picture, Faces, Text, Light, Glint }) => (
  <Node width={714} height={128}>
    <Picture bind="scenery" src="res/img/activity/3034/1" />
    <Faces
      bind="title"
      shown="1"
      y={12}
      ways={{
        1: <Picture localized="activity/3034/1" />,
        2: <Picture localized="activity/3034/2" />,
        4: <Picture localized="activity/3034/4" />,
      }}
    />
    <Text bind="timeLabel" string="" size={22} outline={0x5a1a90} width={400} height={28} y={-44} />
    <Light width={190} height={170} color={0xffe0a0} x={-278} />
    <Node bindNode="cannon" scale={0.6} x={-278} y={2} />
    <Light width={190} height={170} color={0xffe0a0} x={278} />
    <Node bindNode="wing" scale={0.66} x={278} y={2} />
    <Glint x={-238} y={34} />
    <Glint x={314} y={30} after={1.7} />
  </Node>
));
