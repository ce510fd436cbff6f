import { useSelector } from 'react-redux';
import { companySelectorSelector } from './companySelectorReducer';
import { segmentFromAccountHolders } from './segmentFromAccountHolders';

export const useSegment = () =>
  segmentFromAccountHolders(useSelector(companySelectorSelector.selectedAccountHolders));
