import { StyleSheet, TextInput, View, type StyleProp, type TextInputProps, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { Colors, Constants, Fonts } from '@/theme';

import { Glyph } from '../kit/Glyph';
import { typeface } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

export const SOFT_SHADOW = { boxShadow: `0 2px 8px ${Colors.shadow}` };

/** The text of a search bar: it fills what the bar leaves. */
export function QueryInput({ style, ...props }: TextInputProps) {
  return (
    <TextInput
      aria-label={t('a11y.search')}
      placeholderTextColor={Colors.royalLight}
      returnKeyType="search"
      autoCorrect={false}
      allowFontScaling={false}
      {...props}
      style={[styles.input, style]}
    />
  );
}

type Props = Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder'> & {
  /** Run by the magnifier, and when editing ends. */
  searchPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function SearchField({ searchPress, style, ...input }: Props) {
  const magnifier = <Glyph name="search" size={18} color={Colors.royal} />;
  return (
    <View style={[styles.box, style]}>
      {searchPress ? (
        <Touchable aria-label={t('a11y.search')} onPress={searchPress} style={styles.magnifier}>
          {magnifier}
        </Touchable>
      ) : (
        <View style={styles.magnifier}>{magnifier}</View>
      )}
      <QueryInput {...input} onBlur={() => searchPress?.()} />
    </View>
  );
}

export function ReviewSearch(props: Omit<Props, 'placeholder' | 'style'>) {
  return <SearchField {...props} placeholder={t('shared.search')} style={styles.round} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: Constants.width * 0.9,
    height: 40,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  round: { borderWidth: 0, borderRadius: 20, ...SOFT_SHADOW },
  magnifier: { justifyContent: 'center', paddingHorizontal: 12 },
  input: {
    ...typeface,
    flex: 1,
    minWidth: 0,
    paddingVertical: 0,
    fontSize: Fonts.m,
    color: Colors.dark,
    textAlign: direction.isRTL ? 'right' : 'left',
    outlineWidth: 0,
  },
});
