import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Colors } from '@/theme';
import { homeFlags } from '@/theme/homeFlags';

type Flags = typeof import('@/theme/flags');

let loadedFlags: Flags | undefined;

type Props = {
  /** A two-letter country code, in either case. */
  code: string;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

/** A country's flag, 3:2. Those of other countries than ours are loaded when the first is shown; a grey field stands in until then. */
export function Flag({ code, width = 24, style }: Props) {
  const [flags, setFlags] = useState(loadedFlags);
  const xml = homeFlags[code.toUpperCase()] ?? flags?.flagSvg(code);
  useEffect(() => {
    if (xml) return;
    import('@/theme/flags').then(
      (loaded) => setFlags((loadedFlags = loaded)),
      () => undefined,
    );
  }, [xml]);

  const size = { width, height: (width * 2) / 3 };
  return (
    <View aria-hidden style={[styles.field, size, style]}>
      {!!xml && <SvgXml xml={xml} {...size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { borderRadius: 2, overflow: 'hidden', backgroundColor: Colors.stable, boxShadow: '0 0 1px #0006' },
});
