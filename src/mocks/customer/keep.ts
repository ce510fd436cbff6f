import { type DemoCountry, getDemoCountry } from './demoCountry';

const forgetAll: (() => void)[] = [];

/**
 * Keeps what the demo's customer has of one subject, and what a visitor changes of it. The given
 * function makes it when it is first asked for; each country's customer has their own. Change what
 * you get: replies are copies of it.
 */
export const keep = <Kept extends object>(make: () => Kept): (() => Kept) => {
  const keptByCountry = new Map<DemoCountry, Kept>();
  forgetAll.push(() => keptByCountry.clear());
  return () => {
    const country = getDemoCountry();
    const kept = keptByCountry.get(country) ?? make();
    keptByCountry.set(country, kept);
    return kept;
  };
};

/** The customer is again as they were before anybody changed anything. */
export const resetDemo = () => {
  for (const forget of forgetAll) {
    forget();
  }
};
