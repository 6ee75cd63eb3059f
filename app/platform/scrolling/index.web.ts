import type { ScrollViewProps } from 'react-native';

type Handler = ScrollViewProps['onScroll'];

/** The last event comes late, and a screen that was covered meanwhile would report that it isn't scrolled. */
export const whileShown = (onScroll: Handler): Handler =>
  onScroll &&
  ((event) => {
    if (event.nativeEvent.layoutMeasurement.height > 0) onScroll(event);
  });
