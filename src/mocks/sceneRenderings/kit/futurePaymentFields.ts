import { field, maxLength, minValue, required } from './formFields';

export const mandatoryRule = required('Påkrævet');

/** The fields that the forms for changing a future payment have in common. */
export const futurePaymentFields = {
  amount: field('Beløb', mandatoryRule, minValue(0.01, 'Beløbet skal være større end 0')),
  fromAccount: field('Fra konto', mandatoryRule),
  transferDate: field('Overførselsdato', mandatoryRule),
  transactionNoteReceiver: field(
    'Tekst til modtager',
    maxLength(20, 'Tekst må max være på 20 tegn'),
  ),
  transactionNoteSender: field(
    'Tekst på egen konto',
    maxLength(30, 'Tekst må max være på 30 tegn'),
  ),
};
