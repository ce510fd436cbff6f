import type { RealPropertyAddress } from '~/api/types/mortgageLoans';

const joinPresent = (...parts: readonly (string | undefined)[]) => parts.filter(Boolean).join(' ');

/** In two lines: the street, and the town. What the lender doesn't tell leaves no gap. */
export const formatTKLoanAddress = ({
  streetName,
  houseNumber,
  postalCode,
  postalDistrict,
}: RealPropertyAddress = {}) =>
  `${joinPresent(streetName, houseNumber)}\n${joinPresent(postalCode, postalDistrict)}`.trim();
