import { CurrencyCode } from '~/api/types/CurrencyCode';
import { TinkMarket, type TinkProvider } from '~/api/types/tink';
import { type SignInFormName, signInForms } from '~/mocks/stubs/tink/signInForms';
import { listTinkProvidersResponseStub, tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';

type Bank = readonly [name: string, form: SignInFormName];

const norwegianBanks: readonly Bank[] = [
  ['Bjørkedal Sparebank', 'password'],
  ['Fjordtind Sparebank', 'pinCode'],
  ['Havgløtt Bank', 'mobileCode'],
  ['Nordlund Sparebank', 'chooseMethod'],
  ['Skogtun Sparebank', 'ownMobileCode'],
  ['Vestklippe Bank', 'password'],
];
const swedishBanks: readonly Bank[] = [
  ['Björkviks Sparbank', 'password'],
  ['Granlidens Sparbank', 'pinCode'],
  ['Havsklint Bank', 'mobileCode'],
  ['Norrängs Sparbank', 'chooseMethod'],
  ['Tallkulla Sparbank', 'ownMobileCode'],
  ['Västklints Bank', 'password'],
];
const faroeseBanks: readonly Bank[] = [
  ['Fyrnes Banki', 'password'],
  ['Grønalíð Sparikassi', 'pinCode'],
  ['Havtindur Banki', 'mobileCode'],
];

const createProvider =
  (market: TinkMarket, currency: CurrencyCode) =>
  ([name, form]: Bank, index: number): TinkProvider =>
    tinkProviderStub({
      ...signInForms[form],
      name: `${market.toLowerCase()}-${index}-${form.toLowerCase()}`,
      displayName: name,
      financialInstitutionId: `${market}-${index}`,
      financialInstitutionName: name,
      market,
      currency,
    });

/** The banks of all countries: the app shows those of one. */
export const providers: readonly TinkProvider[] = [
  ...listTinkProvidersResponseStub().providers,
  ...norwegianBanks.map(createProvider(TinkMarket.NO, CurrencyCode.NOK)),
  ...swedishBanks.map(createProvider(TinkMarket.SE, CurrencyCode.SEK)),
  ...faroeseBanks.map(createProvider(TinkMarket.FO, CurrencyCode.DKK)),
];

export const findProvider = (providerName: string) =>
  providers.find(({ name }) => name === providerName);

/** Banks with the same login form behave alike, so that a visitor can see every case. */
export const hasForm = (providerName: string, form: SignInFormName) =>
  findProvider(providerName)?.fields === signInForms[form].fields;
