export { Action, type Easing } from './Action';
export { blink, fadeIn, fadeOut, fadeTo, hide, rotateBy, rotateTo, scaleBy, scaleTo, show, tintTo } from './changes';
export * from './easings';
export { call, delay, parallel, removeSelf, repeat, repeatForever, reverse, sequence, speed } from './flow';
export { bezierBy, bezierTo, jumpBy, jumpTo, moveBy, moveTo } from './moves';
export { shake } from './shake';
