import type { InfoMessageSection, LoanProduct } from '~/api/types/mortgageLoans';

type MortgageProduct = LoanProduct & {
  readonly rate: number;
  readonly contributionRate: number;
  /** What the bond behind the loan is sold for, in percent. */
  readonly bondPrice: number;
  readonly bondProductId: string;
  readonly interestRateVariabilityType: string;
  readonly resetYears?: number;
  readonly terms: readonly string[];
};

export const mortgageProducts: readonly MortgageProduct[] = [
  {
    productLineId: 'fixed-rate-loans',
    interestRateResetName: 'fast',
    displayName: 'Fastforrentet 3,5 %',
    rate: 3.5,
    contributionRate: 0.65,
    bondPrice: 97.85,
    bondProductId: 'DK0009541799',
    interestRateVariabilityType: 'Fast rente',
    terms: [
      'Renten er den samme i hele lånets løbetid.',
      'Du kan altid indfri lånet til kurs 100, uanset hvad kursen er på det tidspunkt.',
    ],
  },
  {
    productLineId: 'adjustable-rate-loans',
    interestRateResetName: 'F3',
    displayName: 'Tilpasningslån F3',
    rate: 2.75,
    contributionRate: 0.85,
    bondPrice: 99.6,
    bondProductId: 'DK0009502114',
    interestRateVariabilityType: 'Variabel rente',
    resetYears: 3,
    terms: [
      'Renten tilpasses hvert tredje år til markedet på det tidspunkt.',
      'Stiger renten, stiger din ydelse efter næste rentetilpasning.',
    ],
  },
  {
    productLineId: 'f-kort',
    interestRateResetName: 'F-kort',
    displayName: 'F-Kort',
    rate: 2.45,
    contributionRate: 1.05,
    bondPrice: 99.95,
    bondProductId: 'DK0009537094',
    interestRateVariabilityType: 'Variabel rente',
    resetYears: 1,
    terms: [
      'Renten fastsættes hvert halve år ud fra en referencerente og et tillæg.',
      'Der er ikke noget loft over renten. Spørg din rådgiver, hvad det kan betyde for dig.',
    ],
  },
];

export const describeTerms = ({ terms }: MortgageProduct): readonly InfoMessageSection[] => [
  { subHeadline: 'Renteforhold', infoMessages: terms },
  {
    subHeadline: 'Indfrielsesvilkår',
    infoMessages: ['Lånet kan opsiges med to måneders varsel til en betalingsdato.'],
  },
  {
    subHeadline: 'Forudsætninger',
    infoMessages: [
      'Beregningen er vejledende og bygger på dagens kurser.',
      'Et lån forudsætter, at vi godkender din økonomi og ejendommens værdi.',
    ],
  },
];
