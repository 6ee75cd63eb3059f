/*
 * Provides the search input and the bordered bar around it. `SearchField` puts a magnifier before
 * `QueryInput` and forwards the text props to it, while the caller keeps the query; `ReviewSearch`
 * is a rounder preset.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { Colors, Constants } from '@/theme';

import { field } from '../forms/field';
import { Input, type InputProps } from '../forms/Input';
import { Glyph } from '../kit/Glyph';
import { Touchable } from '../kit/Touchable';

/** The text of a search bar: it fills what the bar leaves. */
export function QueryInput({ style, ...props }: InputProps) {
  // The defaults precede the spread, so a caller can override them, while its style is added to
  // the bare one.
  return <Input returnKeyType="search" autoCorrect={false} {...props} style={[field.bare, style]} />;
}

type Props = Pick<InputProps, 'value' | 'onChangeText' | 'placeholder'> & {
  /** Run by the magnifier, and when editing ends. */
  searchPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function SearchField({ searchPress, style, ...input }: Props) {
  const magnifier = <Glyph name="search" size={18} color={Colors.royal} />;
  // Leaving the field calls `searchPress` even if the text is unchanged, so a handler must bear
  // repeated runs for one query. Without a handler the magnifier is a plain icon.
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
  return <SearchField {...props} placeholder={t('shared.search')} style={[styles.round, field.shadow]} />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: Constants.width * 0.9,
    maxWidth: '100%',
    height: 40,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.greyBoarder,
    backgroundColor: Colors.light,
  },
  round: { borderRadius: 20 },
  magnifier: { justifyContent: 'center', paddingHorizontal: 12 },
});
