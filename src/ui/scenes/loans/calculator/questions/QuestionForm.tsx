import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { LoanRealProperties } from '~/api/types/mortgageLoans';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { TKAddress } from '../TKAddress';
import { TKQuestionDescription } from '../TKQuestionDescription';

type Props<Values extends object> = {
  loanRealProperties: LoanRealProperties;
  title: string;
  text: string;
  buttonTitle: string;
  initialValues: Values;
  isComplete?: (values: Values) => boolean;
  onSubmit: (values: Values) => unknown;
  children: ReactNode;
};

/** One question of the calculator with the form for its answer. */
export const QuestionForm = <Values extends object>({
  loanRealProperties,
  title,
  text,
  buttonTitle,
  initialValues,
  isComplete = () => true,
  onSubmit,
  children,
}: Props<Values>) => {
  const [firstValues] = useState(initialValues);
  const submit = async (values: Values) => {
    await onSubmit(values);
  };
  return (
    <Form<Values> initialValues={firstValues} onSubmit={submit}>
      {({ handleSubmit, hasValidationErrors, values }) => (
        <View style={styles.fill}>
          <ScrollView>
            <TKAddress realPropertyAddress={loanRealProperties.realPropertyAddress} />
            <TKQuestionDescription title={title} text={text} />
            {children}
          </ScrollView>
          <SceneFooterButton
            title={buttonTitle}
            disabled={hasValidationErrors || !isComplete(values)}
            onPress={() => handleSubmit()}
          />
        </View>
      )}
    </Form>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
