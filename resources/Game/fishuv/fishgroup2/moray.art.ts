/*
 * Redraws a long, winding body for each moment from outlines that are stored straight. `swim` gets
 * one bending function, `wave`, and passes body, mouth, marks and eye through it, so they stay in
 * place on the skin. Parts of the lower jaw are opened around the hinge first and bent afterwards.
 * Outline, throat and teeth are painted before the body fill, which leaves them visible where the
 * mouth gapes.
 */
import {
  bentDrawing,
  clipped,
  dots,
  down,
  edge,
  eye,
  fitted,
  line,
  lines,
  outlined,
  type Points,
  pair,
  palette,
  pointsOf,
  polygon,
  shade,
  shape,
  slant,
  smooth,
  strip,
} from '#art/draw';
import { drawHem } from '#art/fish/hem';
import { turn } from '#art/fish/turn';
import { winding } from '#art/fish/winding';

const ink = '#12331f';
const back = '140,-10 131,-22 114,-32 92,-35 67,-32 42,-27 17,-24 -7,-22 -32,-20 -57,-17 -82,-14 -107,-9 -134,-2';
const belly = '-134,3 -107,9 -82,13 -57,16 -32,18 -7,20 17,22 42,25 67,29 92,30';
const jaw = '110,28 126,24 137,15 126,12 108,8';
const hem = '78,-30 42,-24 17,-21 -7,-19 -32,-17 -57,-14 -82,-11 -107,-7 -136,0';
const gloss = '126,-20 112,-27 92,-30 67,-27 42,-22 17,-19 -7,-17 -57,-12 -107,-5 -57,-9 -7,-11 42,-14 92,-21 112,-21';
const spots = '76,-18 58,2 40,-13 24,6 8,-12 -7,4 -23,-11 -37,4 -53,-8 -66,4 -82,-6 -96,3 -111,-2 85,14';
const freckles = '63,-21 51,16 24,-16 8,13 -7,-16 -21,12 -39,-14 -53,10 -68,-11 -82,8 67,16';

function swim(time: number) {
  const wave = winding({ nose: 112, tail: -136, swing: 0.12, head: 0.2, waves: 1.15, late: 1 }, time);
  const bend = (points: Points) => pointsOf(points).map(wave);
  // The moray opens and closes its mouth to breathe.
  const open = turn([96, 5], 12 + 6 * Math.sin(2 * Math.PI * time));
  // Opening must come before bending, because the hinge at 96,5 is given in the straight pose. The
  // angle stays between 6 and 18, so the mouth narrows but does not shut.
  const chin = pointsOf(jaw).map(open).map(wave);
  const corner = wave([96, 5]);
  // The order makes one closed loop: along the back to the tail, along the belly to the head,
  // around the jaw, into the corner of the mouth and out to the nose.
  const body = smooth([...bend(back), ...bend(belly), ...chin, corner, corner, ...bend('118,1')]);
  const lip = pair(wave([136, -5]));
  const throat = `M${lip}L${pair(corner)}L${pair(wave(open([132, 14])))}Q${pair(wave([116, 8]))} ${lip}Z`;
  // The upper teeth just bend with the head. The lower ones also take the `open` turn, or they
  // would come loose from the jaw.
  const teeth =
    polygon(bend('135,-6 132,5 127,-2 123,6 118,-1')) + polygon(pointsOf('132,16 127,6 122,13 117,6 113,12').map(open).map(wave));
  const nostril = smooth(bend('131,-18 138,-25'), false);
  // Drawn along the straight root and bent as a whole when joined, so `hem` itself must not be
  // bent first.
  const fin = drawHem({ root: hem, depth: 14, waves: 4, ripple: 0.2 }, { paint: slant('#fff6a0', '#ffc93e', '#ff8f2e'), ink }, time);
  // The pale belly shape is larger than the body and depends on the clip. The same spots are drawn
  // at 13 and again at 7, which leaves a dark rim around the light middle.
  return (
    bentDrawing(fin, wave) +
    line(body, ink, 5.6) +
    outlined(throat, '#a3274f', ink, 3) +
    outlined(teeth, '#fff', ink, 1.6) +
    shape(body, down('#b4f264', '#4fc64a 50%', '#1f9258')) +
    clipped(
      body,
      shape(
        smooth(bend('134,18 100,14 70,18 46,15 20,13 -6,12 -32,10 -58,8 -100,5 -136,0 -136,20 -84,30 -32,34 20,38 70,46 140,46')),
        '#f8f9a8c8',
      ) +
        dots(bend(freckles), '#1b6b3f', 5) +
        dots(bend(spots), '#1b6b3f', 13) +
        dots(bend(spots), '#e2fa7c', 7),
    ) +
    shape(body, shade('#1c7a45')) +
    edge(body, 'below', 3, `${palette.rim}c0`) +
    shape(smooth(bend(gloss)), '#ffffff88') +
    lines(nostril, [ink, 6.4], ['#ffb52e', 2.8]) +
    eye(...wave([106, -15]), 12, { iris: '#ffc93e', ink })
  );
}

export default strip('moray', 12, fitted(swim, 6));
