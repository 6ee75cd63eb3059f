/*
 * Checks the page as an HTML parser reads it, not its escaped text.
 */
import { playerPage } from './playerPage';

test("an address stays inside the player's frame, whatever it holds", () => {
  const address = 'https://videos.test/embed/7?rel=0&lang=en&amp;"onload="alert(1)"><script>alert(1)</script>';
  const page = new DOMParser().parseFromString(playerPage(address), 'text/html');
  expect(page.querySelector('iframe')?.getAttributeNames()).not.toContain('onload');
  // The `&amp;` comes back unchanged only because the page escapes "&" as well.
  expect(page.querySelector('iframe')?.getAttribute('src')).toBe(address);
  expect(page.querySelector('script')).toBeNull();
});
