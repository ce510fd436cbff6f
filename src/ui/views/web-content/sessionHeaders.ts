import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useAccessTokenRenewer } from '~/api/provider/VyxApiProvider';
import { assertIsDefined, assertTruthy } from '~/base/errors/errors';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { localeSelector } from '~/content/locale/localeReducer';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';

export type WebHeaders = Record<string, string>;

/** Each page begins with a token of its own; until it has come there is none. */
export const useRenewedAccessToken = () => {
  const renewAccessToken = useAccessTokenRenewer();
  const dispatchError = useDispatchError();
  const [accessToken, setAccessToken] = useState<string>();
  useEffect(() => {
    let isShown = true;
    renewAccessToken().then(
      setAccessToken,
      (error: unknown) => isShown && dispatchError(error, NAVIGATE_BACK_ERROR_CONFIG),
    );
    return () => {
      isShown = false;
    };
  }, [renewAccessToken, dispatchError]);
  return accessToken;
};

/** Tell a page of the bank for whom to choose its content, where the bank does that. */
export const useGetDynamicYieldTrackingHeaders = (): WebHeaders | undefined => {
  const isTracked = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PERSONALISATION_TRACKING);
  const { personalisation } = useSelector(dataContextSelector.api);
  if (!isTracked) {
    return undefined;
  }
  const config = personalisation?.enabled ? personalisation : undefined;
  assertIsDefined(
    config,
    'Expected personalisation config to be provided for dynamic yield tracking headers',
  );
  const { dyId, dyjSessionId } = config;
  assertTruthy(
    dyId && dyjSessionId,
    'Expected dyId and dyjSessionId to be configured in the bootstrapping phase of the dynamic yield tracker creator',
  );
  return { _dyid: String(dyId), _dyjsession: String(dyjSessionId) };
};

export const useSharedSessionStateHeaders = (): WebHeaders | undefined => {
  const accessToken = useRenewedAccessToken();
  const trackingHeaders = useGetDynamicYieldTrackingHeaders();
  const language = useSelector(localeSelector.language);
  const holders = useSelector(companySelectorSelector.selectedAccountHolders);
  const [firstHolder] = holders;
  if (!accessToken || !firstHolder) {
    return undefined;
  }
  return {
    AccessToken: accessToken,
    SelectedSelfServiceAgreementKeys: JSON.stringify(holders.map(({ id }) => id)),
    Language: language,
    Segment: firstHolder.type,
    ...trackingHeaders,
  };
};
