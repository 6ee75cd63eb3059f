/*
 * Checks how HTML from outside becomes a tree of blocks: boxes, list items, texts, pictures and
 * frames. Most cases flatten the tree into one line with `outline` and compare that text. The
 * later tests look at what the line leaves out, namely the tags of a span, the hook that alters
 * elements, and the direction of writing.
 */
import { htmlBlocks, isWrittenRTL, type Block } from './html';

/** The blocks in one line: "p(…)" for a box, "ol1(…)" for an item, "text<tags>→address" for a span. */
const outline = (blocks: Block[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'box') return `${block.tag}(${outline(block.blocks)})`;
      if (block.kind === 'item') return `${block.list}${block.index}(${outline(block.blocks)})`;
      if (block.kind !== 'text') return `${block.kind} ${block.src}`;
      // Spans are joined without a mark, so this line does not show where a text was split or
      // which tags surround it.
      return block.spans.map(({ text, href }) => (href ? `[${text}→${href}]` : text)).join('');
    })
    .join('|');

// An empty item is dropped without using up a number, so B is ol1, and the inner list starts again
// at 0. An address beginning with "//" gets "https:". A link with a refused scheme keeps its text
// and loses its address, while a picture or frame with one disappears. In the deeply nested case
// the text before the nesting survives.
test.each([
  ['white space collapses', '<p>\n Fun  <b> for </b> all </p>\n<p> </p>', 'p(Fun for all)'],
  ['references are decoded', 'Tom &amp; Jerry&#8217;s&nbsp;&lt;b&gt;', 'Tom & Jerry’s\u00a0<b>'],
  ['a break starts a line', 'One<br> Two<br>', 'One\nTwo'],
  ['an unknown tag keeps its text', '<marquee>Hello <font>you</font></marquee>', 'Hello you'],
  ['lists count their own items', '<ol><li>A<ul><li>x</ul><li></li><li>B</ol>', 'ol(ol0(A|ul(ul0(x)))|ol1(B))'],
  [
    'a picture parts its paragraph',
    '<p>A<b><img src="//x.test/a.png"></b>B</p>',
    'p(A|picture https://x.test/a.png|B)',
  ],
  ['a frame', '<iframe src="https://x.test/v?a=0&amp;b=1">No frames</iframe>', 'frame https://x.test/v?a=0&b=1'],
  ['links', '<a href="https://x.test">A</a><a href="tel:+971">B</a>', '[A→https://x.test][B→tel:+971]'],
  ['scripts, styles and forms go', '<script>a()</script><style>p{}</style><form>PIN<input></form>Safe', 'Safe'],
  ['other schemes are no links', '<a href=" javascript:a()">A</a><a href="tavo://tavo/bookings">B</a>', 'AB'],
  ['other sources show nothing', '<img src="file:///a" onerror="a()"><iframe src="data:text/html,a"></iframe>', ''],
  ['endless nesting is cut off', `Top${'<span>'.repeat(9000)}deep`, 'Top'],
])('%s', (_, html, expected) => {
  expect(outline(htmlBlocks(html))).toBe(expected);
});

test('a span knows the tags around it', () => {
  // The tags run from the outermost inwards, and the plain `span` is left out.
  expect(htmlBlocks('<h2><span><em>Hi</em></span></h2>')).toMatchObject([
    { blocks: [{ spans: [{ tags: ['h2', 'em'] }] }] },
  ]);
});

// The callback changes attributes before they are judged: the first picture goes because of its
// new style, the second because its new source has a scheme that is not accepted.
test('an altered element can be hidden, but gets no way round the checks', () => {
  const html = '<img class="smiley" src="https://x.test/a.png"><img src="https://x.test/b.png">';
  const blocks = htmlBlocks(html, ({ attribs }) => {
    Object.assign(attribs, attribs.class ? { style: 'display:none' } : { src: 'javascript:a()' });
  });
  expect(blocks).toEqual([]);
});

// Neither a single Arabic word nor a Latin first paragraph settles the direction. Digits and
// pictures say nothing about it, so the last case stays undefined rather than false.
test.each([
  ['<ol><li>Bring water shoes to مائي</li></ol>', false],
  ['<p>TaVO</p><p>أحضروا أحذية الماء</p>', true],
  ['<p>1.</p><img src="https://x.test/a.png">', undefined],
])('%s is written from right to left: %s', (html, expected) => {
  expect(isWrittenRTL(htmlBlocks(html))).toBe(expected);
});
