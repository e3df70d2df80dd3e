// Worker threads need their own loader for TypeScript.
import { register } from 'tsx/esm/api';

register();
await import('./worker.ts');
