/*
 * Checks that the Android map waits for a size that isn't empty before it mounts, and that a
 * marker redraws after its picture loads. The library's map and marker are replaced by bare
 * elements, so the tests read the props that reach them. Layout and load events are fired by hand,
 * since the test renderer measures and loads nothing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { MapView } from '@/platform/map';
import { Icons } from '@/theme';

const mockRedraw = jest.fn();
jest.mock('react-native-maps', () => {
  const { createElement, useImperativeHandle } = jest.requireActual<typeof import('react')>('react');
  const Marker = ({ ref, ...props }: { ref: React.Ref<object> }) => {
    // The handle takes the place of the native marker's, so a redraw asked for through the ref is
    // counted by mockRedraw.
    useImperativeHandle(ref, () => ({ redraw: mockRedraw }));
    return createElement('Marker', props);
  };
  const Map = (props: object) => createElement('MapView', { ...props, testID: 'map' });
  return { __esModule: true, default: Map, Marker };
});

/**
 * At zoom 0 the world is 256 points wide, so 360 degrees across a map of 256 points give zoom 0.
 * In NORTH the height decides: at latitude 60 a degree of latitude is drawn 1 / cos 60° = 2 times
 * as tall, so 45 degrees take the room of 90, a quarter of the world, which is zoom 2.
 */
const EVERYWHERE = { latitude: 0, longitude: 0, latitudeDelta: 1, longitudeDelta: 360 };
const NORTH = { latitude: 60, longitude: 25, latitudeDelta: 45, longitudeDelta: 1 };

const layOut = (width: number, height: number) =>
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height } } });

test.each([
  ['as wide as the world', EVERYWHERE, 0],
  ['tall, and far from the equator', NORTH, 2],
])('a map waits for its size, and then shows its region: %s', (_, region, zoom) => {
  render(<MapView label="Map" initialRegion={region} markers={[]} />);
  // A layout with one side still 0 must not mount the map.
  layOut(0, 256);
  expect(screen.queryByTestId('map')).toBeNull();
  layOut(256, 256);
  const { initialCamera, initialRegion } = screen.getByTestId('map').props;
  expect(initialCamera).toMatchObject({ center: { latitude: region.latitude }, zoom: expect.closeTo(zoom) });
  expect(initialRegion).toBeUndefined();
});

test('a marker is drawn anew each time its picture has loaded', () => {
  const place = { id: 1, latitude: 25, longitude: 55, label: 'Splash Bay' };
  render(<MapView label="Map" initialRegion={NORTH} markers={[{ ...place, picture: Icons.marker }]} />);
  layOut(360, 640);
  for (const times of [1, 2]) {
    fireEvent(screen.UNSAFE_getByType(Image), 'load');
    expect(mockRedraw).toHaveBeenCalledTimes(times);
  }
});
