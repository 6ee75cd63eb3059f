import { StyleSheet } from 'react-native';

import { Colors, Constants, Fonts } from '@/components';

/** The look that the two forms share. */
export const card = StyleSheet.create({
  box: {
    alignSelf: 'center',
    flexShrink: 1,
    gap: 12,
    width: 0.9 * Constants.width,
    maxWidth: '100%',
    padding: 16,
    borderRadius: 20,
    backgroundColor: Colors.light,
  },
  message: { fontSize: Fonts.xs, color: Colors.assertive, textAlign: 'center' },
});
