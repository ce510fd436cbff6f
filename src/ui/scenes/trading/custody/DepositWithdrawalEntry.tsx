import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useHasRole } from '~/api/queries/users/useHasRole';
import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { type CustodyAccount, CustodyAccountTypeId } from '~/api/types/custody';
import { Role } from '~/api/types/users';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { QuickAccessOverlayActions } from '~/core/appStatus/quickAccessOverlayReducer';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { useDashboardTabBarProps } from '~/ui/components/tab-bar/tabBarMeasures';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

const fundedAccountTypes: readonly (CustodyAccountTypeId | undefined)[] = [
  CustodyAccountTypeId.DEPOT,
  CustodyAccountTypeId.ISK,
  CustodyAccountTypeId.NET_DEPOT,
];

type Props = { show: boolean; custodyAccount: CustodyAccount };

const DepositWithdrawalButton = ({
  show,
  custodyAccount,
  softMount,
}: Props & { softMount: boolean }) => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.DEPOSIT_WITHDRAWAL);
  const { navigateOverlayRequest } = useAppNavigation();
  const { tabBarSafeHeight } = useDashboardTabBarProps();
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      // The change of screens shows the other button first.
      const frame = requestAnimationFrame(() => dispatch(QuickAccessOverlayActions.hide()));
      return () => cancelAnimationFrame(frame);
    }, [dispatch]),
  );
  return (
    <TransitionFade
      show={show}
      softMount={softMount}
      durationOut={100}
      style={{ position: 'absolute', alignSelf: 'center', bottom: tabBarSafeHeight + 18 }}
    >
      <ButtonPlain
        title={labels.sceneTitle}
        type="action"
        elevated
        onPress={() =>
          navigateOverlayRequest(
            SceneProcedures.depositWithdrawalScene({
              custodyAccount,
              currencyCode: CurrencyCode.SEK,
            }),
          )
        }
      />
    </TransitionFade>
  );
};

/** Leads Swedish customers to the money of a custody account, if they may move it. */
export const DepositWithdrawalEntry = (props: Props) => {
  const { custodyAccount } = props;
  const { country } = useIntl();
  const canTransfer = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS_TRANSFER);
  const { hasRole, isLoading } = useHasRole(
    Role.INVESTMENT_UNIVERSE_DEPOSIT_WITHDRAWAL,
    custodyAccount.agreementCombinedKey,
  );
  // It fades in if it comes up later than the screen.
  const [isAwaited] = useState(isLoading);
  const isOffered =
    country === Country.SE &&
    canTransfer &&
    hasRole &&
    fundedAccountTypes.includes(custodyAccount.accountTypeId);
  return isOffered ? <DepositWithdrawalButton {...props} softMount={isAwaited} /> : null;
};
