import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { BANK_HOST } from '~/mocks/dataContext/demoHosts';

/** What the home screen's modules say. Which of them are shown, and where, the screen decides. */
export const ModulesMock = [
  {
    type: 'PSD2Nav',
    textHeader: 'Konti i andre banker',
    textBody: 'Saml dit overblik: se også dine konti i andre banker her.',
    textButton: 'Tilføj konti',
  },
  {
    type: 'PaymentCard',
    textHeader: 'Mine kort',
    showAllButton: 'Vis alle',
    noCardsLabel: 'Du har ingen kort',
  },
  {
    type: 'PromotionInfo',
    textHeader: 'Udvalgt til dig',
    textBody: 'Dette indhold er valgt til dig af Dynamic Yield.',
    textButton: 'Læs mere',
    linkUrl: `${BANK_HOST}/privat/opsparing/?gclid=demo`,
  },
  {
    type: 'Advisor',
    textHeader: 'Kontakt banken',
    phone: 'Telefon',
    email: 'E-mail',
    messageAction: 'Skriv besked',
    phoneCallAction: 'Ring op',
    noAdvisorPlaceholder: 'Du har ikke en fast rådgiver. Kontakt din afdeling.',
    accessibilityLabelAvatarAltText: 'Billede af din rådgiver',
  },
  {
    type: 'CurrencyConverter',
    textHeader: 'Valutaberegner',
    currencyPreviews: [
      { countryCode: Country.DK, currency: CurrencyCode.DKK },
      { countryCode: Country.EU, currency: CurrencyCode.EUR },
      { countryCode: Country.SE, currency: CurrencyCode.SEK },
      { countryCode: Country.NO, currency: CurrencyCode.NOK },
      { countryCode: Country.US, currency: CurrencyCode.USD },
      { countryCode: Country.GB, currency: CurrencyCode.GBP },
      { countryCode: Country.AU, currency: CurrencyCode.AUD },
      { countryCode: Country.CH, currency: CurrencyCode.CHF },
    ],
  },
];
