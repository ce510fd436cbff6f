import type { VyxApiConfig } from '~/api/client/VyxApiConfig';
import type { ApiEnvironmentState } from '~/dev/environments/apiEnvironmentReducer';

type BasePaths = Pick<
  VyxApiConfig,
  | 'ebankEnvironment'
  | 'ebankVerOziEnvironment'
  | 'ebankLoansEnvironment'
  | 'ebankOddEnvironment'
  | 'ebankUsersEnvironment'
>;

/** Where a test environment answers; the services that are not named here keep their own paths. */
export const getEnvironmentBasePaths = ({
  devEbankEnvironmentEnabled,
  ebankEnvironmentEnabled,
  ebankEnvironmentVersion,
  ebankVerOziEnvironmentVersion,
}: ApiEnvironmentState['vyx']): BasePaths => {
  if (!devEbankEnvironmentEnabled && !ebankEnvironmentEnabled) {
    return {};
  }
  const suffix = devEbankEnvironmentEnabled ? '-dev' : '';
  const tarn = `/api/tarn${suffix}`;
  return {
    ebankEnvironment: `${tarn}/ebanking/${ebankEnvironmentVersion || 'v2'}`,
    ebankVerOziEnvironment: `/api/verozi/ebanking${suffix}/${ebankVerOziEnvironmentVersion || 'v1'}`,
    ebankLoansEnvironment: `${tarn}/ebanking-loans/v1`,
    ebankOddEnvironment: `${tarn}/ebanking-ongoing-due-diligence/v1`,
    ebankUsersEnvironment: `${tarn}/ebanking-users/v1`,
  };
};
