import { call, put } from 'typed-redux-saga';
import { endCustomerSession } from '~/api/client/customerSession';
import { queryClient } from '~/api/provider/queryClient';
import { ApiActions } from '~/app/bankConnection/ApiActions';
import { createLogger } from '~/base/createLogger';
import { temporaryFiles } from '~/platform/temporaryFiles/temporaryFiles';

const logger = createLogger('clearFetchedData');

function deleteTemporaryFiles() {
  try {
    temporaryFiles.deleteAll();
  } catch (error) {
    // The login or logout goes on all the same.
    logger.error('Unable to delete temporary files', error);
  }
}

/** Whoever logs in next must find nothing of the former customer, also of calls still under way. */
export function* clearFetchedData() {
  yield* call(deleteTemporaryFiles);
  yield* call(endCustomerSession);
  yield* put(ApiActions.clearCache());
  queryClient.clear();
}
