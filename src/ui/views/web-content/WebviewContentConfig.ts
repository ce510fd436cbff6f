/** How a web page is loaded into the app. */
export const WebviewContentType = {
  /** The bank's own page, which goes on with the app's session. */
  SHARED_SESSION: 'SharedSession',
  /** An outside service's page, whose moves the caller watches. */
  EXTERNAL_SESSION: 'ExternalSession',
  DYNAMIC_YIELD_CONTENT: 'DynamicYieldContent',
  WEB_CONTENT: 'WebContent',
  /** The address gets a form, posted at once. */
  POST_FORM: 'PostForm',
} as const;
export type WebviewContentType = (typeof WebviewContentType)[keyof typeof WebviewContentType];

export type WebviewContentConfig = {
  /** The address, or what asks the back end for it. */
  uri: string | (() => Promise<string>);
  type: WebviewContentType;
  /** The fields of a posted form. */
  payload?: readonly { key: string; value: string }[];
  onNavigationStateChange?: (state: { url: string }) => void;
  /** False keeps the page as it is. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** Where the page goes when the customer is done; in demo mode it goes there by itself. */
  returnUrl?: string;
};

/** What the scenes for web pages are opened with. */
export type WebviewContentPayload = {
  config: WebviewContentConfig;
  headerTitle?: string;
  /** Called when the customer leaves the card. */
  onBlur?: () => void;
};
