import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { createContacts } from '../createContacts';
import { DemoAccount, type DemoCustomer } from '../DemoCustomer';

const contact = createContacts(Country.NO);

export const norwegianCustomer: DemoCustomer = {
  currency: CurrencyCode.NOK,
  fullName: 'Ingrid Haugestad',
  email: 'ingrid.haugestad@example.com',
  mobileNumber: { number: '40123456', countryCode: Country.NO, countryPrefix: '47' },
  addressLines: ['Bjørkeveien 14', '2609 Lillehammer'],
  partnerName: 'Sverre Haugestad',
  companyNames: ['Haugestad Keramikk AS', 'Fjordnes Båtbyggeri ANS'],
  accountNames: {
    [DemoAccount.SALARY]: 'Lønnskonto',
    [DemoAccount.BILLS]: 'Regningskonto',
    [DemoAccount.GROCERIES]: 'Matkonto',
    [DemoAccount.SAVINGS]: 'Sparekonto',
    [DemoAccount.HOLIDAY]: 'Feriekonto',
    [DemoAccount.CHILD]: 'Sparekonto Frøya',
    [DemoAccount.CREDIT]: 'Kontokreditt',
    [DemoAccount.LOAN]: 'Billån',
    [DemoAccount.PARTNER_SALARY]: 'Sverres lønnskonto',
    [DemoAccount.PARTNER_SAVINGS]: 'Sverres sparekonto',
    [DemoAccount.COMPANY]: 'Driftskonto',
    [DemoAccount.COMPANY_TAX]: 'Skattetrekkskonto',
    [DemoAccount.SECOND_COMPANY]: 'Driftskonto verft',
    [DemoAccount.SECOND_COMPANY_SAVINGS]: 'Bufferkonto verft',
  },
  contacts: {
    employer: contact('Granli Arkitekter AS', 'Storgata 7', '2615 Lillehammer', '9710', 120_471),
    partnerEmployer: contact('Steinvang skole', 'Skolegata 3', '2609 Lillehammer', '9711', 301_159),
    landlord: contact('Verkstedhuset Engtunet', 'Engveien 1', '2609 Lillehammer', '9712', 447_125),
    friends: [
      contact('Marit Solbakken', 'Roseveien 18', '2317 Hamar', '9713', 618_203),
      contact('Olav Myhre', 'Møllergata 5', '0179 Oslo', '9710', 583_001),
      contact('Tuva Nordli', 'Strandgata 96', '5004 Bergen', '9714', 229_044),
    ],
    clients: [
      contact('Kafé Solgløtt AS', 'Søndre gate 21', '2615 Lillehammer', '9713', 176_620),
      contact('Havtind Design AS', 'Vestre gate 60', '7011 Trondheim', '9714', 409_185),
    ],
  },
  creditors: {
    electricity: 'Eikelys Kraft',
    phone: 'Fyrlykt Nett',
    insurance: 'Vestklippe Forsikring',
    gym: 'Trim og Puls',
    union: 'Arkitektenes Forening',
  },
  shops: [
    {
      name: 'Kolonial Hansen',
      city: 'Lillehammer',
      categoryCode: '5411',
      lowest: 65,
      highest: 890,
    },
    {
      name: 'Solgløtt Bakeri',
      city: 'Lillehammer',
      categoryCode: '5462',
      lowest: 39,
      highest: 190,
    },
    {
      name: 'Fjordnes Apotek',
      city: 'Lillehammer',
      categoryCode: '5912',
      lowest: 49,
      highest: 340,
    },
    { name: 'Bok og Papir', city: 'Hamar', categoryCode: '5942', lowest: 79, highest: 449 },
    { name: 'Bakketopp Bensin', city: 'Gjøvik', categoryCode: '5541', lowest: 350, highest: 880 },
    { name: 'Restaurant Havtind', city: 'Oslo', categoryCode: '5812', lowest: 260, highest: 1290 },
    { name: 'Månedal Sko', city: 'Hamar', categoryCode: '5661', lowest: 399, highest: 1500 },
  ],
  texts: {
    salary: 'Lønn',
    rent: 'Leie av verksted',
    toBills: 'Til faste utgifter',
    toGroceries: 'Til mat',
    toSavings: 'Til sparing',
    toCredit: 'Avdrag på kontokreditt',
    pocketMoney: 'Ukepenger',
    dentist: 'Tannlege',
    holidayHome: 'Hytteleie',
    wages: 'Lønninger',
    hotel: 'Hotell',
    tax: 'Skattetrekk',
    invoice: 'Faktura',
    collectedBills: 'Samlet betaling',
    interest: 'Renter',
  },
};
