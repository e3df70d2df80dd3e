/*
 * Builds the frost scene as one object with a drawing for each layer, from the water at the back
 * to the flakes. Within a layer the parts are joined with plus, and later parts are painted over
 * earlier ones, so the order of the terms is the order of depth. The sides mirror each other: x
 * offsets go up from 0 on the left and down from 0 on the right, where nook also gets -1.
 */
import { down, place, shape } from '#art/draw';
import { blurred, cloudy, rippled, rough, worn } from '#art/sea/brush';
import { ceiling, crag, hills, tones } from '#art/sea/ground';
import { druse } from '#art/sea/jewels';
import { clear, foot, hazy, left, right, type Sea, side, soft } from '#art/sea/layers';
import { beams, corners, nook, shine } from '#art/sea/light';
import { flake, veil } from '#art/sea/moods';

const water = '#3f8cd0';
/**
 * Has to stay a six-digit hex colour, because the water layer appends two digits of opacity. With
 * '70' it becomes #e8f8ff70, about 44 percent, and with '00' it fades out completely.
 */
const frost = '#e8f8ff';
const far = tones('#c8ecff', '#6cb4ea', 0.55, '#2a68b8');
const middle = tones('#b8e4ff', water, 0.34, '#14448c');
const near = tones('#8ad4ff', '#1c4c94', 0.14, '#123c84');
const snow = tones('#d8f0ff', '#2c62a8', 0.3, '#12387c');
/**
 * Goes into hills twice, once for the filled snow and once for the ripples, so both follow the
 * same outline. The crystals of the middle layer come before it and are covered where they
 * overlap.
 */
const ground = [224, 240, 280, 306, 300, 290, 284, 250, 222];

/** Frost over any sea, while a boss is there. */
export default {
  water: soft(
    veil('#a8e0ffe8', '#5aa8e4dc 30%', '#2c6cb8dc 62%', '#123c80f0') +
      shine(0, -foot, 700, frost, 0.36) +
      cloudy(7, shape(`M${-side} ${-foot}H${side}V200H${-side}Z`, down(`${frost}70`, `${frost}00`)), '.004 .01'),
  ),
  far: hazy(
    blurred(3, worn(9, 14, hills([-80, 70, 170, 226, 240, 226, 180, 50, -60], down('#90ccf4', '#4c92d4 60%', '#3f84c8')))) +
      blurred(
        2,
        place(-480, 310, crag(3, 260, 330, far)) +
          place(-330, 320, crag(5, 180, 170, far)) +
          place(420, 320, crag(6, 220, 220, far)) +
          place(580, 310, crag(8, 260, 370, far)),
      ),
  ),
  middle: clear(
    rough(5, 3, ceiling(7, 130, down(middle.dark, middle.light)), 0.8) +
      place(-600, 290, druse(4, 230, 5, middle)) +
      place(600, 290, druse(6, 250, 5, middle)) +
      rough(2, 6, hills(ground, down('#ffffff', '#c0e4fc 45%', '#3c74b8')), 0.9) +
      rippled(6, hills(ground, '#ffffffa0')) +
      corners('#0c2c68'),
  ),
  left: left(
    place(0, -120, druse(4, 330, 7, near)) +
      place(130, -50, druse(7, 160, 7, near)) +
      rough(4, 9, place(0, 30, crag(3, 250, 170, snow)) + place(170, 40, crag(6, 230, 100, snow)), 1.2) +
      nook('#08225c'),
  ),
  right: right(
    place(0, -120, druse(6, 350, 7, near)) +
      place(-130, -50, druse(3, 170, 7, near)) +
      rough(6, 9, place(0, 30, crag(5, 250, 170, snow)) + place(-170, 40, crag(8, 230, 100, snow)), 1.2) +
      nook('#08225c', -1),
  ),
  rays: soft(beams(43, 9, '#d8f4ff', 0, 0.26)),
  speck: flake(frost),
} satisfies Sea;
