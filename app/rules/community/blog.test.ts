/*
 * Checks how a blog post is prepared for the app and how the links in it are understood. Content
 * is cleaned and stripped of sign pictures, and a link is matched either to an activity's id or to
 * another post.
 */
import type { BlogPost } from '@/types/blog';

import { htmlBlocks } from '../text/html';
import { cleanedHtml, dropSigns, linkedActivityId, postAt } from './blog';

test.each([
  ['<P></p><p>Sun   and\n\nsand</p><p></p>  ', '<p>Sun and sand</p>'],
  ['<p></p> ', ''],
  [undefined, ''],
])('the content %j is cleaned to %j', (content, html) => {
  expect(cleanedHtml(content)).toBe(html);
});

// `dropSigns` takes away the source of one picture and hides the other by its style. `htmlBlocks`
// must then skip both for the beach to be the only block.
test('smileys and the trade mark sign are left out of a post, and its photos stay', () => {
  const picture = (name: string, attribute = '') => `<img src="https://site.test/${name}" ${attribute}>`;
  const html = picture('mark', 'alt="™"') + picture('smile', 'class="wp-smiley"') + picture('beach');
  expect(htmlBlocks(html, dropSigns)).toMatchObject([{ src: 'https://site.test/beach' }]);
});

// The id is the segment right after "/activities/" in the path. The same word in a host, a query,
// a mail address or a longer segment doesn't count.
test.each([
  ['https://site.test/activities/501', '501'],
  ['https://site.test/en/activities/501?utm_source=x/y', '501'],
  ['https://site.test/activities/501#reviews', '501'],
  ['https://site.test/activities/501/', '501'],
  ['https://site.test/activities/501/reviews/9', '501'],
  ['https://site.test/activities/', null],
  ['https://site.test/activities/..', null],
  ['https://site.test/blog/activities', null],
  ['https://site.test/best-activities-for-kids', null],
  ['https://site.test/kids-activities/beach', null],
  ['https://site.test/search?from=/activities/501', null],
  ['https://activities/501', null],
  ['mailto:activities@site.test', null],
])('the link %s leads to the activity %p', (link, id) => {
  expect(linkedActivityId(link)).toBe(id);
});

// Whole pages are compared, so "summer" never means "summer-camps". Text that can't be decoded,
// such as "100%", is compared as it stands.
test.each([
  ['https://site.test/summer/', 'summer'],
  ['https://site.test/summer', 'summer'],
  ['https://site.test/summer-camps?utm_source=mail&next=/summer/', 'summer-camps'],
  ['https://site.test/summer-camps/#prices', 'summer-camps'],
  ['https://site.test/%d8%b5%d9%8a%d9%81', 'صيف'],
  ['https://site.test/صيف', 'صيف'],
  ['https://site.test/100%', '100%'],
  ['https://site.test/camps', undefined],
  ['https://site.test/', undefined],
  [undefined, undefined],
])('the link %s means the post %s', (link, id) => {
  const post = (name: string, path: string) =>
    ({ id: name, links: [{ url: `https://site.test/${path}`, rel: '' }] }) as Partial<BlogPost> as BlogPost;
  // The first two posts have an empty page, one for want of links and one because its address is
  // only a query. A link to the home page must not find them.
  const posts = [
    { ...post('unlinked', ''), links: [] },
    post('home', '?p=7'),
    post('summer-camps', 'summer-camps/'),
    post('summer', 'summer/?utm_source=feed'),
    post('صيف', '%D8%B5%D9%8A%D9%81/'),
    post('100%', '100%'),
  ];
  expect(postAt(posts, link)?.id).toBe(id);
});
