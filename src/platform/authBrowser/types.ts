export type AuthBrowserResult =
  { type: 'success'; url: string } | { type: 'cancel' } | { type: 'dismiss' };

export type AuthBrowserOptions = {
  /** Android: the browser to use in place of the customer's own. */
  browserPackage?: string;
};

/** A browser over the app for pages that end with a return to it. Opens http and https only. */
export type AuthBrowser = {
  isAvailable(): Promise<boolean>;
  /** Whether this Android browser is installed and enabled. */
  isBrowserPackageAvailable(browserPackage: string): Promise<boolean>;
  /** Ends with "success" when the page leads to an address that begins with the return address. */
  openAuth(
    url: string,
    returnUrl: string,
    options?: AuthBrowserOptions,
  ): Promise<AuthBrowserResult>;
  /** Shows an ordinary page. Browsers need the press that asks for it: don't wait for the address. */
  open(url: string | Promise<string>): Promise<void>;
  close(): void;
};
