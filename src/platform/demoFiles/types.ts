/** A file in `public/demo/`, which the demo's content and customers refer to. */
export type DemoPicture =
  | `advisor-${1 | 2 | 3}.png`
  | 'bankid.png'
  | `card-bg-mock-${'dark' | 'light' | 'master'}.png`
  | 'login-logo.png'
  | 'merchantlogo.svg#[PAYMENT_TYPE]-[CATEGORY_ID]'
  | 'mitid.png'
  | `onboarding-${1 | 2 | 3}.png`
  | 'picture.png';

export type DemoFile = DemoPicture | 'document.pdf' | 'other-bank.html';

/** Its address on this device, so that nobody else is asked for it. */
export type GetDemoFileAddress = (file: DemoFile) => string;
