/** Runs in the browser, so it uses nothing from outside itself. It reads only what a person could see or scroll to. */
export function readPage() {
  const isShown = (element: Element) =>
    element.checkVisibility({ visibilityProperty: true }) && !element.closest('[aria-hidden="true"]');
  const shown = [...document.body.querySelectorAll('*')].filter(isShown);
  const wordsOf = (element: Element) =>
    [...element.childNodes].map((node) => (node instanceof Text ? node.data : '')).join('');

  /** In a row that scrolls sideways, or in a panel that has slid out of the window, as a closed drawer has. */
  function mayBeOutside(element: Element | null): boolean {
    if (!element) return false;
    const { overflowX, transform } = getComputedStyle(element);
    const { left, right } = element.getBoundingClientRect();
    const hasSlidAway = transform !== 'none' && (right <= 1 || left >= window.innerWidth - 1);
    return /auto|scroll/.test(overflowX) || hasSlidAway || mayBeOutside(element.parentElement);
  }

  // The page clips what juts out, as a phone does, so it never grows: each text and control is measured instead.
  // A picture may be cropped by the edge on purpose.
  function jutsOut(element: Element) {
    if (!wordsOf(element).trim() && !element.matches('button, input, textarea, iframe, [tabindex="0"]')) return false;
    const { left, right, width } = element.getBoundingClientRect();
    return width > 0 && (left < -1 || right > window.innerWidth + 1) && !mayBeOutside(element.parentElement);
  }

  // Of the Arabic typeface's letters this one reaches furthest down, and without its dots it is another. It is measured
  // large, because browsers round.
  const ruler = document.createElement('canvas').getContext('2d');
  function losesDots(element: Element) {
    if (!ruler || document.documentElement.lang !== 'ar' || !wordsOf(element).includes('ي')) return false;
    const { font, fontSize, lineHeight } = getComputedStyle(element);
    ruler.font = font.replace(/[\d.]+px/, '1000px');
    const letter = ruler.measureText('ي');
    const { fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = letter;
    const line = lineHeight === 'normal' ? ascent + descent : (1000 * parseFloat(lineHeight)) / parseFloat(fontSize);
    return letter.actualBoundingBoxDescent > (line - ascent + descent) / 2;
  }

  // The one at the end of a long list turns until somebody scrolls there.
  const spins = (element: Element) =>
    element.matches('[role="progressbar"]:not([aria-valuenow])') &&
    element.getBoundingClientRect().top < window.innerHeight;

  return {
    texts: shown
      .flatMap((element) => [
        wordsOf(element),
        element.getAttribute('aria-label'),
        element.getAttribute('placeholder'),
        element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement ? element.value : null,
      ])
      .filter((text): text is string => !!text?.trim()),
    tooWide: shown.filter(jutsOut).map((element) => element.getAttribute('aria-label') ?? element.textContent),
    cut: shown.filter(losesDots).map(wordsOf),
    isWaiting: shown.some(spins),
  };
}
