import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { createContacts } from '../createContacts';
import { DemoAccount, type DemoCustomer } from '../DemoCustomer';

const contact = createContacts(Country.FO);

export const faroeseCustomer: DemoCustomer = {
  currency: CurrencyCode.DKK,
  fullName: 'Marjun Lambadal',
  email: 'marjun.lambadal@example.com',
  mobileNumber: { number: '212345', countryCode: Country.FO, countryPrefix: '298' },
  addressLines: ['Heygsvegur 14', '700 Klaksvík'],
  partnerName: 'Jógvan Lambadal',
  companyNames: ['Lambadal Keramikk Sp/f', 'Fyrnes Bátasmiðja'],
  accountNames: {
    [DemoAccount.SALARY]: 'Lønarkonta',
    [DemoAccount.BILLS]: 'Rokningskonta',
    [DemoAccount.GROCERIES]: 'Matkonta',
    [DemoAccount.SAVINGS]: 'Uppsparing',
    [DemoAccount.HOLIDAY]: 'Feriukonta',
    [DemoAccount.CHILD]: 'Uppsparing hjá Freyju',
    [DemoAccount.CREDIT]: 'Kassakreditt',
    [DemoAccount.LOAN]: 'Billán',
    [DemoAccount.PARTNER_SALARY]: 'Lønarkonta hjá Jógvani',
    [DemoAccount.PARTNER_SAVINGS]: 'Uppsparing hjá Jógvani',
    [DemoAccount.COMPANY]: 'Rakstrarkonta',
    [DemoAccount.COMPANY_TAX]: 'MVG-konta',
    [DemoAccount.SECOND_COMPANY]: 'Rakstrarkonta smiðja',
    [DemoAccount.SECOND_COMPANY_SAVINGS]: 'Uppsparing smiðja',
  },
  contacts: {
    employer: contact(
      'Grønalíð Arkitektar Sp/f',
      'Havnargøta 7',
      '100 Tórshavn',
      '9710',
      12_004_718,
    ),
    partnerEmployer: contact('Skúlin við Ánna', 'Skúlavegur 3', '700 Klaksvík', '9711', 30_115_904),
    landlord: contact(
      'Verkstaðshúsið Eingjatún',
      'Eingjavegur 1',
      '700 Klaksvík',
      '9712',
      4_471_250,
    ),
    friends: [
      contact('Barba Heinesdal', 'Rósuvegur 18', '600 Saltangará', '9713', 61_820_337),
      contact('Høgni Norðheim', 'Kvørnargøta 5', '100 Tórshavn', '9710', 58_300_126),
      contact('Rannvá Sandalíð', 'Strandvegur 96', '800 Tvøroyri', '9714', 22_904_415),
    ],
    clients: [
      contact('Kaffistovan Sólglottin', 'Suðurgøta 21', '700 Klaksvík', '9713', 17_662_081),
      contact('Havtindur Sniðgeving', 'Vesturgøta 60', '100 Tórshavn', '9714', 40_918_553),
    ],
  },
  creditors: {
    electricity: 'Ljósavirkið',
    phone: 'Fyrnes Net',
    insurance: 'Vesturbjarg Trygging',
    gym: 'Venjing og Pulsur',
    union: 'Felag Arkitekta',
  },
  shops: [
    { name: 'Matvøruhandilin', city: 'Klaksvík', categoryCode: '5411', lowest: 55, highest: 720 },
    { name: 'Sólglotts Bakarí', city: 'Klaksvík', categoryCode: '5462', lowest: 30, highest: 160 },
    { name: 'Fyrnes Apotek', city: 'Klaksvík', categoryCode: '5912', lowest: 42, highest: 300 },
    { name: 'Bók og Pappír', city: 'Tórshavn', categoryCode: '5942', lowest: 65, highest: 380 },
    { name: 'Brekkan Bensin', city: 'Leirvík', categoryCode: '5541', lowest: 260, highest: 650 },
    {
      name: 'Matstovan Havtindur',
      city: 'Tórshavn',
      categoryCode: '5812',
      lowest: 190,
      highest: 950,
    },
    { name: 'Skógvabúðin', city: 'Tórshavn', categoryCode: '5661', lowest: 299, highest: 1200 },
  ],
  texts: {
    salary: 'Løn',
    rent: 'Leiga av verkstaði',
    toBills: 'Til fastar útreiðslur',
    toGroceries: 'Til mat',
    toSavings: 'Til uppsparing',
    toCredit: 'Avdráttur av kassakreditti',
    pocketMoney: 'Lummapengar',
    dentist: 'Tannlækni',
    holidayHome: 'Summarhús',
    wages: 'Lønir',
    hotel: 'Hotell',
    tax: 'MVG',
    invoice: 'Faktura',
    collectedBills: 'Savnað gjalding',
    interest: 'Renta',
  },
};
