import { StyleSheet, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { MarketValueAndBalance } from '~/ui/scenes/investment/shared/MarketValueAndBalance';
import { useCustodyAccountsWithAgreements } from '~/ui/scenes/investment/shared/useCustodyAccountsWithAgreements';

/** What a custody account is worth, and what it can spend. */
export const CustodyHeaderBottom = ({
  custodyAccountCombinedKey,
}: {
  custodyAccountCombinedKey: string;
}) => {
  const { labels } = useLabelProvider<'custodyAccountChangeLabel'>(SceneType.INVESTMENT_OVERVIEW);
  const { country, formatPercentage } = useIntl();
  const { data, error, isFetching } = useCustodyAccountsWithAgreements();
  useErrorHandler(data ? undefined : error);
  const account = data?.find(
    (entry) => entry.custodyAccountCombinedKey === custodyAccountCombinedKey,
  );
  const { color, theme } = colorScheme.commonColors.investment.fg;
  const change = account?.changeToday?.percentage;
  return (
    <View style={styles.header}>
      <TransitionFade show={!isFetching}>
        <MarketValueAndBalance
          marketValue={account?.marketValue}
          balance={account?.availableBalance}
        />
        {country !== Country.SE && (
          <LabelValueUnitRow
            label={labels.custodyAccountChangeLabel}
            color={color}
            value={change && formatPercentage(change, false)}
            unit={change && '%'}
          />
        )}
      </TransitionFade>
      <View style={styles.spinner}>
        <LoaderSpinner loading={isFetching} colorTheme={theme} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingHorizontal: 20, paddingTop: 18, paddingBottom: 16 },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
