/*
 * Turns a remote address into that of a cached and then resized copy, and draws it, with a spinner
 * until the first one is there.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, type ImageProps } from 'react-native';

import { log } from '@/services/log';
import { getCachedImage, getResizedImage } from '@/services/pictures';
import { tell } from '@/services/tell';
import { Colors, Constants } from '@/theme';

import { useLoad } from '../useLoad';

/**
 * Addresses under the API's attachments path skip both steps and are shown as they are. For others
 * a failed fetch is logged and thrown on, since there is nothing to draw, while a failed resize
 * falls back to the full copy.
 */
async function addressToShow(imageUrl: string): Promise<string> {
  if (imageUrl.includes(`${Constants.api_url}/system/attachments`)) return imageUrl;
  const copy = await getCachedImage(imageUrl).catch((error) => {
    log('Error fetching image', error);
    throw error;
  });
  return getResizedImage(copy).catch(() => {
    tell('Error', 'Failed to resize image.');
    return copy;
  });
}

type Props = { imageUrl: string } & Pick<ImageProps, 'style' | 'resizeMode'>;

/** A remote picture from a small copy on the device. A new address replaces the picture only when it is ready. */
export function CustomCachedImage({ imageUrl, ...look }: Props) {
  const { data, failed } = useLoad(() => addressToShow(imageUrl), [imageUrl]);
  const [uri, setUri] = useState(data);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. Missing `data` leaves the earlier picture in place.
  if (data && data !== uri) setUri(data);
  // After a failure with no earlier picture the spinner gives way to an image without a source.
  if (!uri && !failed) return <ActivityIndicator color={Colors.positive} style={styles.spinner} />;
  return (
    <Image
      aria-hidden
      source={uri ? { uri } : undefined}
      resizeMethod="resize"
      onError={({ nativeEvent }) => log('Image Error:', nativeEvent.error)}
      {...look}
    />
  );
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
