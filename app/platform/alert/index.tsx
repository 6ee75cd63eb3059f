import { Alert as SystemAlert } from 'react-native';

import type { Alert } from './types';

export type { AlertButton, AlertOptions } from './types';

export const alert: Alert = (title, message, buttons, options) => SystemAlert.alert(title, message, buttons, options);

/** Mounted once at the root. Phones draw their alerts themselves. */
export const AlertHost = () => null;
