import { useDispatch } from 'react-redux';
import { EnvironmentReducerActions } from '~/dev/environments/apiEnvironmentReducer';
import type { EnvironmentSwitcherFormValues } from './EnvironmentSwitcherFormValues';
import { EnvironmentSwitcherReducerActions } from './environmentSwitcherReducer';
import { toEnvironmentSettings } from './toEnvironmentSettings';

/** Start-up waits for the environment and goes on with it. */
export const useEnvironmentSubmitHandler = (initialValues: EnvironmentSwitcherFormValues) => {
  const dispatch = useDispatch();
  return {
    // The form drops cleared fields, and these count as untouched.
    onSubmitHandler: (values: Partial<EnvironmentSwitcherFormValues>) => {
      const settings = toEnvironmentSettings({ ...initialValues, ...values });
      dispatch(EnvironmentReducerActions.set(settings));
      dispatch(EnvironmentSwitcherReducerActions.close());
    },
  };
};
