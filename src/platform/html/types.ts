export type HtmlElement = {
  name: string;
  href?: string | undefined;
  children: HtmlNode[];
};

/** A text or an element. Comments are left out. */
export type HtmlNode = string | HtmlElement;
