import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { TabButton } from '~/ui/components/buttons/TabButton';
import { HeaderCloserFade } from '~/ui/components/headers/HeaderCloserN5';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import type { DepositWithdrawalPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { useCustodyAccountsWithAgreements } from '~/ui/scenes/investment/shared/useCustodyAccountsWithAgreements';
import type { DepositWithdrawalLabels } from './DepositWithdrawalLabels';
import { TransferView } from './TransferView';
import type { Direction } from './transferDirections';

const DepositWithdrawal = ({ route, navigation }: SceneProps<DepositWithdrawalPayload>) => {
  const { custodyAccount, currencyCode } = route.params.payload;
  const { labels } = useLabelProvider<DepositWithdrawalLabels>();
  const [direction, setDirection] = useState<Direction>('deposit');
  const [swipeApproveState, setSwipeApproveState] = useState<SwipeApproveState>(
    SwipeApproveState.SWIPE_IDLE,
  );
  const { data: custodyAccounts, error } = useCustodyAccountsWithAgreements();
  useErrorHandler(custodyAccounts ? undefined : error);
  // Its money changes with the transfer; until the list is there, what the screen was opened with shows.
  const currentAccount =
    custodyAccounts?.find(
      ({ custodyAccountCombinedKey }) =>
        custodyAccountCombinedKey === custodyAccount.custodyAccountCombinedKey,
    ) ?? custodyAccount;

  const { bg, fg } = colorScheme.commonColors.investment;
  const isIdle = swipeApproveState === SwipeApproveState.SWIPE_IDLE;
  const isPending = swipeApproveState === SwipeApproveState.PENDING;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => (
        <TransitionFade show={isIdle}>
          <HeaderTitle title={labels.sceneTitle} color={fg.color} />
        </TransitionFade>
      ),
      headerRight: () => <HeaderCloserFade show={!isPending} color={fg.color} />,
    });
  }, [navigation, isIdle, isPending, labels.sceneTitle, fg.color]);

  const renderTab = (tab: Direction, title: string) => (
    <TabButton
      title={title}
      active={tab === direction}
      activeBackgroundColor={bg.variation3}
      activeColor={fg.color}
      inactiveColor={fg.color}
      onPress={() => {
        setSwipeApproveState(SwipeApproveState.SWIPE_IDLE);
        setDirection(tab);
      }}
    />
  );
  return (
    <SceneBackground navHeaderTop headerBorder={false} color={bg.color} sceneTheme={fg.theme}>
      <TransitionFade show={isIdle} durationOut={200}>
        <View style={styles.tabs}>
          {renderTab('deposit', labels.tabDesposit)}
          {renderTab('withdrawal', labels.tabWithdrawal)}
        </View>
      </TransitionFade>
      <TransferView
        key={direction}
        direction={direction}
        custodyAccount={currentAccount}
        currencyCode={currencyCode}
        swipeApproveState={swipeApproveState}
        setSwipeApproveState={setSwipeApproveState}
      />
    </SceneBackground>
  );
};

/** Moves money between the customer's bank accounts and a custody account. */
export const DepositWithdrawalScene = sceneConnect(DepositWithdrawal, {
  sceneType: SceneType.DEPOSIT_WITHDRAWAL,
});

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'center', paddingVertical: 10 },
});
