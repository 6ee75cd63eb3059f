import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import SystemMap, { Marker } from 'react-native-maps';

import { type MapMarker, type MapViewProps, markerSize } from './types';

export type { MapMarker, Region } from './types';

/** Holds the largest picture: on iOS a marker whose size changes comes to stand beside its place. */
const BOX = { width: 36, height: 44 };

export function MapView({ initialRegion, markers, label, style, showsUser, onMove, onPress }: MapViewProps) {
  // The systems also report the region as they lay the map out, some once and some twice.
  const touched = useRef(false);
  return (
    <View style={style} onTouchStart={() => (touched.current = true)}>
      <SystemMap
        accessibilityLabel={label}
        style={StyleSheet.absoluteFill}
        initialRegion={initialRegion}
        showsUserLocation={showsUser}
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
      {onPress ? (
        <Pressable role="button" aria-label={label} style={StyleSheet.absoluteFill} onPress={onPress} />
      ) : null}
    </View>
  );
}

function Pin({ marker }: { marker: MapMarker }) {
  const { latitude, longitude, picture, label, isRaised, onPress } = marker;
  const [drawn, setDrawn] = useState<MapMarker['picture']['src']>();
  return (
    <Marker
      accessibilityLabel={label}
      coordinate={{ latitude, longitude }}
      zIndex={isRaised ? 1 : 0}
      centerOffset={{ x: 0, y: -BOX.height / 2 }}
      // Watching a marker's view costs every frame: do so only until its picture is drawn.
      tracksViewChanges={drawn !== picture.src}
      onPress={onPress}
    >
      <View collapsable={false} style={styles.box}>
        <Image
          source={picture.src}
          style={markerSize(marker)}
          fadeDuration={0}
          onLoadEnd={() => setDrawn(picture.src)}
        />
      </View>
    </Marker>
  );
}

const styles = StyleSheet.create({ box: { ...BOX, alignItems: 'center', justifyContent: 'flex-end' } });
