/*
 * Selects the settlement amount and expiration date field configurations for the calculation
 * option scene and asserts that both exist, so the views can read them without null checks.
 */
import { assertExistsAll } from '~/base/assertExists';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

export const useMandatoryFormFields = () => {
  const { settlementAmount, expirationDate } = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.CALCULATE_LOAN_PLAN_OPTION,
  );
  return assertExistsAll({ settlementAmount, expirationDate });
};
