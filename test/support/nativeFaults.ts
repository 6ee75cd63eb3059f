// What a browser shows without complaint, and a phone throws at or drops.
import { StyleSheet, type TextStyle } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

/** The styles that React Native hands to its views. */
const NATIVE_STYLES = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

/** `Text` and `Image` translate these themselves. */
const ALIASES = ['verticalAlign', 'userSelect', 'objectFit'];

const NATIVE_VALUES: Record<string, string[]> = {
  position: ['absolute', 'relative', 'static'],
  display: ['flex', 'none', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
  cursor: ['auto', 'pointer'],
};

const LENGTH =
  /^(margin|padding|inset|top|bottom|left|right|start|end|flex(Basis)?$)|(width|height|gap|radius|size|spacing)$/i;

function isNative(name: string, value: unknown): boolean {
  if (!(name in NATIVE_STYLES) && !ALIASES.includes(name)) return false;
  if (typeof value !== 'string') return true;
  return NATIVE_VALUES[name]?.includes(value) ?? (!LENGTH.test(name) || /^(auto|-?[\d.]+%)$/.test(value));
}

const wordsOf = (node: ReactTestRendererNode): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(wordsOf).join('');

/** What a phone takes, and then draws otherwise. */
function misdrawn(node: Exclude<ReactTestRendererNode, string>, style: TextStyle): string[] {
  const { type, props } = node;
  const text = wordsOf(node);
  const name = props['aria-label'] ?? text;
  return [
    // An aligned text breaks its lines, and a field then hides the last words once it is left.
    type === 'TextInput' &&
      !!style.textAlign &&
      !props.multiline &&
      !props.lineBreakModeIOS &&
      `iOS cuts the field "${name}", which has no "lineBreakModeIOS"`,
    // Android goes by the first letter, else by `direction`; what will be typed isn't known.
    style.writingDirection === 'ltr' &&
      style.direction !== 'ltr' &&
      !/^\P{L}*[\u200ea-z]/iu.test(text) &&
      `Android drops the "writingDirection" of "${name}"`,
    props.selectable && props.numberOfLines > 0 && `Android cuts "${name}" without "…", since it is "selectable"`,
  ].filter((fault) => typeof fault === 'string');
}

export function nativeFaults(node: ReactTestRendererNode, inText = false): string[] {
  if (typeof node === 'string') return inText || node === '' ? [] : [`"${node}" stands outside a Text`];
  const style = StyleSheet.flatten([node.props.style, node.props.contentContainerStyle]);
  // The stack library hides a card by both: phones take `display`, browsers `visibility`.
  const styles = Object.entries(style).filter(([name]) => name !== 'visibility' || !style.display);
  return [
    ...styles
      .filter(([name, value]) => value != null && !isNative(name, value))
      .map(([name, value]) => `A ${node.type} has the browser's style "${name}: ${value}"`),
    ...misdrawn(node, style),
    ...(node.children ?? []).flatMap((child) => nativeFaults(child, inText || node.type === 'Text')),
  ];
}
