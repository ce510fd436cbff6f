import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useAppNavigation } from './useAppNavigation';

/** Leaves the screen that uses it, also if the customer has opened another one over it meanwhile. */
export const useLeaveScene = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { navigateGoBack, navigationDispatch } = useAppNavigation();
  return () => {
    const routes = navigation.getState()?.routes ?? [];
    const count = routes.length - routes.findIndex((route) => route.key === key);
    if (count > 1 && count <= routes.length) {
      navigationDispatch(StackActions.pop(count));
    } else {
      navigateGoBack();
    }
  };
};
