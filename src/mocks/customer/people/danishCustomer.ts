import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { MOCK_USER_INFORMATION_FULL_NAME } from '~/mocks/stubs/agreements/mockAgreements';
import { createContacts } from '../createContacts';
import { DemoAccount, type DemoCustomer } from '../DemoCustomer';

const contact = createContacts(Country.DK);

export const danishCustomer: DemoCustomer = {
  currency: CurrencyCode.DKK,
  fullName: MOCK_USER_INFORMATION_FULL_NAME,
  email: 'karen.birkedal@example.com',
  mobileNumber: { number: '20123456', countryCode: Country.DK, countryPrefix: '45' },
  addressLines: ['Lærkevej 42', '8600 Silkeborg'],
  partnerName: 'Asger Birkedal',
  companyNames: ['Birkedal Keramik ApS', 'Fyrkilde Bådebyg I/S'],
  accountNames: {
    [DemoAccount.SALARY]: 'Lønkonto',
    [DemoAccount.BILLS]: 'Budgetkonto',
    [DemoAccount.GROCERIES]: 'Madkonto',
    [DemoAccount.SAVINGS]: 'Opsparing',
    [DemoAccount.HOLIDAY]: 'Feriekonto',
    [DemoAccount.CHILD]: 'Frejas opsparing',
    [DemoAccount.CREDIT]: 'Kassekredit',
    [DemoAccount.LOAN]: 'Billån',
    [DemoAccount.PARTNER_SALARY]: 'Asgers lønkonto',
    [DemoAccount.PARTNER_SAVINGS]: 'Asgers opsparing',
    [DemoAccount.COMPANY]: 'Driftskonto',
    [DemoAccount.COMPANY_TAX]: 'Momskonto',
    [DemoAccount.SECOND_COMPANY]: 'Driftskonto værft',
    [DemoAccount.SECOND_COMPANY_SAVINGS]: 'Reservekonto værft',
  },
  contacts: {
    employer: contact(
      'Granlund Arkitekter A/S',
      'Havnegade 7',
      '8000 Aarhus C',
      '9710',
      12_004_718,
    ),
    partnerEmployer: contact('Stenvang Skole', 'Skolegade 3', '8600 Silkeborg', '9711', 30_115_904),
    landlord: contact(
      'Værkstedshuset Engdraget',
      'Engdraget 1',
      '8600 Silkeborg',
      '9712',
      4_471_250,
    ),
    friends: [
      contact('Mette Kjær', 'Rosenvej 18', '8900 Randers', '9713', 61_820_337),
      contact('Søren Holm', 'Møllegade 5', '7400 Herning', '9710', 58_300_126),
      contact('Ida Nørgaard', 'Strandvejen 96', '5700 Svendborg', '9714', 22_904_415),
    ],
    clients: [
      contact('Café Solgry ApS', 'Søndergade 21', '8600 Silkeborg', '9713', 17_662_081),
      contact('Havtorn Design A/S', 'Vestergade 60', '5000 Odense C', '9714', 40_918_553),
    ],
  },
  creditors: {
    electricity: 'Egelys Energi',
    phone: 'Fyrkilde Net',
    insurance: 'Vesterklint Forsikring',
    gym: 'Motion & Puls',
    union: 'Arkitekternes Forening',
  },
  shops: [
    { name: 'Købmand Friis', city: 'Silkeborg', categoryCode: '5411', lowest: 48, highest: 640 },
    { name: 'Solgry Bageri', city: 'Silkeborg', categoryCode: '5462', lowest: 28, highest: 145 },
    { name: 'Månedal Apotek', city: 'Silkeborg', categoryCode: '5912', lowest: 39, highest: 280 },
    { name: 'Bog & Papir', city: 'Aarhus', categoryCode: '5942', lowest: 60, highest: 350 },
    { name: 'Klitbakke Benzin', city: 'Horsens', categoryCode: '5541', lowest: 250, highest: 620 },
    { name: 'Restaurant Havtorn', city: 'Aarhus', categoryCode: '5812', lowest: 180, highest: 890 },
    { name: 'Månedal Sko', city: 'Viborg', categoryCode: '5661', lowest: 299, highest: 1100 },
  ],
  texts: {
    salary: 'Løn',
    rent: 'Leje af værksted',
    toBills: 'Til faste udgifter',
    toGroceries: 'Til mad',
    toSavings: 'Til opsparing',
    toCredit: 'Afdrag på kassekredit',
    pocketMoney: 'Lommepenge',
    dentist: 'Tandlæge',
    holidayHome: 'Sommerhus',
    wages: 'Lønninger',
    hotel: 'Hotel',
    tax: 'Moms',
    invoice: 'Faktura',
    collectedBills: 'Budgetbetalinger',
    interest: 'Rente',
  },
};
