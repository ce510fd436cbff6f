import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type InsurableObject,
  type InsurableObjectProperty,
  InsuranceCategory,
  type InsuranceCoverage,
  type InsuranceDetails,
  InsuranceFrequency,
  type InsuranceList,
  InsuranceStatus,
  type InsuranceSubCoverage,
  InsuranceType,
} from '~/api/types/insurances';
import { dateUtc } from '~/base/helpers/dates';
import { getDemoCustomer } from './getDemoCustomer';
import { sum } from './repayment';

const covers = (
  title: string,
  subtitle: string,
  options?: Partial<InsuranceCoverage>,
): InsuranceCoverage => ({
  title,
  subtitle,
  limits: [],
  deductibles: [],
  subCoverages: [],
  ...options,
});

const kroner = (title: string, amount: number, prefix?: string): InsurableObjectProperty => ({
  title,
  amount,
  unit: 'kr',
  prefix,
});

const part = (title: string, subtitle: string): InsuranceSubCoverage => ({
  title,
  subtitle,
  limits: [],
  deductibles: [],
});

const legalHelp = covers('Retshjælp', 'Hjælp til advokat og retssag i private tvister.', {
  limits: [kroner('Højeste erstatning', 225_000, 'op til')],
  deductibles: [kroner('Selvrisiko', 2_500)],
});

type Policy = Pick<InsuranceDetails, 'category' | 'type' | 'title' | 'coverages'> & {
  readonly insuredObject: Omit<InsurableObject, 'title'> & {
    /** The customer, if nothing is said. */
    readonly title?: string;
  };
  readonly price: number;
  /** Of the payments: every year, if nothing is said. */
  readonly frequency?: InsuranceFrequency;
  readonly lacks: readonly InsuranceCoverage[];
};

const policies: readonly Policy[] = [
  {
    category: InsuranceCategory.VEHICLES,
    type: InsuranceType.CAR,
    title: 'Bilforsikring',
    price: 8_832,
    insuredObject: {
      title: 'Stationcar, årgang 2021',
      subtitle: 'ZZ 00 417',
      limits: [{ title: 'Årlig kørsel', prefix: 'op til', amount: 20_000, unit: 'km' }],
      deductibles: [kroner('Selvrisiko, kasko', 3_461), kroner('Selvrisiko, ansvar', 0)],
    },
    coverages: [
      covers('Ansvar', 'Skader, som bilen forvolder på andre mennesker og deres ting.', {
        limits: [kroner('Personskade', 134_000_000, 'op til')],
      }),
      covers('Kasko', 'Skader på din egen bil.\n\nOgså når du selv er skyld i dem.', {
        deductibles: [kroner('Selvrisiko', 3_461)],
        subCoverages: [
          part('Tyveri', 'Bilen og dens faste udstyr.'),
          part('Brand og storm', 'Også skader fra nedfaldne grene.'),
        ],
      }),
      covers('Vejhjælp', 'Hjælp hele døgnet i Norden, hvis bilen ikke kan køre.'),
    ],
    lacks: [covers('Førerulykke', 'Erstatning til føreren efter et uheld.')],
  },
  {
    category: InsuranceCategory.HOUSING,
    type: InsuranceType.HOME,
    title: 'Indboforsikring',
    price: 3_866,
    insuredObject: {
      title: 'Dit indbo',
      subtitle: 'Lærkevej 42, 8600 Silkeborg',
      limits: [kroner('Indboets værdi', 950_000)],
      deductibles: [kroner('Selvrisiko', 1_500)],
    },
    coverages: [
      covers('Tyveri og hærværk', 'Også ting, du har med dig uden for hjemmet.', {
        limits: [kroner('Kontanter', 20_000, 'op til')],
      }),
      covers('Brand og vand', 'Skader fra ild, lyn, udstrømmende vand og storm.'),
      legalHelp,
    ],
    lacks: [covers('Elektronik', 'Pludselige skader på telefon, computer og tv.')],
  },
  {
    category: InsuranceCategory.HOUSING,
    type: InsuranceType.HOUSE,
    title: 'Husforsikring',
    price: 8_284,
    insuredObject: {
      title: 'Helårshus, 148 m²',
      subtitle: 'Lærkevej 42, 8600 Silkeborg',
      deductibles: [kroner('Selvrisiko', 2_000)],
    },
    coverages: [
      covers('Brand', 'Genopførelse af huset efter brand.'),
      covers('Skjulte rør', 'Utætte rør i vægge og gulve.', {
        deductibles: [kroner('Selvrisiko', 5_000)],
      }),
      covers('Storm og skybrud', 'Skader fra vind, og fra vand, som ikke kan løbe væk.'),
    ],
    lacks: [covers('Svamp og råd', 'Skader på træværk.')],
  },
  {
    category: InsuranceCategory.HOUSING,
    type: InsuranceType.OWNERSHIP_CHANGE,
    title: 'Ejerskifteforsikring',
    price: 14_750,
    frequency: InsuranceFrequency.ONCE,
    insuredObject: {
      title: 'Helårshus, 148 m²',
      subtitle: 'Lærkevej 42, 8600 Silkeborg',
      deductibles: [kroner('Selvrisiko pr. skade', 5_000)],
    },
    coverages: [
      covers('Skjulte fejl', 'Fejl, som huset havde, da du købte det, og som ingen kendte.'),
      covers('Ulovlige installationer', 'El og vand, der ikke var lavet efter reglerne.'),
    ],
    lacks: [covers('Fejl i tilstandsrapporten', 'Det, som du vidste, da du købte huset.')],
  },
  {
    category: InsuranceCategory.HEALTH,
    type: InsuranceType.ACCIDENT,
    title: 'Ulykkesforsikring',
    price: 2_190,
    insuredObject: { limits: [kroner('Varigt mén, 100 %', 1_500_000)] },
    coverages: [
      covers('Varigt mén', 'Erstatning efter en ulykke, der giver mindst 5 % mén.'),
      covers('Tandskade', 'Behandling af tænder efter en ulykke.'),
    ],
    lacks: [],
  },
  {
    category: InsuranceCategory.FAMILY,
    type: InsuranceType.TRAVEL,
    title: 'Rejseforsikring',
    price: 1_640,
    insuredObject: {
      title: 'Hele verden',
      subtitle: 'Rejser på højst 60 dage',
      titles: [{ title: 'Hvem er dækket?', subtitle: 'Alle i husstanden' }],
    },
    coverages: [
      covers('Sygdom og hjemtransport', 'Læge, hospital og rejsen hjem.'),
      covers('Bagage', 'Forsinket, beskadiget eller stjålet bagage.', {
        limits: [kroner('Højeste erstatning', 30_000, 'op til')],
      }),
    ],
    lacks: [covers('Afbestilling', 'Rejsens pris, hvis du bliver syg før afrejsen.')],
  },
];

