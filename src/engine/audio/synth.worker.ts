/*
 * Offers `renderFor` through `help`, with the channels' buffers listed, none for tapes.
 */
import '../host/olderBrowsers';
import { help } from '../host/Helper';
import { renderFor } from './renderFor';

help(renderFor, (sound) => (Array.isArray(sound) ? sound.map((samples) => samples.buffer as ArrayBuffer) : []));
