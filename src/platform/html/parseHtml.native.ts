import type { ChildNode } from 'domhandler';
import { parseDocument } from 'htmlparser2';
import type { HtmlNode } from './types';

const readNodes = (nodes: readonly ChildNode[]): HtmlNode[] =>
  nodes.flatMap((node): HtmlNode[] => {
    if ('attribs' in node) {
      const { name, attribs, children } = node;
      return [{ name, href: attribs.href, children: readNodes(children) }];
    }
    return node.type === 'text' ? [node.data] : [];
  });

export const parseHtml = (html: string) => readNodes(parseDocument(html).children);
