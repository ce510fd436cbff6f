export const getSupportedCountriesResponseStub = (): string[] =>
  (
    'TR HU AT DE GB BE NZ SE CZ IT NL AU GR IS HK CA DK ZA CH IE PL FR ID PT US KR JP ES NO SG ' +
    'LU FI'
  ).split(' ');
