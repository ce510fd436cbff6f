import { Country } from '~/api/types/Country';
import { type DemoCountry, getDemoCountry } from '../demoCountry';

type PaperTexts = {
  readonly kitchenLoan: string;
  readonly pledge: string;
  readonly onlineBank: string;
  readonly yearlyStatement: string;
  readonly interestChange: string;
  readonly cardTerms: string;
  readonly collectedBills: string;
  readonly custodyAgreement: string;
  readonly accountAgreement: string;
  readonly cardAgreement: string;
};

const danish: PaperTexts = {
  kitchenLoan: 'Låneaftale, nyt køkken',
  pledge: 'Pantebrev, Lærkevej 42',
  onlineBank: 'Aftale om netbank',
  yearlyStatement: 'Årsopgørelse',
  interestChange: 'Ændring af renter',
  cardTerms: 'Regler for kort',
  collectedBills: 'Betalingsoversigt',
  custodyAgreement: 'Depotaftale',
  accountAgreement: 'Aftale om konto',
  cardAgreement: 'Aftale om kort',
};

const faroese: PaperTexts = {
  kitchenLoan: 'Lánsavtala, nýggjur køkur',
  pledge: 'Veðbræv',
  onlineBank: 'Avtala um netbanka',
  yearlyStatement: 'Ársuppgerð',
  interestChange: 'Broyting av rentum',
  cardTerms: 'Treytir fyri kort',
  collectedBills: 'Gjaldsyvirlit',
  custodyAgreement: 'Goymsluavtala',
  accountAgreement: 'Avtala um konto',
  cardAgreement: 'Avtala um kort',
};

const norwegian: PaperTexts = {
  kitchenLoan: 'Låneavtale, nytt kjøkken',
  pledge: 'Pantedokument',
  onlineBank: 'Avtale om nettbank',
  yearlyStatement: 'Årsoppgave',
  interestChange: 'Endring av renter',
  cardTerms: 'Vilkår for kort',
  collectedBills: 'Betalingsoversikt',
  custodyAgreement: 'Depotavtale',
  accountAgreement: 'Avtale om konto',
  cardAgreement: 'Avtale om kort',
};

const swedish: PaperTexts = {
  kitchenLoan: 'Låneavtal, nytt kök',
  pledge: 'Pantbrev',
  onlineBank: 'Avtal om internetbank',
  yearlyStatement: 'Årsbesked',
  interestChange: 'Ändring av räntor',
  cardTerms: 'Villkor för kort',
  collectedBills: 'Betalningsöversikt',
  custodyAgreement: 'Depåavtal',
  accountAgreement: 'Avtal om konto',
  cardAgreement: 'Avtal om kort',
};

const texts: Record<DemoCountry, PaperTexts> = {
  [Country.DK]: danish,
  [Country.FO]: faroese,
  [Country.NO]: norwegian,
  [Country.SE]: swedish,
};

export const getPaperTexts = () => texts[getDemoCountry()];
