import { useRef, useState } from 'react';
import { Image, type LayoutRectangle, Pressable, StyleSheet, View } from 'react-native';
import SystemMap, { type Camera, type MapMarker as SystemMarker, Marker } from 'react-native-maps';

import { device } from '../device';
import { type MapMarker, type MapViewProps, markerSize, type Region } from './types';

export type { MapMarker, Region } from './types';

/** Holds the largest picture: on iOS a marker whose size changes comes to stand beside its place. */
const BOX = { width: 36, height: 44 };

/** How wide Google's world is at zoom 0, in points. Each further level doubles it. */
const WORLD = 256;

/** Sees the whole region. */
function cameraOver({ latitude, longitude, ...spans }: Region, { width, height }: LayoutRectangle): Camera {
  // Away from the equator a degree of latitude is taller than one of longitude is wide.
  const stretch = 1 / Math.cos((latitude * Math.PI) / 180);
  const pointsPerDegree = Math.min(width / spans.longitudeDelta, height / (spans.latitudeDelta * stretch));
  const zoom = Math.max(0, Math.log2((pointsPerDegree * 360) / WORLD));
  return { center: { latitude, longitude }, heading: 0, pitch: 0, zoom };
}

/**
 * Where the map starts. On Android react-native-maps may end the app over a region ("Map size can't be 0", its issue
 * 5978), so there it is a camera, worked out once the map's size is known.
 */
function useStart(initialRegion: Region) {
  const [camera, setCamera] = useState<Camera>();
  if (device.os === 'ios') return { start: { initialRegion } };
  const measure = (size: LayoutRectangle) =>
    size.width > 0 && size.height > 0 && setCamera((known) => known ?? cameraOver(initialRegion, size));
  return { start: camera && { initialCamera: camera }, measure };
}

export function MapView({ initialRegion, markers, label, style, showsUser, onMove, onPress }: MapViewProps) {
  const { start, measure } = useStart(initialRegion);
  // The systems also report the region as they lay the map out, some once and some twice.
  const touched = useRef(false);
  return (
    <View
      style={style}
      onTouchStart={() => (touched.current = true)}
      onLayout={({ nativeEvent }) => measure?.(nativeEvent.layout)}
    >
      {start && (
        <SystemMap
          {...start}
          accessibilityLabel={label}
          style={StyleSheet.absoluteFill}
          userInterfaceStyle="light"
          showsUserLocation={showsUser}
          showsMyLocationButton={false}
          showsCompass={false}
          rotateEnabled={false}
          pitchEnabled={false}
          toolbarEnabled={false}
          moveOnMarkerPress={false}
          onRegionChangeComplete={(region) => touched.current && onMove?.(region)}
        >
          {markers.map((marker) => (
            <Pin key={marker.id} marker={marker} />
          ))}
        </SystemMap>
      )}
      {onPress ? (
        <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={onPress} />
      ) : null}
    </View>
  );
}

function Pin({ marker }: { marker: MapMarker }) {
  const { latitude, longitude, picture, label, isRaised, onPress } = marker;
  const pin = useRef<SystemMarker>(null);
  return (
    <Marker
      ref={pin}
      accessibilityLabel={label}
      coordinate={{ latitude, longitude }}
      zIndex={isRaised ? 1 : 0}
      centerOffset={{ x: 0, y: -BOX.height / 2 }}
      // Google's map shows a photo of this view, taken anew each time that the picture has loaded: Android drops it
      // while another screen covers the map, and loads it again afterwards.
      tracksViewChanges={false}
      onPress={onPress}
    >
      <View collapsable={false} style={styles.box}>
        <Image source={picture.src} style={markerSize(marker)} fadeDuration={0} onLoad={() => pin.current?.redraw()} />
      </View>
    </Marker>
  );
}

const styles = StyleSheet.create({ box: { ...BOX, alignItems: 'center', justifyContent: 'flex-end' } });
