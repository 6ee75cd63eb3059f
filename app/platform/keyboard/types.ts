import type { Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';

export type KeyboardAwareScrollViewProps = ScrollViewProps & {
  ref?: Ref<ScrollViewInstance>;
  /** More room between the focused field and the keyboard. */
  extraScrollHeight?: number;
};
