import type { DemoCustomer } from './DemoCustomer';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { danishCustomer } from './people/danishCustomer';
import { faroeseCustomer } from './people/faroeseCustomer';
import { norwegianCustomer } from './people/norwegianCustomer';
import { swedishCustomer } from './people/swedishCustomer';

const customers: Readonly<Record<DemoCountry, () => DemoCustomer>> = {
  DK: () => danishCustomer,
  FO: () => faroeseCustomer,
  NO: () => norwegianCustomer,
  SE: () => swedishCustomer,
};

/** The customer of the country whose content is shown. */
export const getDemoCustomer = (): DemoCustomer => customers[getDemoCountry()]();
