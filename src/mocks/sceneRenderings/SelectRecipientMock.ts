import { GiroSystemTypeSE } from '~/api/types/enums';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  field,
  maxLength,
  minLength,
  onlyDigits,
  required,
} from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

const mandatory = required('Required');

export const SelectRecipientMockDK: SceneRendering = {
  id: 'SELECT_RECIPIENT',
  type: SceneType.SELECT_RECIPIENT,
  contextModel: {
    accountTabTitle: 'Konto',
    paymentSlipTabTitle: 'Indbetalingskort',
    tabInternalPayment: 'Overfør',
    tabGiroNorwegianPayment: 'Betal',
    tabGiroSwedishPayment: 'Betalning',
    tabForeignPayment: 'Udland',
    norwegianGiroSubmitButtonTitle: 'Anvend',
    norwegianGiroCreateReceiverButtonTitle: 'Gem modtager',
    swedishBankgiroSubmitButtonTitle: 'Bankgiro',
    swedishPostgiroSubmitButtonTitle: 'Plusgiro',
    sceneTitle: 'Vælg modtager',
    enterAccountNumberText: 'Indtast kontonummer',
    receiversTitle: 'Andre konti',
    receiversLoadErrorMessage: 'De gemte modtagere kunne ikke hentes',
    receiversShowAllLabel: 'Vis alle',
    myAccountsTitle: 'Mine konti',
    clearingNumberLabel: 'Reg nr.',
    accountNumberLabel: 'Kontonr.',
    accountNameLabel: 'Modtager',
    paymentSlipCardLabel: 'Kortnummer',
    paymentSlipCodeLabel: 'Kodelinje',
    paymentSlipSubmitTitle: 'Anvend',
    paymentSlipCardTypeSelectSceneTitle: 'Vælg kortnummer',
    giroCreditorInvalidLabel: 'Forkert kreditornummer',
    giroCreditorMinLengthLabel: 'Kreditor nr. skal minimum være {{number}} tegn',
    giroCreditorMaxLengthLabel: 'Kreditor nr. må maks være {{number}} tegn',
    giroDebitorInvalidLabel: 'Forkert debitornummer',
    giroDebitorMaxLengthLabel: 'Debitor nr. må maks være {{number}} tegn',
    mandatoryFormFields: {
      debitor: field(
        'Debitor',
        required('Debtor number required'),
        onlyDigits('Only numbers allowed'),
      ),
      creditor: field(
        'Giro number',
        required('Giro number required'),
        onlyDigits('Only numbers allowed'),
      ),
      date: field('Date', mandatory),
      ownText: field('Own text', maxLength(30, 'Maximum 30 characters')),
      bankGiroSe: field(
        'Gironummer',
        mandatory,
        onlyDigits('Only numbers allowed', 2),
        minLength(7, 'Min length is 7 characters'),
        maxLength(8, 'Maximum length is 8 characters', 4),
      ),
      plusGiroSe: field(
        'Gironummer',
        mandatory,
        onlyDigits('Only numbers allowed', 2),
        minLength(2, 'Min length is 2 characters'),
        maxLength(8, 'Maximum length is 8 characters', 4),
      ),
    },
    swedishGiroSystemTypeConfig: {
      options: [GiroSystemTypeSE.BANKGIRO, GiroSystemTypeSE.PLUSGIRO],
      defaultType: GiroSystemTypeSE.BANKGIRO,
    },
  },
  ...unusedSections,
};
export const SelectRecipientMockFO = SelectRecipientMockDK;

export const SelectRecipientMockNO: SceneRendering = {
  ...SelectRecipientMockDK,
  contextModel: {
    ...SelectRecipientMockDK.contextModel,
    accountTabTitle: 'Overføring',
    tabGiroNorwegianPayment: 'Betaling',
    norwegianGiroSubmitButtonTitle: 'Bruk',
    accountNameLabel: 'Modtaker',
  },
};

export const SelectRecipientMockSE = SelectRecipientMockDK;
