/** An item of the web site's blog feed. */
export interface BlogPost {
  id: string;
  title: string;
  /** In the feed's order: the post's address, then its picture. */
  links: { url: string; rel: string }[];
  /** HTML. */
  description: string;
  /** HTML. */
  content: string;
  authors: { name: string }[];
  categories: { name: string }[];
  /** As the feed writes it. */
  published: string;
  enclosures: { url: string; length: string; mimeType: string }[];
}
