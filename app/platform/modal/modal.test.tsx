/*
 * Renders modals into a div that is never attached to the page, and notes in one array who was
 * reached, in order. `flushSync` finishes each render and its layout effects before the next press
 * or click.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

import { hardwareBack } from '../hardwareBack';
import { Modal } from '.';

test('the back button reaches the topmost modal from its first moment, and the screen only after the last', () => {
  const reached: string[] = [];
  const root = createRoot(document.createElement('div'));
  const show = (...names: string[]) =>
    flushSync(() => root.render(names.map((name) => <Modal key={name} onRequestClose={() => reached.push(name)} />)));

  show('sheet', 'picker');
  // Registered after both modals and yet reached last, so the order of registering alone doesn't
  // decide. `push` answers the new length, which makes this listener answer true.
  const stop = hardwareBack.listen(() => reached.push('screen') > 0);
  window.deviceControls.pressBack();
  show('sheet');
  window.deviceControls.pressBack();
  show();
  window.deviceControls.pressBack();
  stop();

  expect(reached).toEqual(['picker', 'sheet', 'screen']);
});

test('a tap inside a modal is none on the card that opened it', () => {
  const tapped: string[] = [];
  const root = createRoot(document.createElement('div'));
  flushSync(() =>
    root.render(
      <div onClick={() => tapped.push('card')}>
        <Modal>
          <button onClick={() => tapped.push('photo')} />
        </Modal>
      </div>,
    ),
  );
  // The button is found in the document because the modal draws outside the detached div.
  document.querySelector('button')?.click();
  flushSync(() => root.unmount());
  expect(tapped).toEqual(['photo']);
});
