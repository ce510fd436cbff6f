import { useSelector } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { SceneType } from '~/content/dataContext/SceneType';

/** Labels and rules of the fields in which a receiver is typed. */
export const useAccountNumberMandatoryFields = () =>
  useSelector((state: RootState) =>
    dataContextSelector.mandatoryFieldsByType(state, SceneType.ACCOUNT_NUMBER),
  );
