import { htmlBlocks } from '../text/html';
import { cleanedHtml, dropSigns, linkedActivityId } from './blog';

test.each([
  ['<P></p><p>Sun   and\n\nsand</p><p></p>  ', '<p>Sun and sand</p>'],
  ['<p></p> ', ''],
  [undefined, ''],
])('the content %j is cleaned to %j', (content, html) => {
  expect(cleanedHtml(content)).toBe(html);
});

test('smileys and the trade mark sign are left out of a post, and its photos stay', () => {
  const picture = (name: string, attribute = '') => `<img src="https://site.test/${name}" ${attribute}>`;
  const html = picture('mark', 'alt="™"') + picture('smile', 'class="wp-smiley"') + picture('beach');
  expect(htmlBlocks(html, dropSigns)).toMatchObject([{ src: 'https://site.test/beach' }]);
});

test.each([
  ['https://site.test/activities/501', '501'],
  ['https://site.test/en/activities/501?utm_source=x/y', '501'],
  ['https://site.test/activities/501#reviews', '501'],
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
