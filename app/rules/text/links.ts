import { webAddress } from '../links/webAddress';

export type TextPiece = { text: string; address?: string };

// A sentence's own punctuation after an address is no part of it.
const ADDRESS = /\b((?:https?:\/\/|www\.)[^\s<>"]*[^\s<>"'.,;:!?)\]،؛؟])/i;

/** A plain text, cut where its web addresses begin and end. */
export function withLinks(text: string): TextPiece[] {
  return text
    .split(ADDRESS)
    .map((piece, index) => {
      const address = index % 2 === 1 && webAddress(piece);
      return address ? { text: piece, address } : { text: piece };
    })
    .filter((piece) => piece.text);
}
