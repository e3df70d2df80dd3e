import { prefab } from '#prefab/kit/index';
import { dark } from '#prefab/kit/letters';
import { DoorPage } from '#views/activities/doors/DoorPage';

/** The gift shop and its keeper. */
export default prefab(
  DoorPage,
  ({ Button, Glint, Node, Page, Picture, Prize, Speech, Spine, Text }) => (
    <Page theme="festival">
      <Prize width={714} height={516} color={0xc83a8a} rays={0xffd0f0}>
        <Spine src="res/ani/heroes/dragongirl" play="idle" scale={0.94} x={-216} y={-220} />
        <Speech text="gifts_words" size={26} width={400} height={120} x={128} y={150} />
        {[1, 2, 3].map((i) => (
          <Node x={i * 128 - 128} y={-12}>
            <Picture src={`res/img/prizes/chest_${i + 1}_open`} scale={0.8} />
          </Node>
        ))}
        <Text text="gifts_note" size={24} lineHeight={28} outline={dark} width={400} height={60} wrap x={128} y={-98} />
        <Button text="立即获得" width={300} height={78} size={32} x={128} y={-184} click="onGo" />
        <Glint x={30} y={40} />
        <Glint x={270} y={20} after={1.5} />
      </Prize>
    </Page>
  ),
  { to: 'gifts' },
);
