/*
 * Checks that RSS items and Atom entries end up as posts of one shape, and that a text without a
 * feed throws.
 */
import { rssParse } from './rss';

// The order of the links matters because `coverOf` takes the second one for the picture.
test('an RSS item keeps its links in order and its HTML as text', () => {
  // The description is escaped while the content sits in CDATA. Escapes are decoded once, but
  // CDATA is taken literally, so the ampersand's entity survives in the content and not in the
  // title.
  const { items } = rssParse(`<?xml version="1.0"?><rss version="2.0"><channel><title>Blog</title><item>
    <title>Sand &amp; sea</title><link>https://tavo.test/sand</link><link>https://tavo.test/sand.jpg</link>
    <guid>7</guid><dc:creator><![CDATA[Mona]]></dc:creator><category>Outdoors</category>
    <pubDate>Tue, 10 Oct 2023 08:00:00 +0000</pubDate><description>&lt;p&gt;Short&lt;/p&gt;</description>
    <content:encoded><![CDATA[<p>Long &amp; sunny</p>]]></content:encoded>
    <enclosure url="https://tavo.test/a.mp3" length="12" type="audio/mpeg"/></item></channel></rss>`);
  expect(items).toEqual([
    {
      id: '7',
      title: 'Sand & sea',
      links: [
        { url: 'https://tavo.test/sand', rel: '' },
        { url: 'https://tavo.test/sand.jpg', rel: '' },
      ],
      description: '<p>Short</p>',
      content: '<p>Long &amp; sunny</p>',
      authors: [{ name: 'Mona' }],
      categories: [{ name: 'Outdoors' }],
      published: 'Tue, 10 Oct 2023 08:00:00 +0000',
      enclosures: [{ url: 'https://tavo.test/a.mp3', length: '12', mimeType: 'audio/mpeg' }],
    },
  ]);
});

test('an Atom entry comes out in the same form', () => {
  // The update date stands before the publishing date here, to show that the order of the names
  // given to `field` decides, not the order in the text.
  const { items } = rssParse(`<feed><entry><id>8</id><title>Rain</title><updated>2023-10-12</updated>
    <published>2023-10-11</published><link rel="alternate" href="https://tavo.test/rain"/><summary>Wet</summary>
    <author><name>Sami</name><email>sami@tavo.test</email></author><category term="Indoors"/></entry></feed>`);
  // Only the listed fields are compared. The author's name comes from its own child element, so
  // the e-mail address beside it stays out.
  expect(items).toMatchObject([
    {
      id: '8',
      links: [{ url: 'https://tavo.test/rain', rel: 'alternate' }],
      description: 'Wet',
      authors: [{ name: 'Sami' }],
      categories: [{ name: 'Indoors' }],
      published: '2023-10-11',
    },
  ]);
});

test('an error page is no empty feed', () => {
  expect(() => rssParse('<html><body>Try again later</body></html>')).toThrow();
});
