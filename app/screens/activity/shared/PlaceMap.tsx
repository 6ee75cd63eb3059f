/*
 * Draws a map centred on one place. The same coordinates feed the region and the marker, and the
 * presence of `onPress` decides both the label and whether the map takes touches.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Icons } from '@/components';
import { t } from '@/i18n';
import { MapView } from '@/platform/map';
import { positionOf } from '@/rules/activity/details';
import type { Company } from '@/types/activity';

/**
 * In degrees: a place at latitude 24 is shown from about 23.9 to 24.1.
 */
const SPAN = { latitudeDelta: 0.2, longitudeDelta: 0.2 };

type Props = {
  place: Pick<Company, 'id' | 'latitude' | 'longitude'>;
  name?: string | null;
  onPress?: () => void;
  /** Must give the height. */
  style: StyleProp<ViewStyle>;
};

/** A still map with one marker; nothing for a place without a position. */
export function PlaceMap({ place, name, onPress, style }: Props) {
  const position = positionOf(place);
  if (!position) return null;
  // With 'none' the map is skipped by touch handling, so a drag over it can still scroll the page.
  return (
    <View style={{ pointerEvents: onPress ? 'auto' : 'none' }}>
      <MapView
        label={t(onPress ? 'a11y.showMap' : 'shared.location')}
        initialRegion={{ ...position, ...SPAN }}
        markers={[{ id: place.id, ...position, picture: Icons.marker_selected, label: name ?? '' }]}
        onPress={onPress}
        style={style}
      />
    </View>
  );
}
