import { countries } from './demoEnvironment.mjs';

/** Takes the demo's country, such as "no", from the start of a command's options, and gives the others. */
export const readCountry = (options) => {
  const [first, ...others] = options;
  if (!first || first.startsWith('-')) {
    return ['DK', ...options];
  }
  const country = first.toUpperCase();
  if (!countries.includes(country)) {
    console.error(`Unknown country "${first}". There are ${countries.join(', ')}.`);
    process.exit(1);
  }
  return [country, ...others];
};
