import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BoxListRowNavigation } from './BoxListRowNavigation';

export const FundEntryButtonSE = () => {
  const { labels } = useLabelProvider<'buyFundsEntryButton'>();
  const { navigateRequest } = useAppNavigation();
  return (
    <BoxListRowNavigation
      title={labels.buyFundsEntryButton}
      titleIcon="investment"
      onPress={() => navigateRequest(SceneProcedures.fundListBuyScene())}
    />
  );
};

export const GeneralMeetingsButton = () => {
  const { labels } = useLabelProvider<'generalMeetingsButton'>();
  const { navigateRequest } = useAppNavigation();
  return (
    <BoxListRowNavigation
      title={labels.generalMeetingsButton}
      titleIcon="calendarFill"
      onPress={() => navigateRequest(SceneProcedures.investmentGeneralMeetingsScene())}
    />
  );
};
