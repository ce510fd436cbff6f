import { flagPictures } from '~/ui/components/icons/flagPictures';

const isFlag = (code: string): code is keyof typeof flagPictures =>
  Object.hasOwn(flagPictures, code);

/** The flag of a country or market; the Faroe Islands share the Danish one. */
export const getFlagPicture = (country: string | undefined) => {
  const code = country === 'FO' ? 'dk' : (country?.toLowerCase() ?? '');
  return isFlag(code) ? flagPictures[code] : flagPictures.fallback;
};
