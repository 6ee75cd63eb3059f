import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** A centre and the spans around it, in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  id: number | string;
  latitude: number;
  longitude: number;
  /** Its lower edge's middle stands on the place. */
  picture: { src: ImageSourcePropType; w?: number; h?: number };
  /** What screen readers call it; nothing pops up. */
  label: string;
  /** Lies over the markers around it. */
  isRaised?: boolean;
  onPress?: () => void;
}

export interface MapViewProps {
  initialRegion: Region;
  markers: MapMarker[];
  /** What screen readers call the map. */
  label: string;
  /** Must give the size. */
  style?: StyleProp<ViewStyle>;
  showsUser?: boolean;
  /** After each move that the person has made; the first region is not reported. */
  onMove?: (region: Region) => void;
  /** With it the map is a still picture that is one button. */
  onPress?: () => void;
}

export const markerSize = ({ picture }: MapMarker) => ({ width: picture.w ?? 30, height: picture.h ?? 40 });
