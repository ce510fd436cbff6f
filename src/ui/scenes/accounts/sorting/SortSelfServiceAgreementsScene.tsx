import { useSelector } from 'react-redux';
import { useUpdateAccountHolderOrder } from '~/api/queries/accountHolders/useUpdateAccountHolderOrder';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SelfServiceAgreementMovableItem } from './SelfServiceAgreementMovableItem';
import { SortingContainer } from './SortingContainer';

const SortSelfServiceAgreements = () => {
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const { mutateAsync: updateAccountHolderOrder } = useUpdateAccountHolderOrder();
  return (
    <SortingContainer
      items={accountHolders}
      getKey={({ selfServiceAgreement }) => selfServiceAgreement}
      renderItem={({ name }, props) => (
        <SelfServiceAgreementMovableItem {...props} agreementName={name} />
      )}
      saveOrder={(holders) =>
        updateAccountHolderOrder({
          agreements: holders.map(({ selfServiceAgreement }) => selfServiceAgreement),
        })
      }
    />
  );
};

/** The order in which the customer and the companies they act for are listed. */
export const SortSelfServiceAgreementsScene = sceneConnect(SortSelfServiceAgreements, {
  sceneType: SceneType.SORT_SELF_SERVICE_AGREEMENTS,
});
