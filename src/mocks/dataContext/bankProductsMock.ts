import { type BankProduct, BankProductCategory } from '~/content/dataContext/BankProduct';
import { BANK_HOST } from './demoHosts';

/** The back end lists card types under these names; a card without a product is not offered. */
export type CardProductName =
  'Visa Classic' | 'Visa Debet current' | 'Mastercard Debet' | 'Mastercard Gold';

const createAccountProduct = (
  title: string,
  productCode: string,
  description: string,
): BankProduct => ({
  category: BankProductCategory.ACCOUNT,
  title,
  cta: title,
  description,
  documentBundleName: 'New Deposit Account',
  productCode,
  productPageLink: `${BANK_HOST}/konti/${productCode.slice(0, 2)}`,
});

const createCardProduct = (cardElementName: CardProductName, description: string): BankProduct => ({
  category: BankProductCategory.CARD,
  title: cardElementName,
  cardElementName,
  description,
  documentBundleName: 'OrderCardDocumentNO',
});

export const bankProductsMock: BankProduct[] = [
  createAccountProduct(
    'Forbrugskonto 0%',
    'ad-----',
    'Kontoen til hverdagens ind- og udbetalinger. Du hæver kontanter gratis i alle vores automater.',
  ),
  createAccountProduct(
    'Madkonto 5%',
    'ce-----',
    'Hold styr på familiens indkøb. Kontoen har sit eget kort, og du hæver kontanter gratis.',
  ),
  createAccountProduct(
    'Budgetkonto 15%',
    'df-----',
    'Saml de faste udgifter ét sted, og fordel dem over året. Du hæver kontanter gratis.',
  ),
  createCardProduct(
    'Visa Classic',
    'Kan brukes i butikker, på nett og i minibanker over hele verden. Kortet er gyldig i tre år og kan bestilles fra du er 18 år.',
  ),
  createCardProduct(
    'Visa Debet current',
    'For deg som har fylt 13 år. Du kan betale kontaktløst og handle på nett.',
  ),
  createCardProduct(
    'Mastercard Debet',
    'For deg som har fylt 15 år. Du kan betale kontaktløst og handle på nett i hele verden.',
  ),
  createCardProduct(
    'Mastercard Gold',
    'For deg som har fylt 18 år. Du kan betale kontaktløst, handle på nett og er forsikret på reisen.',
  ),
];
