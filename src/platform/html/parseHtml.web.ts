import type { HtmlNode } from './types';

const readNodes = (nodes: NodeListOf<ChildNode>): HtmlNode[] =>
  [...nodes].flatMap((node): HtmlNode[] => {
    if (node instanceof Element) {
      const name = node.localName;
      const href = node.getAttribute('href') ?? undefined;
      return [{ name, href, children: readNodes(node.childNodes) }];
    }
    return node instanceof Text ? [node.data] : [];
  });

/** The browser's own parser, in a document of its own: nothing in it loads or runs. */
export const parseHtml = (html: string) =>
  readNodes(new DOMParser().parseFromString(html, 'text/html').body.childNodes);
