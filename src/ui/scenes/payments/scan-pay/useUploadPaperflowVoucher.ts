import { UploadPaperflowVoucherSagaSagaActions } from '~/api/requests/scanAndPay/uploadPaperflowVoucherSaga';
import { assertExists } from '~/base/assertExists';
import { NAVIGATE_BACK_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useRequest } from '~/core/requests/useRequest';
import { useFetchPaperflowEnrolmentsForSelectedAgreements } from '~/ui/scenes/payments/shared/paperflowEnrolments';

/** Sends the picture of a bill to the service that reads it. */
export const useUploadPaperflowVoucher = () => {
  const fetchEnrolments = useFetchPaperflowEnrolmentsForSelectedAgreements();
  const dispatchError = useDispatchError();
  const isOpen = useIsSceneOpen();
  // The customer may have left meanwhile: they hear of the failure, and stay where they are.
  const getErrorConfig = () => (isOpen() ? NAVIGATE_BACK_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG);
  const { request, loading } = useRequest(
    UploadPaperflowVoucherSagaSagaActions.uploadPaperflowVoucherRequest,
    getErrorConfig,
  );

  const findOrganization = async () => {
    try {
      const [enrolment] = await fetchEnrolments();
      return assertExists(enrolment?.organizationID, 'Unable to obtain PaperFlow organization ID');
    } catch (error) {
      dispatchError(error, getErrorConfig);
      throw error;
    }
  };

  const upload = async (voucher_data: string) => {
    await request({ organizationId: await findOrganization(), voucher_data });
  };
  return { upload, loading };
};
