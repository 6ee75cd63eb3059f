/*
 * Checks the verdict on two chosen cards, and the rules that the board keeps through a long random
 * game.
 */
import { dealBoard, reducer, replacePair, verdictOf, type Board } from './cards';

// Two zeros are equal but mean that nothing is chosen, so they must not count as a match.
test.each([
  [4, 4, 'match'],
  [4, 5, 'mismatch'],
  [4, 0, null],
  [0, 0, null],
] as const)('picture %i with number %i is judged %s', (selectedDin, selectedNum, verdict) => {
  expect(verdictOf({ dinCards: [], numsCards: [], selectedDin, selectedNum })).toBe(verdict);
});

test('however long the game goes, the board holds a pair, no card twice, and a new picture for the matched one', () => {
  const pairOn = ({ dinCards, numsCards }: Board) => dinCards.find((id) => numsCards.includes(id)) ?? 0;
  let board = dealBoard();
  // The cards are random, so many rounds are played, each on the board that the last one left.
  for (let round = 0; round < 500; round += 1) {
    const pair = pairOn(board);
    expect(pair).not.toBe(0);
    expect([new Set(board.dinCards).size, new Set(board.numsCards).size]).toEqual([3, 3]);

    const matched: Board = { ...board, selectedDin: pair, selectedNum: pair };
    board = replacePair(matched).reduce(reducer, matched);
    // Only the matched picture may change, and the others keep their places. The numbers aren't
    // held to this, as their whole column may be dealt anew.
    expect(matched.dinCards.filter((id, place) => board.dinCards[place] !== id)).toEqual([pair]);
    expect(board).toMatchObject({ selectedDin: 0, selectedNum: 0 });
  }
});
