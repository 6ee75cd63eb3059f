// What a browser shows without complaint, and a phone throws at or drops.
import { StyleSheet } from 'react-native';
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

export function nativeFaults(node: ReactTestRendererNode, inText = false): string[] {
  if (typeof node === 'string') return inText || node === '' ? [] : [`"${node}" stands outside a Text`];
  const style = StyleSheet.flatten([node.props.style, node.props.contentContainerStyle]);
  // The stack library hides a card by both: phones take `display`, browsers `visibility`.
  const styles = Object.entries(style).filter(([name]) => name !== 'visibility' || !style.display);
  return [
    ...styles
      .filter(([name, value]) => value != null && !isNative(name, value))
      .map(([name, value]) => `A ${node.type} has the browser's style "${name}: ${value}"`),
    ...(node.children ?? []).flatMap((child) => nativeFaults(child, inText || node.type === 'Text')),
  ];
}
