import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of what the customer agrees on with a creditor that collects its bills. */
export const usePaymentAgreementAvtaleGiroMandatoryFormFields = () =>
  useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.PAYMENT_AGREEMENT_AVTALE_GIRO_CREATE_EDIT,
  );
