import { call, put, select } from 'typed-redux-saga';
import { isCoreBankCustomer } from '~/api/queries/users/getRoles';
import { fetchRoles } from '~/api/queries/users/useRoles';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import type { RootState } from '~/app/store/rootReducer';
import {
  PluginFacadeChannelAction,
  type PluginFacadeMessage,
} from '~/core/extensions/createPluginFacade';
import { ExtensionsActions } from '~/core/extensions/extensionsReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';

export function* handlePluginMessage(message: PluginFacadeMessage) {
  switch (message.type) {
    case PluginFacadeChannelAction.SELECT_USER_INFORMATION:
      message.resolve(yield* call(fetchUserInformation));
      break;
    case PluginFacadeChannelAction.IS_CORE_BANK_CUSTOMER:
      message.resolve(isCoreBankCustomer(yield* call(fetchRoles)));
      break;
    case PluginFacadeChannelAction.SELECT_CUSTOMER_SETTINGS:
      message.resolve(yield* select((state: RootState) => state.customerSettings));
      break;
    case PluginFacadeChannelAction.SHOW_NOTIFICATION:
      yield* put(ExtensionsActions.showNotification(message.show));
      break;
    case PluginFacadeChannelAction.GO_BACK:
      yield* put(AppNavigationActions.goBack());
      message.resolve();
      break;
    case PluginFacadeChannelAction.NAVIGATE:
      yield* put(AppNavigationActions.navigateRequest(message.config));
      message.resolve();
      break;
    case PluginFacadeChannelAction.NAVIGATE_OVERLAY:
      yield* put(AppNavigationActions.navigateOverlayRequest(message.config));
      message.resolve();
      break;
    case PluginFacadeChannelAction.NAVIGATE_PUSH:
      yield* put(AppNavigationActions.navigatePushRequest(message.config));
      message.resolve();
      break;
  }
}
