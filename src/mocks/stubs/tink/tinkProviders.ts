/*
 * Turns a short table of banks into the full provider list that the app offers when a customer
 * connects another bank. Each row names a bank and one of the sign-in forms; the form supplies the
 * fields and help text, and the bank's place among the distinct names supplies its institution id
 * and icon. All this happens once, when the module loads, and the list, its response and the
 * single provider stub share the result.
 */
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  type ListTinkProvidersResponse,
  TinkCredentialType,
  TinkMarket,
  type TinkProvider,
  TinkProviderAccessType,
  TinkProviderStatus,
  TinkProviderType,
} from '~/api/types/tink';
import { stub } from '~/mocks/stubs/kit/stub';
import { bankIcons } from './bankIcons';
import { type SignInFormName, signInForms } from './signInForms';

type Row = [
  bank: string,
  form: SignInFormName,
  options?: {
    /**
     * Last part of the provider's name, 'password' if left out. Two rows of one bank need
     * different endings, or their names would be equal.
     */
    readonly nameEnding?: string;
    /**
     * Can only be true: leave it out for a bank that isn't popular.
     */
    readonly popular?: true;
    /**
     * Tells the entries of one bank apart, since both show the same display name.
     */
    readonly displayDescription?: string;
  },
];

/** Made-up banks; two of them have two ways in. */
const rows: readonly Row[] = [
  ['Aksel Bank', 'chooseMethod', { nameEnding: 'mitid', popular: true }],
  ['Birkemose Sparekasse', 'mobileCode'],
  ['Bølgedal Bank', 'pinCode'],
  ['Dragsholm Andelskasse', 'pinCode'],
  ['Egelys Bank', 'password'],
  ['Fjordby Sparekasse', 'pinCode'],
  ['Fyrkilde Bank', 'password'],
  ['Grønhøj Andelskasse', 'pinCode'],
  ['Havtorn Sparekasse', 'ownMobileCode'],
  ['Hedeland Bank', 'password'],
  ['Hjortedal Sparekasse', 'pinCode'],
  ['Kastanje Bank', 'password', { popular: true, displayDescription: 'Privat' }],
  [
    'Kastanje Bank',
    'password',
    { nameEnding: 'codecard', popular: true, displayDescription: 'Erhverv' },
  ],
  ['Klitbakke Andelskasse', 'password'],
  ['Krageskov Bank', 'pinCode'],
  ['Kystvejens Sparekasse', 'password'],
  ['Lyngbakke Bank', 'pinCode'],
  ['Lærkehøj Sparekasse', 'mobileCode'],
  ['Mariendal Bank', 'password'],
  ['Mosevang Andelskasse', 'pinCode'],
  ['Månedal Bank', 'password'],
  ['Nordlys Sparekasse', 'pinCode'],
  ['Perlehavn Bank', 'password'],
  ['Rugmark Andelskasse', 'pinCode'],
  ['Rønnebæk Bank', 'ownMobileCode'],
  ['Sandflod Sparekasse', 'password'],
  ['Skovsø Bank', 'pinCode', { popular: true }],
  ['Solgry Bank', 'password'],
  ['Stenvang Sparekasse', 'pinCode'],
  ['Strandeng Bank', 'password', { popular: true }],
  ['Svaneholt Bank', 'serviceCode', { popular: true, displayDescription: 'Privat' }],
  ['Tangkær Andelskasse', 'pinCode'],
  ['Tidselholm Bank', 'mobileCode'],
  ['Tornhave Sparekasse', 'password'],
  ['Vesterklint Bank', 'pinCode'],
  ['Vildmose Sparekasse', 'password'],
  ['Ægirs Bank', 'pinCode'],
  [
    'Svaneholt Bank',
    'serviceCode',
    { nameEnding: 'servicecode', popular: true, displayDescription: 'Erhverv' },
  ],
  ['Åbrink Andelskasse', 'password'],
  ['Øgaard Bank', 'password'],
  ['Ålekær Sparekasse', 'password'],
  ['Ørnevang Bank', 'password'],
];

/**
 * A Set keeps the first place of each name, so a bank's second row adds no entry. The order
 * matters: a new bank in the middle of the table shifts the institution ids and icons of those
 * after it.
 */
export const banks: readonly string[] = [...new Set(rows.map(([bank]) => bank))];

/**
 * Lower case comes first, so that one replacement covers both 'Ø' and 'ø'. 'Bølgedal Bank' becomes
 * 'boelgedalbank'.
 */
const toProviderWord = (bank: string) =>
  bank
    .toLowerCase()
    .replaceAll('æ', 'ae')
    .replaceAll('ø', 'oe')
    .replaceAll('å', 'aa')
    .replaceAll(' ', '');

const toProvider = ([bank, form, options = {}]: Row): TinkProvider => {
  // Looked up by name rather than taken from the row's index, so both rows of a bank get the same
  // institution id and icon. Hedeland Bank has index 9, so its id is 10 in hexadecimal, an 'a'
  // after 31 zeros. The icons start again from the first when there are more banks than icons.
  const bankNumber = banks.indexOf(bank);
  // Taken over without copying: providers with the same form share one fields array.
  const { capabilities, fields, multiFactor, passwordHelpText } = signInForms[form];
  return {
    accessType: TinkProviderAccessType.OTHER,
    capabilities,
    credentialsType: TinkCredentialType.PASSWORD,
    currency: CurrencyCode.DKK,
    displayName: bank,
    displayDescription: options.displayDescription,
    fields,
    financialInstitutionId: (bankNumber + 1).toString(16).padStart(32, '0'),
    financialInstitutionName: bank,
    images: { icon: bankIcons[bankNumber % bankIcons.length]! },
    market: TinkMarket.DK,
    multiFactor,
    name: `dk-${toProviderWord(bank)}-${options.nameEnding ?? 'password'}`,
    passwordHelpText,
    popular: options.popular ?? false,
    status: TinkProviderStatus.ENABLED,
    transactional: true,
    type: TinkProviderType.BANK,
  };
};

/**
 * Runs at load, so the table, the bank names and the helpers have to stand above it.
 */
const providers = rows.map(toProvider);

export const MOCK_TINK_PROVIDERS_DK: ListTinkProvidersResponse = { providers };

/**
 * Hands out the same object every time; a change made by one caller would show for the others.
 */
export const listTinkProvidersResponseStub = (): ListTinkProvidersResponse =>
  MOCK_TINK_PROVIDERS_DK;

/**
 * Based on the first row, Aksel Bank with its choice of method. The copy is shallow, so its fields
 * and images are those of the list.
 */
export const tinkProviderStub = stub<TinkProvider>((_, overrides) => ({
  ...providers[0]!,
  ...overrides,
}));
