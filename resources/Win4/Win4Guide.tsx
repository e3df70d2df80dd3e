/*
 * Lays out a shade, three spreading rings, an empty parent group, an inactive tap area and a
 * tapping hand. The rings run the same track with starts of 0.3, 0.45 and 0.6. Because wave is a
 * const declared below the prefab, the layout callback can only run once the module has loaded.
 */
import { resPaths } from '#common/res/resPaths';
import type { NodeTracks } from '#engine/animation/NodeMotion';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { ItemId } from '#rules/ItemId';
import { Win4Guide } from '#views/guide/Win4Guide';

/** A hand that taps on a copy of a button, over everything else. */
export default prefab(Win4Guide, ({ Node: Group, Shade, Picture, Spine, TapArea }) => (
  <Group>
    <Shade opacity={130} />
    <Group bindNode="circles">
      <Picture name="circle1" src="res/img/newhand/ring" parts={[moves(wave(0.3))]} />
      <Picture name="circle2" src="res/img/newhand/ring" parts={[moves(wave(0.45))]} />
      <Picture name="circle3" src="res/img/newhand/ring" parts={[moves(wave(0.6))]} />
    </Group>
    <Group bindNode="parent" />
    <TapArea bindNode="btn" click="onBtnClicked" active={false} />
    <Group bindNode="hand">
      <Spine name="hand_img" src="res/ani/hand/tap" play="tap" />
    </Group>
  </Group>
));

/** A ring that spreads from the fingertip, so many seconds after each tap has begun. */
const wave = (start: number): NodeTracks => {
  const scale: [number, number][] = [
    [start, 0.3],
    [start + 0.6, 1.15],
  ];
  // A ring is invisible until its start, flashes up within 0.08 and has faded when it is largest.
  // The last key gives all rings a track of 1.2, so start may be at most 0.6, or the keys would be
  // out of order.
  return {
    scaleX: scale,
    scaleY: scale,
    opacity: [
      [0, 0],
      [start, 0],
      [start + 0.08, 255],
      [start + 0.6, 0],
      [1.2, 0],
    ],
  };
};

export const sample = (root: Node) => {
  const copy = new Node();
  const sprite = copy.addComponent(Sprite);
  // The picture may arrive after setWinInfo has been called; the sprite of the copy then gets it
  // late.
  assets.load('frame', resPaths.imgItemPath(ItemId.Lock), (_, frame) => {
    sprite.frame = frame;
  });
  root.getComponent(Win4Guide)?.setWinInfo({ x: 640, y: 400 }, copy);
};
