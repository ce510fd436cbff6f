import { useCallback } from 'react';
import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { ErrorCodeType } from '~/content/dataContext/ErrorLabel';

/** Finds the bank's own words for an error code. */
export const useLookupErrorLabel = () => {
  const labels = useSelector(dataContextSelector.errorLabels);
  // Screens name this function as a dependency of effects, also where the compiler doesn't run.
  return useCallback(
    (wantedCode: string, wantedType: ErrorCodeType = ErrorCodeType.VyxApiErrorCode) =>
      labels.find(({ code, type }) => code === wantedCode && type === wantedType),
    [labels],
  );
};
