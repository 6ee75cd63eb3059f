import { useFonts } from 'expo-font';
import { Platform } from 'react-native';

/**
 * Loads the fonts, and tells whether texts may be drawn. A browser draws a text again when its font arrives; a phone
 * leaves it in the system's font, so it waits where the first screen needs one. The files are part of the app.
 */
export function useFontFiles(files: Record<string, number>, neededAtOnce: boolean): boolean {
  const [loaded, error] = useFonts(files);
  return loaded || !!error || !neededAtOnce || Platform.OS === 'web';
}
