/*
 * Finds the project's folders from its own place, whatever the working directory.
 */
import { join } from 'node:path';

export const root = join(__dirname, '..', '..');
export const assets = join(root, 'app', 'assets');
