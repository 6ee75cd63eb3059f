export interface StatusBarProps {
  /** The colour of the clock and the icons. Of several mounted bars the last one counts. */
  content: 'light' | 'dark';
  hidden?: boolean;
}
