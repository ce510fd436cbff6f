/*
 * Lays out one step of the calculation: explanatory text, the caller's input, the loan's present
 * values and a submit button that stays below the scrolling part. The current form values go
 * through `isValid` to decide whether the button is enabled, and a press runs `handleSubmit`,
 * which leads to `onSubmit`. The type parameter ties the initial values, the check and the submit
 * handler to one shape.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { LoanAccountDetails } from '~/api/types/loans';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { CalculationLoanPlanDetails } from './CalculationLoanPlanDetails';
import { InfoText } from './InfoText';

type Props<Values extends object> = {
  accountLoanDetails: LoanAccountDetails;
  title: string;
  body: string;
  initialValues: Values;
  /** Whether the bank can read what was entered. */
  isValid?: (values: Values) => boolean;
  onSubmit: (values: Values) => Promise<void>;
  children: ReactNode;
};

/** One new value for a loan, above those that it has. */
export const OptionForm = <Values extends object>({
  accountLoanDetails,
  title,
  body,
  initialValues,
  isValid = () => true,
  onSubmit,
  children,
}: Props<Values>) => {
  const { labels } = useLabelProvider<'submitButton'>();
  // Callers build a new object on each render; keeping the first gives `Form` one stable
  // reference, so a re-render can't look like new initial values. Later changes to the prop have
  // no effect.
  const [firstValues] = useState(initialValues);
  return (
    <Form<Values> initialValues={firstValues} onSubmit={onSubmit}>
      {({ handleSubmit, hasValidationErrors, values }) => (
        <View style={styles.fill}>
          <ScrollView>
            <InfoText title={title} body={body} />
            {children}
            <CalculationLoanPlanDetails accountLoanDetails={accountLoanDetails} />
          </ScrollView>
          <SceneFooterButton
            title={labels.submitButton}
            disabled={hasValidationErrors || !isValid(values)}
            onPress={() => handleSubmit()}
          />
        </View>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
