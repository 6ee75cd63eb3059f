// A plane with the same drawn streets everywhere: it can be dragged, and zoomed with the wheel.
import { type PointerEvent, useEffect, useRef, useState, type WheelEvent } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { useEvent } from '../useEvent';
import { tile } from './tile';
import { type MapViewProps, markerSize } from './types';

export type { MapMarker, Region } from './types';

const REST_MS = 200;
const ZOOM_STEP = 1.2;
const WIDEST_SPAN = 90;

/**
 * The pins are placed from `region`, while `shift` moves only the drawn streets; a drag has to
 * change both by the same distance to keep them together.
 */
export function MapView({ initialRegion, markers, label, style, onMove, onPress }: MapViewProps) {
  // Kept from the first render, so a new `initialRegion` object neither moves the map nor counts
  // as a move below.
  const [first] = useState(initialRegion);
  const [region, setRegion] = useState(first);
  const [isDragged, setDragged] = useState(false);
  const [shift, setShift] = useState({ x: 0, y: 0 });
  const pointer = useRef({ x: 0, y: 0 });

  const report = useEvent(() => onMove?.(region));
  // Reports a region once it has rested for REST_MS with no drag going on. Each change clears the
  // timer, so a quick run of wheel steps gives one report. Until the first move `region` is the
  // same object as `first`, and nothing is reported.
  useEffect(() => {
    if (region === first || isDragged) return;
    const timer = setTimeout(() => report(), REST_MS);
    return () => clearTimeout(timer);
  }, [region, first, isDragged, report]);

  function grab(event: PointerEvent) {
    // A press on a pin has the pin as its target, so it stays a click and starts no drag.
    if (event.target !== event.currentTarget) return;
    // With the capture, moves outside the plane still arrive, and its loss ends the drag.
    event.currentTarget.setPointerCapture(event.pointerId);
    pointer.current = { x: event.clientX, y: event.clientY };
    setDragged(true);
  }

  function drag({ clientX, clientY, currentTarget: { clientWidth, clientHeight } }: PointerEvent) {
    const [x, y] = [clientX - pointer.current.x, clientY - pointer.current.y];
    if (!isDragged || (x === 0 && y === 0)) return;
    pointer.current = { x: clientX, y: clientY };
    setShift((now) => ({ x: now.x + x, y: now.y + y }));
    // The centre moves against the pointer: 100 pixels to the right on a plane 400 wide with a
    // span of 0.2 lower the longitude by 0.05. Latitude grows upwards but y downwards, hence the
    // plus.
    setRegion((now) => ({
      ...now,
      longitude: now.longitude - (x / clientWidth) * now.longitudeDelta,
      latitude: now.latitude + (y / clientHeight) * now.latitudeDelta,
    }));
  }

  function zoom({ deltaY }: WheelEvent) {
    const factor = deltaY > 0 ? ZOOM_STEP : 1 / ZOOM_STEP;
    // At a latitude span of 80 a step outwards would give 96, so it is ignored and the region
    // stays as it is.
    if (region.latitudeDelta * factor > WIDEST_SPAN) return;
    setRegion({
      ...region,
      latitudeDelta: region.latitudeDelta * factor,
      longitudeDelta: region.longitudeDelta * factor,
    });
  }

  // The centre of the region lies at 50%, so a pin a quarter of the span to the east stands at 75%
  // from the left.
  return (
    <View style={style}>
      <div
        role="group"
        aria-label={label}
        inert={!!onPress}
        style={{ ...plane, backgroundPosition: `${shift.x}px ${shift.y}px` }}
        onPointerDown={grab}
        onPointerMove={drag}
        onLostPointerCapture={() => setDragged(false)}
        onWheel={zoom}
      >
        {markers.map((marker) => (
          <button
            key={marker.id}
            type="button"
            aria-label={marker.label}
            onClick={() => marker.onPress?.()}
            style={{
              ...pin,
              zIndex: marker.isRaised ? 1 : 0,
              left: `${50 + (100 * (marker.longitude - region.longitude)) / region.longitudeDelta}%`,
              top: `${50 - (100 * (marker.latitude - region.latitude)) / region.latitudeDelta}%`,
            }}
          >
            <Image source={marker.picture.src} style={markerSize(marker)} />
          </button>
        ))}
      </div>
      {onPress ? (
        <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={onPress} />
      ) : null}
    </View>
  );
}

/**
 * Without `touchAction` the browser could take a touch drag for scrolling and cancel it;
 * `isolation` keeps the pins' zIndex within the plane.
 */
const plane = {
  position: 'absolute',
  inset: 0,
  overflow: 'clip',
  isolation: 'isolate',
  cursor: 'grab',
  touchAction: 'none',
  backgroundImage: tile,
} as const;

/**
 * Moves the pin left by half its width and up by its height, so its bottom centre marks the place.
 */
const pin = {
  position: 'absolute',
  translate: '-50% -100%',
  padding: 0,
  border: 0,
  background: 'none',
  cursor: 'pointer',
} as const;
