import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of the account, the Bankgiro number and the payee number. */
export const usePaymentAgreementAutoGiroMandatoryFormFields = () =>
  useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.PAYMENT_AGREEMENT_AUTO_GIRO_CREATE_EDIT,
  );
