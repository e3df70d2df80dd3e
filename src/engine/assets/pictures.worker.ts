/*
 * Runs `readPicture` in a worker, and lists each finished picture.
 */
import { help } from '../host/Helper';
import { readPicture } from './readPicture';

help(readPicture, (picture) => [picture]);
