/**
 * One heading, then sections in which each part may be left out.
 */
export type Terms = {
  heading: string;
  sections: { title?: string; paragraphs?: string[]; items?: string[] }[];
};
