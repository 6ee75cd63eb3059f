/** Along one axis: how far it has been scrolled from its start, how much shows, and how much there is. */
export type Scrolled = { offset: number; visible: number; content: number };

const unseen = ({ offset, visible, content }: Scrolled) => content - visible - offset;

export const isCloseToBottom = (feed: Scrolled) => unseen(feed) <= 20;

export const isNearRowEnd = (row: Scrolled) => unseen(row) < row.visible / 2;

/** The offsets at which the reports count the vertical feed's list, and a row of the horizontal one, as scrolled. */
export const isListScrolled = (offset: number) => offset >= 300 && offset <= 320;
export const isRowScrolled = (offset: number) => offset >= 300;
