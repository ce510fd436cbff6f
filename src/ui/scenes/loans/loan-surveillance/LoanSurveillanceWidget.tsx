import { StyleSheet, View } from 'react-native';
import type { LoanSurveillance } from '~/api/types/mortgageLoans';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileTemplateLoanSurveillanceWidget } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { escapeHtml } from '~/platform/webView/escapeHtml';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { Card } from '~/ui/components/scene/Card';
import { BarometerView } from './BarometerView';
import { type DetailsLabelKey, getVerdict } from './surveillanceVerdicts';

type LabelKey =
  | DetailsLabelKey
  | 'loanSurveillanceWidgetTitle'
  | 'loanSurveillanceWidgetBody'
  | 'loanSurveillanceWidgetYes'
  | 'loanSurveillanceWidgetNo'
  | 'calculateLoanButton';

type Props = {
  /** Of the loan that the customer has. */
  productName?: string;
  loanSurveillance: LoanSurveillance;
  onButtonPress: () => void;
};

/** Says how far another loan would pay, and leads to its calculation. */
export const LoanSurveillanceWidget = ({
  productName,
  loanSurveillance: { categoryEvaluation, newLoan },
  onButtonPress,
}: Props) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.MORTGAGE_DETAILS);
  const verdict = getVerdict(categoryEvaluation);
  if (!verdict || !newLoan) {
    return null;
  }
  const { productDisplayName } = newLoan;
  // The sentence names both loans.
  const body =
    productName && productDisplayName
      ? compileTemplateLoanSurveillanceWidget(labels.loanSurveillanceWidgetBody, {
          categoryEvaluation: `<b>${labels[verdict.label]}</b>`,
          currentLoan: escapeHtml(productName),
          suggestedLoan: escapeHtml(productDisplayName),
        })
      : '';
  return (
    <Card title={labels.loanSurveillanceWidgetTitle}>
      <View style={styles.barometer}>
        <BarometerView
          value={verdict.barometerValue}
          labelNo={labels.loanSurveillanceWidgetNo}
          labelYes={labels.loanSurveillanceWidgetYes}
        />
      </View>
      <View style={styles.body}>
        <HtmlText html={`<p>${body}</p>`} style={styles.centered} />
      </View>
      <ButtonPlain
        title={labels.calculateLoanButton}
        onPress={onButtonPress}
        style={styles.button}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  barometer: { marginTop: 10 },
  body: { marginTop: 20, marginBottom: 14 },
  centered: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
