import {
  type AssentLetter,
  type Term,
  TermCustomerType,
  TermScope,
  TermStatus,
} from '~/api/types/terms';
import { assentLettersListStub } from '~/mocks/stubs/terms/assentLetterStubs';
import { keep } from './keep';

type Mutable<T> = { -readonly [Key in keyof T]: T[Key] };

const createTerm = (
  scope: TermScope,
  termHeader: string,
  termBody: string,
  options?: Partial<Term>,
): Mutable<Term> => ({
  termCombinedKey: `term-${scope}`,
  termHeader,
  termBody,
  termCategory: 'Samtykke',
  termAcceptButtonText: 'Accepter',
  customerType: TermCustomerType.SHARED,
  requireSigning: true,
  status: TermStatus.NEW,
  isMandatory: false,
  scopes: [scope],
  ...options,
});

/** What the customer has agreed to, and could agree to. */
export const getTerms = keep(() => [
  createTerm(
    TermScope.TARN,
    'Vilkår for netbank og app',
    '<p>Vilkårene beskriver, hvordan du bruger banken på nettet, og hvad banken har ansvar for.</p><p>Du finder altid den nyeste udgave her.</p>',
    { status: TermStatus.ACCEPTED, isMandatory: true },
  ),
  createTerm(
    TermScope.PSK,
    'Vis forsikringer fra PSK',
    '<p>Du giver PSK lov til at sende oplysninger om dine forsikringer til banken, så du kan se dem her.</p><p>Banken bruger dem ikke til andet. Du kan altid trække dit samtykke tilbage.</p>',
  ),
  createTerm(
    TermScope.RAVOVUR,
    'Log ind hos Rav Ovur',
    '<p>Du giver banken lov til at fortælle Rav Ovur, hvem du er, så du kan se dine boliglån uden at logge ind igen.</p>',
  ),
  createTerm(
    TermScope.BANKIDSE,
    'BankID',
    '<p>Banken udsteder BankID til dig og registrerer, hvornår det bruges.</p>',
  ),
]);

export const setTermStatus = (termCombinedKey: string, status: TermStatus) => {
  const term = getTerms().find((other) => other.termCombinedKey === termCombinedKey);
  if (term) {
    term.status = status;
  }
};

/** Declarations of consent, for one purpose each. */
export const getAssentLetters = keep((): Mutable<AssentLetter>[] => assentLettersListStub());
