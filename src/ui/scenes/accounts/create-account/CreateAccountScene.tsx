import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { BankProductCategory } from '~/content/dataContext/BankProduct';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Form } from '~/ui/components/form/adapter/Form';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SwipeApproveFrame } from '~/ui/components/swipe-approve/SwipeApproveFrame';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { useBankProducts } from '~/ui/scenes/cards/shared/useBankProducts';
import { useSwipeApproveSceneHeader } from '~/ui/scenes/cards/shared/useSwipeApproveSceneHeader';
import { CreateAccountFields } from './CreateAccountFields';
import { type CreateAccountForm, useAccountCreation } from './useAccountCreation';

type LabelKey =
  | 'sceneTitle'
  | 'createAccountDocumentInProcessSceneTitle'
  | 'createAccountDocumentInProcessText'
  | 'accountCreatedSceneTitle'
  | 'createAccountButton'
  | 'receiptHeader'
  | 'receiptBody'
  | 'receiptButtonLabel';

const CreateAccount = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const backgroundColor = colorScheme.mutedColors.mute1.bg.color;
  const accountHolders = useSelector(companySelectorSelector.selectedOwnAccountHolders);
  const products = useBankProducts(BankProductCategory.ACCOUNT);
  const { swipeApproveState, submit } = useAccountCreation(accountHolders, products);
  const { navigateRequest, navigateCloseOverlay } = useAppNavigation();
  const [initialValues] = useState<CreateAccountForm>({ accountHolder: accountHolders[0]?.id });
  const isPending = swipeApproveState === SwipeApproveState.PENDING;

  useSwipeApproveSceneHeader(swipeApproveState, {
    idle: labels.sceneTitle,
    pending: labels.createAccountDocumentInProcessSceneTitle,
    success: labels.accountCreatedSceneTitle,
  });

  return (
    <SceneBackground navHeaderTop color={backgroundColor}>
      <Form<CreateAccountForm> initialValues={initialValues} onSubmit={submit}>
        {({ handleSubmit, hasValidationErrors }) => (
          <View style={styles.fill}>
            <SwipeApproveFrame
              swipeApproveState={swipeApproveState}
              backgroundColor={backgroundColor}
              label={labels.createAccountButton}
              show={!hasValidationErrors && accountHolders.length > 0}
              onApprove={handleSubmit}
              receipt={
                <SimpleActionReceipt
                  icon="checkmark"
                  title={labels.receiptHeader}
                  message={labels.receiptBody}
                  buttonLabel={labels.receiptButtonLabel}
                  onButtonPress={() =>
                    navigateRequest(MutedSceneProcedures.documentHubSpokeScene())
                  }
                />
              }
              onReceiptClosed={navigateCloseOverlay}
            >
              <ScrollView contentContainerStyle={styles.form}>
                <CreateAccountFields accountHolders={accountHolders} />
              </ScrollView>
            </SwipeApproveFrame>
            <TransitionFade show={isPending} delayIn={600} style={styles.waiting}>
              <TextPlain text={labels.createAccountDocumentInProcessText} style={styles.centered} />
            </TransitionFade>
          </View>
        )}
      </Form>
    </SceneBackground>
  );
};

/** The customer asks for a new account, and then has a document to sign. */
export const CreateAccountScene = sceneConnect(CreateAccount, {
  sceneType: SceneType.CREATE_ACCOUNT,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  form: { paddingTop: 20, paddingBottom: 120 },
  waiting: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    paddingHorizontal: 42,
    pointerEvents: 'none',
  },
  centered: { textAlign: 'center' },
});
