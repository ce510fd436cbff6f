import { useSelector } from '~/base/appStoreHooks';
import { companySelectorSelector } from './companySelectorReducer';
import { segmentFromAccountHolders } from './segmentFromAccountHolders';

export const useSegment = () =>
  segmentFromAccountHolders(useSelector(companySelectorSelector.selectedAccountHolders));
