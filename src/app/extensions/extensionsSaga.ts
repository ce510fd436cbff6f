import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { channel as createChannel, type Task } from 'redux-saga';
import { call, fork, put, take, takeLatest } from 'typed-redux-saga';
import { createLogger } from '~/base/createLogger';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { createPluginFacade, type PluginFacadeMessage } from '~/core/extensions/createPluginFacade';
import { ExtensionsSagaAction } from '~/core/extensions/ExtensionsSagaAction';
import { registerExtension } from '~/core/extensions/extensionRegistry';
import { type PluginConfig, StateProvider } from '~/core/extensions/StateProvider';
import { composeEnhancers } from './composeEnhancers';
import { extensionList } from './extensionList';
import { handlePluginMessage } from './handlePluginMessage';

const logger = createLogger('extensionsSaga');

function* reportPluginFailure(rootRoutine: Task) {
  try {
    yield* call([rootRoutine, rootRoutine.toPromise]);
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error);
    yield* put(ErrorHandlerActions.throwError(new Error(`Plugin saga error: ${reason}`)));
  } finally {
    // The app's routines have been cancelled: their next start makes a new store for the plug-in.
    rootRoutine.cancel();
  }
}

function* watchPluginMessages(messages: ReturnType<typeof createChannel<PluginFacadeMessage>>) {
  while (true) {
    const message = yield* take(messages);
    try {
      yield* call(handlePluginMessage, message);
    } catch (error) {
      // A plug-in's question that can't be answered must not end the app's routines.
      yield* put(ErrorHandlerActions.throwError(error, SUPPRESS_ERROR_CONFIG));
      if ('resolve' in message) {
        message.resolve(Promise.reject(error) as never);
      }
    }
  }
}

function* startPlugin({ reducer, rootSaga }: NonNullable<typeof extensionList.storeConfig>) {
  logger.log('Setting up plugin store');
  const runner = createSagaMiddleware({ onError: () => {} });
  const store = createStore(reducer, composeEnhancers('Plugin')(applyMiddleware(runner)));
  const messages = createChannel<PluginFacadeMessage>();
  const pluginConfig: PluginConfig = { facade: createPluginFacade(messages.put), store };
  const rootRoutine = runner.run(rootSaga, pluginConfig);
  yield* fork(reportPluginFailure, rootRoutine);
  StateProvider.pluginConfig = pluginConfig;
  yield* fork(watchPluginMessages, messages);
  yield* takeLatest(
    ExtensionsSagaAction.DISPATCH_PLUGIN_ACTION,
    ({ action }: ReturnType<typeof ExtensionsSagaAction.dispatchPluginAction>) => {
      store.dispatch(action);
    },
  );
}

/** Registers what the build plugs in; the navigators are drawn after it. */
export default function* extensionsSaga() {
  const { extensions, storeConfig, initialize } = extensionList;
  logger.log(`Found ${extensions.length} extension(s)`);
  extensions.forEach(registerExtension);
  if (storeConfig) {
    yield* startPlugin(storeConfig);
  }
  if (initialize) {
    try {
      yield* call(initialize);
    } catch (error) {
      // Without navigators the customer couldn't even log in.
      yield* put(ErrorHandlerActions.throwError(error));
    }
  }
  yield* put(AppStatusActions.readyNavigationState());
}
