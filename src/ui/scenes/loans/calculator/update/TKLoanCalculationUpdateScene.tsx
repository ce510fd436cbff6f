import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useListLoanProducts } from '~/api/queries/loans/useListLoanProducts';
import type { LoanProduct } from '~/api/types/mortgageLoans';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import type { CalculationUpdatePayload } from '../calculatorPayloads';
import { RecalculationFields } from './RecalculationFields';
import { getInitialValues, type RecalculationForm } from './recalculationForm';
import { useRecalculation } from './useRecalculation';

type FormProps = { update: CalculationUpdatePayload; products: readonly LoanProduct[] };

const UpdateForm = ({ update, products }: FormProps) => {
  const { labels } = useLabelProvider<'submitButton'>();
  const [initialValues] = useState(() => getInitialValues(update.loan, products));
  const recalculate = useRecalculation(update, products);
  return (
    <Form<RecalculationForm> initialValues={initialValues} onSubmit={recalculate}>
      {({ handleSubmit, hasValidationErrors }) => (
        <View style={styles.fill}>
          <RecalculationFields products={products} />
          <SceneFooterButton
            title={labels.submitButton}
            disabled={hasValidationErrors || products.length === 0}
            onPress={() => handleSubmit()}
          />
        </View>
      )}
    </Form>
  );
};

const TKLoanCalculationUpdate = ({ route }: SceneProps<CalculationUpdatePayload>) => {
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { data, isLoading, error } = useListLoanProducts({ agreements });
  return (
    <HubSpokeContainer>
      <LoadView loading={isLoading}>
        {data ? (
          <UpdateForm update={assertExists(route.params.payload)} products={data} />
        ) : (
          <FailedSceneView error={error} errorConfig={NO_ACTION_ERROR_CONFIG} />
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** Changes a proposed loan and has it calculated anew. */
export const TKLoanCalculationUpdateScene = sceneConnect(TKLoanCalculationUpdate, {
  sceneType: SceneType.TK_LOAN_CALCULATION_UPDATE,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
