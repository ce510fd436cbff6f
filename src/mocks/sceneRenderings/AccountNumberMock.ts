/*
 * Describes the form for entering a receiver's account, pairing each input with its label,
 * validation rules and error texts. The rules are created by the form kit helpers when the module
 * loads, and the result is shared by four exports.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import {
  field,
  fixedLength,
  maxLength,
  minLength,
  onlyDigits,
  required,
} from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The id is a literal of its own, so changing the SceneType member does not change it. Clearing
 * numbers are fixed at 4 digits, while account numbers may have up to 10. The giro field combines
 * a minimum and a maximum of 11, so 11 digits satisfy both, 10 fall short and 12 exceed the limit.
 */
export const AccountNumberMockDK: SceneRendering = {
  id: 'ACCOUNT_NUMBER_INPUT',
  type: SceneType.ACCOUNT_NUMBER,
  contextModel: {
    sceneTitle: 'Indtast kontonummer',
    submitText: 'Anvend',
    unknownClearingNumberError: 'Registreringsnummeret findes ikke',
    createReceiverButtonTitle: 'Gem modtager',
    saveReceiverLabel: 'Gem modtager',
    mandatoryFormFields: {
      name: field('Navn', required('Navn skal udfyldes')),
      accountNumber: field(
        'Kontonr.',
        required('Kontonummer skal udfyldes'),
        onlyDigits('Kun tal er tilladt'),
        maxLength(10, 'Kontonummer skal max være 10 cifre'),
      ),
      clearingNumber: field(
        'Reg nr.',
        required('Registreringsnummer skal udfyldes'),
        onlyDigits('Kun tal er tilladt'),
        fixedLength(4, 'Registreringsnummer skal være på 4 cifre'),
      ),
      giroNumberNO: field(
        'Skriv modtaker',
        required('Påkrævet'),
        onlyDigits('Only numbers', 2),
        minLength(11, 'Required length is 11 characters without dots'),
        maxLength(11, 'Required length is 11 characters without dots', 4),
      ),
    },
  },
  ...unusedSections,
};
export const AccountNumberMockFO = AccountNumberMockDK;
export const AccountNumberMockNO = AccountNumberMockDK;
export const AccountNumberMockSE = AccountNumberMockDK;
