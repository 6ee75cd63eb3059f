/*
 * Checks the summary, cover and date read from a blog post, with what each gives for absent or
 * unreadable input.
 */
import { coverOf, publishedOn, summaryOf } from './posts';

// The pattern's dot doesn't match a line break, so a paragraph that holds one is passed over and
// the next bare element is taken.
test.each([
  ['the first of two paragraphs', '<p>Sun &amp; sand&#8230;</p><p>More</p>', 'Sun & sand…'],
  ['nothing that has attributes', '<div class="cover">Photo</div><p>Text</p>', 'Text'],
  ['nothing that spans lines', '<p>One\ntwo</p><em>Three</em>', 'Three'],
  ['the text of inner tags, decoded once', '<p>A <b>big</b> &amp;lt; <a href="/">day</a></p>', 'A big &lt; day'],
  ['nothing of a plain text', 'Just words', ''],
  ['nothing without a description', null, ''],
])('a summary takes %s', (_, description, summary) => {
  expect(summaryOf(description)).toBe(summary);
});

const links = [{ url: 'post' }, { url: 'picture' }];

// An empty avatar counts as none. A single link is the post's own address, so it gives no cover.
test.each([
  [{ avatar_url: 'avatar', links }, 'avatar'],
  [{ avatar_url: '', links }, 'picture'],
  [{ links: links.slice(0, 1) }, undefined],
  [{ links: null }, undefined],
])('the cover of %j is %p', (record, cover) => {
  expect(coverOf(record)).toBe(cover);
});

test.each([
  ['Tue, 10 Oct 2023 10:30:00 +0000', 'October 10, 2023'],
  ['lately', ''],
  [undefined, ''],
])('a post of %p is dated %p', (published, text) => {
  expect(publishedOn(published)).toBe(text);
});
