import type { SigningOptions } from '~/ui/scenes/signing/shared/useSignable';

/** The swipe shows that it has been heard before the signing covers it. */
export const orderSigningOptions: SigningOptions = { snoozeTime: 600 };
