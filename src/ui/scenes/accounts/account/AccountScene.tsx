import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isTarnAccount, isTinkAccount } from '~/api/guards/accountGuards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useTarnOrTinkAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { AccountViewTink } from '~/ui/scenes/aggregated-accounts/shared/AccountViewTink';
import { TransactionDescriptorActions } from '~/ui/scenes/transactions/shared/transactionDescriptorReducer';
import { AccountViewTarn } from './AccountViewTarn';

export type AccountScenePayload = {
  accountCombinedKey: string;
  /** That of the area from which the account was opened. */
  colorPairBrandVariation: ColorPairBrandVariation;
};

const { threeDotMenu } = obtainFunctionalTestElements(SceneType.ACCOUNT);

/** Whoever starts a payment from here pays from this account. */
const useFocusAccount = (accountCombinedKey: string) => {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(TransactionDescriptorActions.setFocusAccount(accountCombinedKey));
      return () => {
        dispatch(TransactionDescriptorActions.clearFocusAccount());
      };
    }, [dispatch, accountCombinedKey]),
  );
};

const AccountSceneContent = ({ route }: SceneProps<AccountScenePayload>) => {
  const { accountCombinedKey, colorPairBrandVariation } = route.params.payload;
  const { account, isLoading, error } = useTarnOrTinkAccount(accountCombinedKey);
  useFocusAccount(accountCombinedKey);
  // An outage at other banks is no reason to leave an account that was found.
  useErrorHandler(account ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  return (
    <View style={styles.fill} testID={SceneType.ACCOUNT}>
      <LoadView loading={!account && isLoading}>
        {account && isTinkAccount(account) && (
          <AccountViewTink account={account} colorPairBrandVariation={colorPairBrandVariation} />
        )}
        {account && isTarnAccount(account) && !isTinkAccount(account) && (
          <AccountViewTarn
            account={account}
            colorPairBrandVariation={colorPairBrandVariation}
            testID={threeDotMenu}
          />
        )}
      </LoadView>
    </View>
  );
};

/** One account and its activity. */
export const AccountScene = sceneConnect(AccountSceneContent, { sceneType: SceneType.ACCOUNT });

const styles = StyleSheet.create({ fill: { flex: 1 } });
