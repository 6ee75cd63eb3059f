import type { PropsWithChildren, ReactElement } from 'react';

export interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The name of the button that stands in for the pull in the browser. */
  label: string;
  color?: string;
  /** Given by the scroll view, which puts itself inside. */
  children?: ReactElement<PropsWithChildren>;
}
