/*
 * Sets light status bar content while its screen is in front, and otherwise renders nothing.
 */
import { useIsInFront } from '@/components';
import { StatusBar } from '@/platform/statusBar';

export const LightStatusBar = () => (useIsInFront() ? <StatusBar content="light" /> : null);
