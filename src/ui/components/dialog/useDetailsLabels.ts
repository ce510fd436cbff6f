import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';

const builtInLabels = {
  dialogDetailButton: 'Details',
  dialogDetailCopyToClipboardButton: 'Copy to clipboard',
  accessibilityNavigationCloseButton: 'Close',
};

/** A dialog can tell that the bank's texts could not be loaded. */
export const useDetailsLabels = (): Partial<typeof builtInLabels> =>
  useSelector((state: RootState) =>
    dataContextSelector.hasDataContext(state)
      ? dataContextSelector.generalLabels(state)
      : builtInLabels,
  );
