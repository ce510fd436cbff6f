import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Card } from '~/ui/components/scene/Card';
import { TextBody } from '~/ui/components/text/TextBody';

/** Invites the customer to open the marked loans below. */
export const LoanSurveillanceWidgetHeader = () => {
  const { labels } = useLabelProvider<
    'loanSurveillanceWidgetTitle' | 'loanSurveillanceWidgetMessage'
  >(SceneType.FINANCIAL_OVERVIEW);
  return (
    <Card title={labels.loanSurveillanceWidgetTitle}>
      <TextBody
        text={labels.loanSurveillanceWidgetMessage}
        fontSize={13}
        defaultTextAlign="center"
      />
    </Card>
  );
};
