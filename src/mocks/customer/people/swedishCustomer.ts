import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { createContacts } from '../createContacts';
import { DemoAccount, type DemoCustomer } from '../DemoCustomer';

const contact = createContacts(Country.SE);

export const swedishCustomer: DemoCustomer = {
  currency: CurrencyCode.SEK,
  fullName: 'Elsa Björkdal',
  email: 'elsa.bjorkdal@example.com',
  mobileNumber: { number: '701234567', countryCode: Country.SE, countryPrefix: '46' },
  addressLines: ['Lärkvägen 42', '352 31 Växjö'],
  partnerName: 'Gustav Björkdal',
  companyNames: ['Björkdal Keramik AB', 'Fyrkulla Båtbyggeri HB'],
  accountNames: {
    [DemoAccount.SALARY]: 'Lönekonto',
    [DemoAccount.BILLS]: 'Räkningskonto',
    [DemoAccount.GROCERIES]: 'Matkonto',
    [DemoAccount.SAVINGS]: 'Sparkonto',
    [DemoAccount.HOLIDAY]: 'Semesterkonto',
    [DemoAccount.CHILD]: 'Sparkonto Freja',
    [DemoAccount.CREDIT]: 'Kontokredit',
    [DemoAccount.LOAN]: 'Billån',
    [DemoAccount.PARTNER_SALARY]: 'Gustavs lönekonto',
    [DemoAccount.PARTNER_SAVINGS]: 'Gustavs sparkonto',
    [DemoAccount.COMPANY]: 'Företagskonto',
    [DemoAccount.COMPANY_TAX]: 'Momskonto',
    [DemoAccount.SECOND_COMPANY]: 'Företagskonto varv',
    [DemoAccount.SECOND_COMPANY_SAVINGS]: 'Buffertkonto varv',
  },
  contacts: {
    employer: contact('Granlunda Arkitekter AB', 'Hamngatan 7', '352 30 Växjö', '9710', 12_004_718),
    partnerEmployer: contact('Stenvångsskolan', 'Skolgatan 3', '352 35 Växjö', '9711', 30_115_904),
    landlord: contact('Verkstadshuset Ängen', 'Ängsvägen 1', '352 31 Växjö', '9712', 4_471_250),
    friends: [
      contact('Maja Sandgren', 'Rosenvägen 18', '392 31 Kalmar', '9713', 61_820_337),
      contact('Oskar Lindhe', 'Kvarngatan 5', '553 16 Jönköping', '9710', 58_300_126),
      contact('Alva Norrby', 'Strandvägen 96', '371 30 Karlskrona', '9714', 22_904_415),
    ],
    clients: [
      contact('Café Solglimt AB', 'Södra gatan 21', '352 30 Växjö', '9713', 17_662_081),
      contact('Havtorn Form AB', 'Västra gatan 60', '211 22 Malmö', '9714', 40_918_553),
    ],
  },
  creditors: {
    electricity: 'Eklysa Energi',
    phone: 'Fyrkulla Nät',
    insurance: 'Västklint Försäkring',
    gym: 'Motion & Puls',
    union: 'Arkitekternas Förening',
  },
  shops: [
    { name: 'Handlaren på Hörnet', city: 'Växjö', categoryCode: '5411', lowest: 59, highest: 790 },
    { name: 'Solglimts Bageri', city: 'Växjö', categoryCode: '5462', lowest: 35, highest: 180 },
    { name: 'Fyrkulla Apotek', city: 'Växjö', categoryCode: '5912', lowest: 45, highest: 320 },
    { name: 'Bok & Papper', city: 'Kalmar', categoryCode: '5942', lowest: 69, highest: 399 },
    { name: 'Backens Bensin', city: 'Alvesta', categoryCode: '5541', lowest: 300, highest: 780 },
    { name: 'Restaurang Havtorn', city: 'Malmö', categoryCode: '5812', lowest: 210, highest: 1090 },
    { name: 'Månedals Skor', city: 'Jönköping', categoryCode: '5661', lowest: 349, highest: 1300 },
  ],
  texts: {
    salary: 'Lön',
    rent: 'Hyra för verkstad',
    toBills: 'Till fasta utgifter',
    toGroceries: 'Till mat',
    toSavings: 'Till sparande',
    toCredit: 'Amortering på kontokredit',
    pocketMoney: 'Veckopeng',
    dentist: 'Tandläkare',
    holidayHome: 'Stuga',
    wages: 'Löner',
    hotel: 'Hotell',
    tax: 'Moms',
    invoice: 'Faktura',
    collectedBills: 'Samlade betalningar',
    interest: 'Ränta',
  },
};
