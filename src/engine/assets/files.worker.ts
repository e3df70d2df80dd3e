/*
 * Runs `readFile` in a worker, and lists pictures but not texts.
 */
import { help } from '../host/Helper';
import { readFile } from './readFile';

help(readFile, (file) => (typeof file === 'string' ? [] : [file]));
