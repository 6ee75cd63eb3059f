/*
 * Serves the app through Expo on localhost, at PORT or else 8080.
 */
import { expo } from './lib/bundle.mjs';
import { install, run } from './lib/steps.mjs';

install();
process.exit(run([expo, 'start', '--localhost', '--port', process.env.PORT ?? '8080'], { WITH_LOCAL_SERVER: '1' }));
