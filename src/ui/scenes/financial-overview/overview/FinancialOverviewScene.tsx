import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { isPrivateAccountHolder } from '~/api/guards/accountGuards';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CompanySelectorNavigationHeader } from '~/ui/scenes/account-holders/shared/CompanySelectorNavigationHeader';
import { FinanceOverview } from './FinanceOverview';
import { FinanceOverviewNO } from './FinanceOverviewNO';

const countriesWithMortgages = [Country.DK, Country.FO, Country.SE];

const useSceneTitle = () => {
  const { labels } = useLabelProvider<'privateSceneTitle' | 'businessSceneTitle'>();
  const [firstHolder] = useSelector(companySelectorSelector.selectedAccountHolders);
  if (!firstHolder) {
    return '';
  }
  return isPrivateAccountHolder(firstHolder) ? labels.privateSceneTitle : labels.businessSceneTitle;
};

const FinancialOverviewSceneContent = ({ navigation }: SceneProps) => {
  const title = useSceneTitle();
  const { fg } = colorScheme.commonColors.financial;
  useFocusAwareStatusBar(fg.theme);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => <CompanySelectorNavigationHeader />,
      headerTitle: () => <HeaderTitle title={title} color={fg.color} />,
    });
  }, [navigation, title, fg.color]);

  return (
    <>
      <BankCountry country={countriesWithMortgages}>
        <FinanceOverview />
      </BankCountry>
      <BankCountry exclude={countriesWithMortgages}>
        <FinanceOverviewNO />
      </BankCountry>
    </>
  );
};

/** The tab with the customer's accounts and loans. */
export const FinancialOverviewScene = sceneConnect(FinancialOverviewSceneContent, {
  sceneType: SceneType.FINANCIAL_OVERVIEW,
});
