import { ElementType, parseDocument } from 'htmlparser2';

import { linkAddress, webAddress } from '../links/webAddress';

/** A piece of running text with the tags around it, outermost first. */
export type Span = { text: string; tags: string[]; href?: string };

export type Block =
  | { kind: 'text'; spans: Span[] }
  | { kind: 'box'; tag: string; blocks: Block[] }
  | { kind: 'item'; list: 'ol' | 'ul'; index: number; blocks: Block[] }
  | { kind: 'picture'; src: string; alt: string; href?: string }
  | { kind: 'frame'; src: string; title: string };

export type HtmlElement = { name: string; attribs: Record<string, string> };

type Node = ReturnType<typeof parseDocument>['children'][number];
type Element = Extract<Node, HtmlElement>;
type Around = { tags: string[]; href?: string; depth: number; alter?: (element: HtmlElement) => void };

const words = (list: string) => new Set(list.split(' '));
const BOXES = words('p div h1 h2 h3 h4 h5 h6 ul ol li blockquote pre hr figure figcaption section table tr td th');
const MARKS = words('a b strong i em u s del small code');
const DROPPED = words('script style head title form button input select textarea template object embed svg');

// No real page nests deeper, and a hostile one must not exhaust the stack.
const DEEPEST = 100;

const sourceOf = ({ attribs }: Element) => webAddress(attribs.src?.replace(/^\/\//, 'https://'));

/** White space as a browser shows it: none at the ends of a line, and one blank between words. */
function tidied(spans: Span[]): Span[] {
  const kept: Span[] = [];
  for (const span of spans) {
    const afterBlank = /[ \n]$/.test(kept.at(-1)?.text ?? ' ');
    const text = afterBlank ? span.text.replace(/^ /, '') : span.text;
    if (text) kept.push({ ...span, text });
  }
  const last = kept.pop();
  const end = last?.text.replace(/[ \n]$/, '');
  return last && end ? [...kept, { ...last, text: end }] : kept;
}

function blocksOf(nodes: Node[], around: Around): Block[] {
  const blocks: Block[] = [];
  let line: Span[] = [];
  const endLine = () => {
    const spans = tidied(line);
    if (spans.length > 0) blocks.push({ kind: 'text', spans });
    line = [];
  };
  let items = 0;
  for (const piece of nodes.flatMap((node) => piecesOf(node, around))) {
    if ('kind' in piece) {
      endLine();
      blocks.push(piece.kind === 'item' ? { ...piece, index: items++ } : piece);
    } else {
      line.push(piece);
    }
  }
  endLine();
  return blocks;
}

function piecesOf(node: Node, around: Around): (Span | Block)[] {
  const { tags, href } = around;
  if (node.type === ElementType.Text) return [{ text: node.data.replace(/[ \t\r\n]+/g, ' '), tags, href }];
  if (node.type !== ElementType.Tag || DROPPED.has(node.name) || around.depth > DEEPEST) return [];

  around.alter?.(node);
  const { name, attribs, children } = node;
  if (/display\s*:\s*none/i.test(attribs.style ?? '')) return [];
  if (name === 'br') return [{ text: '\n', tags }];
  if (name === 'img' || name === 'iframe') {
    const src = sourceOf(node);
    if (!src) return [];
    return [
      name === 'img'
        ? { kind: 'picture', src, alt: attribs.alt ?? '', href }
        : { kind: 'frame', src, title: attribs.title ?? '' },
    ];
  }

  const link = name === 'a' ? (linkAddress(attribs.href) ?? undefined) : href;
  const known = name === 'a' ? !!link : BOXES.has(name) || MARKS.has(name);
  const inside = { ...around, tags: known ? [...tags, name] : tags, href: link, depth: around.depth + 1 };
  if (!BOXES.has(name)) return children.flatMap((child) => piecesOf(child, inside));

  const blocks = blocksOf(children, inside);
  if (blocks.length === 0 && !['hr', 'td', 'th'].includes(name)) return [];
  if (name !== 'li') return [{ kind: 'box', tag: name, blocks }];
  const list = tags.filter((tag) => tag === 'ol' || tag === 'ul').at(-1) ?? 'ul';
  return [{ kind: 'item', list, index: 0, blocks }];
}

const textOf = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'text') return block.spans.map(({ text }) => text).join('');
      return 'blocks' in block ? textOf(block.blocks) : '';
    })
    .join('');

/** Whether most letters are Arabic; undefined where there are none. */
export function isWrittenRTL(blocks: Block[]): boolean | undefined {
  const text = textOf(blocks);
  const count = (letter: RegExp) => text.match(letter)?.length ?? 0;
  const [arabic, latin] = [count(/[\u0600-\u06ff]/g), count(/[a-z]/gi)];
  return arabic + latin > 0 ? arabic > latin : undefined;
}

/**
 * Reads outside HTML into the few things that the app draws. No attribute gets through but checked addresses and
 * descriptions; an unknown tag leaves only its text. `alter` may change each element's attributes first.
 */
export const htmlBlocks = (html: string, alter?: Around['alter']): Block[] =>
  blocksOf(parseDocument(html).children, { tags: [], depth: 0, alter });
