/*
 * Checks `useLoad` through a small component whose requests the test settles by hand. `Screen`
 * passes its `id` as the key, and `load` holds the result of the latest render.
 */
import { until } from '@test/stores';
import { useEffect } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';

import { useLoad, type Loaded } from './useLoad';

let root: Root;
let load: Loaded<string>;
/**
 * Filled in the order of sending, so an index names a request and the replies can be settled in
 * any order.
 */
let calls: { resolve: (data: string) => void; reject: (failure: unknown) => void }[];

function Screen({ id }: { id: number }) {
  const loaded = useLoad(() => new Promise<string>((resolve, reject) => calls.push({ resolve, reject })), [id]);
  // Has no dependency list, so it runs after each render and `load` doesn't fall behind.
  useEffect(() => {
    load = loaded;
  });
  return null;
}

const show = (id: number) => flushSync(() => root.render(<Screen id={id} />));

beforeEach(() => {
  calls = [];
  root = createRoot(document.createElement('div'));
  show(1);
});

afterEach(() => root.unmount());

test('a function made anew in each render is sent once, and a reload keeps what is shown', async () => {
  expect(load).toMatchObject({ loading: true, refreshing: false });
  calls[0]?.resolve('first');
  await until(() => load.data);
  // Renders with a new function but the same key, which must not send again.
  show(1);
  expect(calls).toHaveLength(1);

  flushSync(() => void load.reload());
  expect(load).toMatchObject({ data: 'first', loading: false, refreshing: true });
  calls[1]?.reject({ message: 'Offline' });
  await until(() => load.failed);
  expect(load).toMatchObject({ data: 'first', refreshing: false });
});

test('another key starts from nothing, and a late reply to the former one is dropped', async () => {
  calls[0]?.resolve('first');
  await until(() => load.data);
  flushSync(() => void load.reload());
  show(2);
  expect(load).toMatchObject({ data: undefined, loading: true });

  // Request 2 belongs to the new key and request 1 to the reload under the former one. The newer
  // fails first, then 'late' arrives and must not become the data.
  calls[2]?.reject({ message: 'Offline' });
  calls[1]?.resolve('late');
  await until(() => load.failed);
  expect(load).toMatchObject({ data: undefined, loading: false });
});
