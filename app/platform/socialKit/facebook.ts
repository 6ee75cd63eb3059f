/*
 * Loads the Facebook kit on first call, or answers null when the build has no settings for it.
 */
import { vendorKit } from '../vendors';

export const facebook = vendorKit('facebook', () => import('react-native-fbsdk-next'));
