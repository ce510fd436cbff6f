/*
 * Gives the address of a demo file on a phone. Pictures are bundled through `require`, whose
 * number React Native turns into an address. Any other file gets one under `.invalid`, a reserved
 * ending that no real server has.
 */
import { Image } from 'react-native';
import type { DemoPicture, GetDemoFileAddress } from './types';

/**
 * `satisfies` demands an entry for each `DemoPicture`, while the wider type lets other files be
 * looked up and give undefined. The paths are written out because the bundler has to find each
 * `require` when it builds.
 */
const pictures: Partial<Record<string, number>> = {
  'advisor-1.png': require('../../../public/demo/advisor-1.png'),
  'advisor-2.png': require('../../../public/demo/advisor-2.png'),
  'advisor-3.png': require('../../../public/demo/advisor-3.png'),
  'bankid.png': require('../../../public/demo/bankid.png'),
  'card-bg-mock-dark.png': require('../../../public/demo/card-bg-mock-dark.png'),
  'card-bg-mock-light.png': require('../../../public/demo/card-bg-mock-light.png'),
  'card-bg-mock-master.png': require('../../../public/demo/card-bg-mock-master.png'),
  'login-logo.png': require('../../../public/demo/login-logo.png'),
  // Phones draw no SVG from an address, so there all payments have the same sign.
  'merchantlogo.svg#[PAYMENT_TYPE]-[CATEGORY_ID]': require('../../../public/demo/payment.png'),
  'mitid.png': require('../../../public/demo/mitid.png'),
  'onboarding-1.png': require('../../../public/demo/onboarding-1.png'),
  'onboarding-2.png': require('../../../public/demo/onboarding-2.png'),
  'onboarding-3.png': require('../../../public/demo/onboarding-3.png'),
  'picture.png': require('../../../public/demo/picture.png'),
} satisfies Record<DemoPicture, number>;

export const getDemoFileAddress: GetDemoFileAddress = (file) => {
  const picture = pictures[file];
  const address = picture && Image.resolveAssetSource(picture)?.uri;
  // Documents are no part of the phones' packages.
  return address || `https://demo.invalid/${file}`;
};
