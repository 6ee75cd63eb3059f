import type { ReactNode } from 'react';

export interface RefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The name of the button that stands in for the pull in the browser. */
  label: string;
  color?: string;
  /** How far down it appears, under a header that lies over the list. */
  offset?: number;
  /** Given by the scroll view, which puts itself inside. */
  children?: ReactNode;
}
