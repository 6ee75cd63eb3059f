/*
 * Starts crash reports first, then registers the app's root component.
 */
import { registerRootComponent } from 'expo';

import { crashReports } from '@/platform/crashReports';

import { App } from './App';

crashReports.start();
registerRootComponent(App);