/** Policies are renewed every first of June. */
const getEndDate = () => {
  const renewal = dateUtc().month(5).date(1);
  return (renewal.isAfter(dateUtc()) ? renewal : renewal.add(1, 'year'))
    .subtract(1, 'day')
    .format('YYYY-MM-DD');
};

const describe = (policy: Policy, index: number) => ({
  insuranceId: String(330_417_205 + index),
  insuranceNumber: String(618_204_330 + 17 * index),
  status: InsuranceStatus.ACTIVE,
  category: policy.category,
  type: policy.type,
  title: policy.title,
  price: { value: policy.price, currencyCode: 'kr' },
  frequency: policy.frequency ?? InsuranceFrequency.EVERY_YEAR,
  endDate: getEndDate(),
});

const getInsuredObject = ({ insuredObject }: Policy) => ({
  ...insuredObject,
  title: insuredObject.title ?? getDemoCustomer().fullName,
});

export const listInsurances = (): InsuranceList => ({
  insurances: policies.map((policy, index) => ({
    ...describe(policy, index),
    description: getInsuredObject(policy).title,
  })),
  totalPrice: {
    currencyCode: CurrencyCode.DKK,
    // By the year.
    value: sum(policies, ({ price, frequency }) => (frequency ? 0 : price)),
  },
});

export const getInsuranceDetails = (insuranceId: string): InsuranceDetails => {
  const index = policies.findIndex(
    (policy, at) => describe(policy, at).insuranceId === insuranceId,
  );
  const policy = policies[index];
  if (!policy) {
    throw { statusCode: 404, title: 'Forsikringen findes ikke.' };
  }
  return {
    ...describe(policy, index),
    currency: CurrencyCode.DKK,
    insuredObject: getInsuredObject(policy),
    coverages: policy.coverages,
    nonCoverages: policy.lacks,
  };
};
