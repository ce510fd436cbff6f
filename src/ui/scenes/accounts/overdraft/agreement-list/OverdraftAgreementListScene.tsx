import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useListAvoidOverdraftAgreements } from '~/api/queries/accounts/useListAvoidOverdraftAgreements';
import type { ReverseSweep } from '~/api/types/accounts';
import { sortBySelfServiceAgreement } from '~/base/helpers/lists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import {
  getAvoidOverdraftAgreementOptions,
  OverdraftAgreementSceneMode,
} from '../getAvoidOverdraftAgreementOptions';
import { useOverdraftAgreementContextMenu } from '../useOverdraftAgreementContextMenu';
import { OverdraftAgreementCTA } from './OverdraftAgreementCTA';
import { OverdraftSelfServiceAgreementItem } from './OverdraftSelfServiceAgreementItem';

/** In the order in which the customer chose the account holders; agreements of others are left out. */
const useAgreementGroups = (reverseSweeps: readonly ReverseSweep[]) => {
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const groups = reverseSweeps.flatMap((reverseSweep) => {
    const accountHolder = accountHolders.find(
      ({ selfServiceAgreement }) => selfServiceAgreement === reverseSweep.agreement,
    );
    return accountHolder ? [{ reverseSweep, accountHolder }] : [];
  });
  return sortBySelfServiceAgreement(
    agreements,
    groups,
    ({ reverseSweep }) => reverseSweep.agreement,
  );
};

const useCreateAgreement = () => {
  const { navigateOverlayRequest } = useAppNavigation();
  return () =>
    navigateOverlayRequest(
      SceneProcedures.overdraftAgreementScene({ sceneMode: OverdraftAgreementSceneMode.CREATE }),
    );
};

const CreateAgreementButton = () => {
  const { labels } = useLabelProvider<'overdraftCreateCTAButton'>(
    SceneType.OVERDRAFT_AGREEMENT_LIST,
  );
  return (
    <HeaderIconButton
      icon="plus"
      accessibilityLabel={labels.overdraftCreateCTAButton}
      onPress={useCreateAgreement()}
    />
  );
};

const OverdraftAgreementList = ({ navigation }: SceneProps) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, error, isFetching } = useListAvoidOverdraftAgreements({ agreements });
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  const { overdraftAgreements } = getAvoidOverdraftAgreementOptions(data?.reverseSweeps);
  const groups = useAgreementGroups(overdraftAgreements);
  const { isEnding, onContextMenuPressHandler } = useOverdraftAgreementContextMenu();
  const createAgreement = useCreateAgreement();

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <CreateAgreementButton /> });
  }, [navigation]);

  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isFetching || isEnding}>
        <ScrollView contentContainerStyle={styles.content}>
          {overdraftAgreements.length === 0 && <OverdraftAgreementCTA onPress={createAgreement} />}
          {groups.map(({ reverseSweep, accountHolder }) => (
            <OverdraftSelfServiceAgreementItem
              key={reverseSweep.agreement}
              reverseSweep={reverseSweep}
              accountHolderTitle={accountHolder.name}
              onContextMenuPress={onContextMenuPressHandler}
            />
          ))}
        </ScrollView>
      </LoadView>
    </SceneBackground>
  );
};

/** Which of the customer's accounts are kept from being overdrawn. */
export const OverdraftAgreementListScene = sceneConnect(OverdraftAgreementList, {
  sceneType: SceneType.OVERDRAFT_AGREEMENT_LIST,
});

const styles = StyleSheet.create({
  // The last agreement scrolls clear of the button above the tabs.
  content: { paddingTop: 20, paddingBottom: 90 },
});
