import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { parseHtml } from '~/platform/html/parseHtml';
import type { HtmlElement, HtmlNode } from '~/platform/html/types';
import { linking } from '~/platform/linking/linking';
import { htmlBodyStyling } from '~/ui/components/layout/htmlBodyStyling';
import { getFontWeight } from '~/ui/components/text/fonts';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type HtmlTagStyles = Readonly<Record<string, StyleProp<TextStyle>>>;

const textTags: HtmlTagStyles = {
  b: { fontFamily: getFontWeight('bold') },
  strong: { fontFamily: getFontWeight('bold') },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  a: { textDecorationLine: 'underline' },
  span: {},
  br: {},
};
const headings = new Set(['h1', 'h2', 'h3', 'h4', 'h5', 'h6']);
/** Neither drawn nor run. */
const droppedTags = new Set(['script', 'style', 'iframe', 'object', 'embed', 'template', 'head']);

const isText = (node: HtmlNode) => typeof node === 'string';
const isInline = (node: HtmlNode) => isText(node) || node.name in textTags;

type Drawing = { tagStyles: HtmlTagStyles; textStyle: StyleProp<TextStyle> };

const drawInline = (node: HtmlNode, key: number, drawing: Drawing): ReactNode => {
  if (isText(node)) {
    return node.replace(/\s+/g, ' ');
  }
  if (droppedTags.has(node.name)) {
    return null;
  }
  if (node.name === 'br') {
    return '\n';
  }
  const { href } = node;
  return (
    <Text
      key={key}
      style={[textTags[node.name], drawing.tagStyles[node.name]]}
      // Opening refuses every address that isn't a web page.
      onPress={node.name === 'a' && href ? () => linking.openUrl(href).catch(() => {}) : undefined}
      accessibilityRole={node.name === 'a' ? 'link' : undefined}
    >
      {node.children.map((child, index) => drawInline(child, index, drawing))}
    </Text>
  );
};

/** Runs of text between blocks become paragraphs of their own. */
const groupNodes = (nodes: readonly HtmlNode[]) => {
  const groups: HtmlNode[][] = [];
  let text: HtmlNode[] | undefined;
  for (const node of nodes) {
    if (!isInline(node)) {
      groups.push([node]);
      text = undefined;
    } else if (text) {
      text.push(node);
    } else {
      text = [node];
      groups.push(text);
    }
  }
  return groups;
};

const isBlank = (nodes: readonly HtmlNode[]) => nodes.every((node) => isText(node) && !node.trim());

const drawBlocks = (
  nodes: readonly HtmlNode[],
  drawing: Drawing,
  parent?: HtmlElement,
): ReactNode =>
  groupNodes(nodes).map((group, index) => {
    const [first] = group;
    if (!first || isBlank(group)) {
      return null;
    }
    const key = `${index}`;
    if (isInline(first)) {
      return (
        <Text key={key} allowFontScaling={false} style={[styles.text, drawing.textStyle]}>
          {group.map((node, position) => drawInline(node, position, drawing))}
        </Text>
      );
    }
    return drawBlock(first as HtmlElement, key, drawing, parent);
  });

const drawBlock = (
  element: HtmlElement,
  key: string,
  drawing: Drawing,
  parent?: HtmlElement,
): ReactNode => {
  const { name, children } = element;
  if (droppedTags.has(name)) {
    return null;
  }
  const { margins, text } = splitStyle(drawing.tagStyles[name]);
  const inner: Drawing = {
    ...drawing,
    textStyle: [drawing.textStyle, headings.has(name) && textTags.b, text],
  };
  if (name === 'li') {
    const items = parent?.children.filter((child) => !isText(child) && child.name === 'li') ?? [];
    return (
      <View key={key} style={[styles.item, margins]}>
        <Text allowFontScaling={false} style={[styles.text, inner.textStyle, styles.marker]}>
          {parent?.name === 'ol' ? `${items.indexOf(element) + 1}.` : '•'}
        </Text>
        <View style={styles.itemText}>{drawBlocks(children, inner, element)}</View>
      </View>
    );
  }
  return (
    <View key={key} style={margins} accessibilityRole={headings.has(name) ? 'header' : undefined}>
      {drawBlocks(children, inner, element)}
    </View>
  );
};

const splitStyle = (style: StyleProp<TextStyle>) => {
  const margins: Record<string, unknown> = {};
  const text: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(StyleSheet.flatten(style) ?? {})) {
    (/^(margin|padding|border|background)/.test(name) ? margins : text)[name] = value;
  }
  return { margins, text };
};

type Props = {
  /** A fragment from the bank's content. */
  html: string;
  tagStyles?: HtmlTagStyles;
  style?: StyleProp<TextStyle>;
};

/**
 * Draws marked-up text with the app's own texts, so nothing in it can run: no scripts, handlers,
 * frames or styles of its own.
 */
export const HtmlText = ({ html, tagStyles = htmlBodyStyling, style }: Props) => {
  const textStyle = [{ color: colorScheme.foregroundColors.dark.color }, style];
  return <View>{drawBlocks(parseHtml(html), { tagStyles, textStyle })}</View>;
};

const styles = StyleSheet.create({
  text: {
    fontFamily: getFontWeight(),
    fontSize: 13,
    lineHeight: 19,
  },
  item: { flexDirection: 'row' },
  marker: { width: 16 },
  itemText: { flex: 1 },
});
