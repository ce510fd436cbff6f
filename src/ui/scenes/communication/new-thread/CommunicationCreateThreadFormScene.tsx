import type { CommunicationConfiguration } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CreateThreadForm, type ThreadForm } from './CreateThreadForm';
import { useCommunicationEntrySceneData } from './useCommunicationEntrySceneData';

export type CreateThreadFormScenePayload = {
  senderAgreementCombinedKey?: string;
  /** From `getAdvisorSelectOptionValue`. */
  initialAdvisorSelectOptionKey?: string;
};

const CommunicationCreateThreadForm = ({ route }: SceneProps<CreateThreadFormScenePayload>) => {
  const { senderAgreementCombinedKey, initialAdvisorSelectOptionKey } = route.params.payload ?? {};
  const data = useCommunicationEntrySceneData(senderAgreementCombinedKey);
  const { senders, categories, advisorOptions, communicationConfiguration, isFetching } = data;
  const { navigateRequest } = useAppNavigation();
  const [onlySender] = senders.length === 1 ? senders : [];

  const openThread = (
    { agreementCombinedKey, subject, categoryId, advisor, isPrivate }: ThreadForm,
    configuration: CommunicationConfiguration,
  ) => {
    const receiver = assertExists(
      advisorOptions.find(({ value }) => value === advisor),
      'Expected advisor to be defined',
    );
    const category = categories.find(({ value }) => value === categoryId);
    if (!category) {
      return;
    }
    const payload = {
      createThreadValues: {
        subject,
        agreementCombinedKey: assertExists(agreementCombinedKey),
        advisor: receiver.keys,
        categoryId: category.value,
        isPrivate,
      },
      communicationConfiguration: configuration,
      threadHeaderProps: { subject, categoryLabel: category.label, isPrivate },
    };
    navigateRequest(SceneProcedures.communicationThreadScene(payload));
  };

  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isFetching} keepChildStaged>
        {senders.length > 0 && (
          <CreateThreadForm
            senders={senders}
            categories={categories}
            advisorOptions={advisorOptions}
            initialSender={senderAgreementCombinedKey ?? onlySender?.value}
            initialAdvisor={initialAdvisorSelectOptionKey}
            onSubmit={(form) =>
              openThread(
                form,
                assertExists(
                  communicationConfiguration,
                  'Expected communication configuration to be defined',
                ),
              )
            }
          />
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** To whom the customer writes, and about what. */
export const CommunicationCreateThreadFormScene = sceneConnect(CommunicationCreateThreadForm, {
  sceneType: SceneType.COMMUNICATION_CREATE_THREAD_FORM,
});
