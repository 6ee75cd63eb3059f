/*
 * Holds the rules of a game in which a picture is matched with its number. `dealBoard` lays out
 * two columns that share at least one card, `verdictOf` judges the two choices, and `replacePair`
 * gives the moves that `reducer` applies to swap a matched pair while a pair stays on the board.
 */
import { shuffle } from '../shuffle';

const CARD_IDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;
export const CARDS_IN_COLUMN = 3;

export type CardId = (typeof CARD_IDS)[number];

/** "Din" is the column of pictures, "num" that of numbers; 0 is no choice. */
export type Board = { dinCards: CardId[]; numsCards: CardId[]; selectedDin: CardId | 0; selectedNum: CardId | 0 };

export type Move =
  | { type: 'select-din' | 'select-num'; payload: CardId | 0 }
  | { type: 'filter-din' | 'filter-num'; payload: CardId[] }
  | { type: 'reset'; payload: Board };

export function reducer(board: Board, move: Move): Board {
  switch (move.type) {
    case 'select-din':
      return { ...board, selectedDin: move.payload };
    case 'select-num':
      return { ...board, selectedNum: move.payload };
    // New cards clear the choice in their own column only, so it takes both filter moves to leave
    // nothing chosen.
    case 'filter-din':
      return { ...board, dinCards: move.payload, selectedDin: 0 };
    case 'filter-num':
      return { ...board, numsCards: move.payload, selectedNum: 0 };
    case 'reset':
      return move.payload;
  }
}

const dealColumn = () => shuffle(CARD_IDS).slice(0, CARDS_IN_COLUMN);

/** The numbers are dealt anew until one of them has its picture on the board. */
function withPair(dinCards: CardId[], numsCards: CardId[]): CardId[] {
  // With an even shuffle, three numbers miss all three pictures in 35 of 120 deals, so few repeats
  // are needed. The picture column must not be empty, or no deal could ever end this.
  return numsCards.some((id) => dinCards.includes(id)) ? numsCards : withPair(dinCards, dealColumn());
}

export function dealBoard(): Board {
  const dinCards = dealColumn();
  return { dinCards, numsCards: withPair(dinCards, dealColumn()), selectedDin: 0, selectedNum: 0 };
}

export function verdictOf({ selectedDin, selectedNum }: Board): 'match' | 'mismatch' | null {
  // This has to come before the comparison, where 0 and 0 would pass for a match.
  if (!selectedDin || !selectedNum) return null;
  return selectedDin === selectedNum ? 'match' : 'mismatch';
}

/**
 * The new card is one that the column doesn't hold, so the matched card can't return at once and
 * no card appears twice. A `matched` of 0 fits no card and leaves the column as it was.
 */
function replaced(column: CardId[], matched: CardId | 0): CardId[] {
  const drawn = shuffle(CARD_IDS).find((id) => !column.includes(id));
  return column.map((id) => (id === matched && drawn ? drawn : id));
}

/** The moves that put new cards in the place of the matched pair. */
export function replacePair(board: Board): Move[] {
  // The pictures come first because the numbers are checked against the new ones. Say 2 is
  // matched, pictures 1, 2, 3 become 1, 7, 3 and numbers 2, 5, 6 become 4, 5, 6: nothing is
  // shared, so all three numbers are dealt again.
  const dinCards = replaced(board.dinCards, board.selectedDin);
  return [
    { type: 'filter-din', payload: dinCards },
    { type: 'filter-num', payload: withPair(dinCards, replaced(board.numsCards, board.selectedNum)) },
  ];
}
