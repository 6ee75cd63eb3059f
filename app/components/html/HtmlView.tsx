import { useMemo, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Directed, direction } from '@/platform/direction';
import { htmlBlocks, isWrittenRTL, type Block, type HtmlElement, type Span } from '@/rules/text/html';
import { openOutside } from '@/services/openOutside';
import { Colors } from '@/theme';

import { Text } from '../kit/Text';
import { HtmlPicture, type Size } from './HtmlPicture';
import { boxStyleOf, textStyleOf, type TagStyles } from './tagStyles';
import { VideoFrame } from './VideoFrame';

export type HtmlViewProps = {
  html: string | null | undefined;
  tagsStyles?: TagStyles;
  baseFontStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  staticContentMaxWidth?: number;
  imagesMaxWidth?: number;
  /** The room that a picture takes until it is loaded. */
  imagesInitialDimensions?: Partial<Size>;
  /** May change an element's attributes before it is drawn. Declared widths and heights are never used. */
  alterChildren?: (element: HtmlElement) => void;
  /** What stands before a list's item, from its index; a text is drawn in the base style. */
  listsPrefixesRenderers?: Partial<Record<'ol' | 'ul', (index: number) => ReactNode>>;
  /** Gets only web, mail and phone addresses. Without it the system opens them. */
  onLinkPress?: (address: string) => void;
};

// "1." has no letter to take its direction from, and its dot belongs between the number and the item.
const RTL_MARK = '\u200f';

/** HTML from the server or a feed, as native elements, from the side at which its language starts. */
export function HtmlView({
  html,
  tagsStyles = {},
  baseFontStyle,
  containerStyle,
  staticContentMaxWidth,
  imagesMaxWidth,
  imagesInitialDimensions,
  alterChildren,
  listsPrefixesRenderers,
  onLinkPress = openOutside,
}: HtmlViewProps) {
  const content = useMemo(() => htmlBlocks(html ?? '', alterChildren), [html, alterChildren]);
  const isRTL = useMemo(() => isWrittenRTL(content) ?? direction.isRTL, [content]);
  const base = [styles.text, baseFontStyle];
  const styleOf = (tags: string[]) => tags.map((tag) => textStyleOf(tag, tagsStyles));
  const follow = (href?: string) => (href ? () => onLinkPress(href) : undefined);

  const drawSpan = ({ text, tags, href }: Span, key: number) => (
    <Text key={key} role={href ? 'link' : undefined} onPress={follow(href)} style={styleOf(tags)}>
      {text}
    </Text>
  );

  function drawPrefix(list: 'ol' | 'ul', index: number) {
    const prefix = listsPrefixesRenderers?.[list]?.(index) ?? (list === 'ol' ? `${index + 1}.` : '•');
    return typeof prefix === 'string' ? <Text style={base}>{isRTL ? RTL_MARK + prefix : prefix}</Text> : prefix;
  }

  function draw(block: Block, key: number): ReactNode {
    switch (block.kind) {
      case 'text':
        return (
          <Text key={key} style={base}>
            {block.spans.map(drawSpan)}
          </Text>
        );
      case 'box':
        return (
          <View key={key} style={boxStyleOf(block.tag, tagsStyles)}>
            {block.blocks.map(draw)}
          </View>
        );
      case 'item':
        return (
          <View key={key} style={[styles.item, boxStyleOf('li', tagsStyles)]}>
            {drawPrefix(block.list, block.index)}
            <View style={styles.itemContent}>{block.blocks.map(draw)}</View>
          </View>
        );
      case 'picture':
        return (
          <HtmlPicture
            key={`${key} ${block.src}`}
            src={block.src}
            alt={block.alt}
            maxWidth={imagesMaxWidth}
            initialSize={imagesInitialDimensions}
            style={boxStyleOf('img', tagsStyles)}
            onPress={follow(block.href)}
          />
        );
      case 'frame':
        return <VideoFrame key={key} url={block.src} label={block.title} style={boxStyleOf('iframe', tagsStyles)} />;
    }
  }

  return (
    <Directed isRTL={isRTL} style={[styles.view, { maxWidth: staticContentMaxWidth }, containerStyle]}>
      {content.map(draw)}
    </Directed>
  );
}

const styles = StyleSheet.create({
  view: { alignSelf: 'stretch' },
  text: { fontSize: 14, lineHeight: 22, color: Colors.dark },
  item: { flexDirection: 'row', gap: 8 },
  itemContent: { flex: 1 },
});
