import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useTinkFlow } from '~/ui/scenes/aggregated-accounts/shared/useTinkFlow';
import { TinkSectionFooter } from './sectionHeaders';

type LabelKey = 'addBankDisclaimerTitle' | 'addBankDisclaimerText' | 'addBankButtonTitle';

export const OverviewTinkFooter = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const { startCreateFlow } = useTinkFlow();
  return (
    <TinkSectionFooter
      title={labels.addBankDisclaimerTitle}
      text={labels.addBankDisclaimerText}
      buttonTitle={labels.addBankButtonTitle}
      startCreateFlow={startCreateFlow}
    />
  );
};
