import { Children, createContext, isValidElement, use, type PropsWithChildren, type ReactNode } from 'react';
import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';

import { direction } from '@/platform/direction';
import { FontFamily } from '@/theme';

import { Spoken } from './Spoken';

const isBold = ({ fontWeight }: TextStyle) => fontWeight === 'bold' || Number(fontWeight) >= 600;

/** The typeface of the running direction; also for text fields. */
export const typeface: TextStyle = direction.isRTL ? { fontFamily: FontFamily.arabic } : {};

const base: TextStyle = { textAlign: direction.textStart, ...typeface };

// Phones don't embolden a loaded font, so bold Arabic is a family of its own.
const arabicBold: TextStyle = { fontFamily: FontFamily.arabicBold, fontWeight: 'normal' };

const InsideText = createContext(false);

const wordsOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map((child) => (isValidElement<PropsWithChildren>(child) ? wordsOf(child.props.children) : child))
    .join('');

/** Every text of the app is drawn through this: aligned to the start, in Arabic type when the layout is Arabic. */
export function Text({ style, children, ...props }: TextProps) {
  const nested = use(InsideText);
  const own = direction.isRTL ? (StyleSheet.flatten(style) ?? {}) : undefined;
  const bold = own && !own.fontFamily && isBold(own);
  const isAlert = props.role === 'alert';
  const text = (
    <NativeText allowFontScaling={false} {...props} style={[!nested && base, style, bold && arabicBold]}>
      {typeof children === 'object' ? <InsideText value>{children}</InsideText> : children}
    </NativeText>
  );
  if (!isAlert && !props['aria-live']) return text;
  return (
    <>
      {text}
      <Spoken atOnce={isAlert} text={wordsOf(children)} />
    </>
  );
}
