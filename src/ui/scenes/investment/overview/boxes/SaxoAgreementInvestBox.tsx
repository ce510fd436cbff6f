import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SaxoInvestmentAgreement } from '~/api/types/investmentAgreements';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { getInitialsForName } from '~/ui/components/badges/getInitialsForName';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { LabelValueUnitRow } from '~/ui/scenes/investment/shared/LabelValueUnitRow';
import { InvestBoxContainer, InvestBoxTypes } from './InvestBoxContainer';
import { INVEST_BOX_FOOTER_HEIGHT, useInvestBoxLayout } from './useInvestBoxLayout';

const BADGE_SIZE = 32;

/** The owners, as overlapping circles on the line above the footer. */
const Owners = ({ owners }: Pick<SaxoInvestmentAgreement, 'owners'>) => {
  const { bg, fg } = colorScheme.commonColors.investment;
  return (
    <View style={styles.owners}>
      {owners?.map(({ name }, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: two owners may have the same name
          key={index}
          style={[
            styles.owner,
            { backgroundColor: bg.color, borderColor: fg.color, marginLeft: index > 0 ? -10 : 0 },
          ]}
        >
          <TextPlain
            text={getInitialsForName(name)}
            fontSize={11}
            fontWeight="bold"
            color={fg.color}
          />
        </View>
      ))}
    </View>
  );
};

type Props = {
  saxoAgreement: SaxoInvestmentAgreement;
  onOpenSaxoUniverse?: (saxoAgreement: SaxoInvestmentAgreement) => void;
  isLoading: boolean;
};

/** The customer's investments on the trading platform, and the way there. */
export const SaxoAgreementInvestBox = memo(
  ({ saxoAgreement, onOpenSaxoUniverse, isLoading }: Props) => {
    const { labels } = useLabelProvider<
      'openSaxoUniverseButtonTitle' | 'custodyTotalAmount' | 'openSaxoAccountsButtonTitle'
    >();
    const { boxWidth, boxHeight } = useInvestBoxLayout();
    const iconSize = Math.min(72, boxHeight / 4);
    const { formatCurrency } = useIntl();
    const { navigateRequest } = useAppNavigation();
    const { riskProfileName, owners, saxoUserId, ssoUrl, totalValue } = saxoAgreement;
    const { color, shade2 } = colorScheme.commonColors.investment.fg;
    return (
      <InvestBoxContainer
        width={boxWidth}
        height={boxHeight}
        type={InvestBoxTypes.SAXO_AGREEMENT}
        isLoading={isLoading}
      >
        <View style={styles.body}>
          <TextPlain text={riskProfileName} fontSize={20} fontWeight="black" color={color} />
          <Icon80 name="stock" color={color} style={{ width: iconSize, height: iconSize }} />
          <ButtonPlain
            type="light"
            size="small"
            title={labels.openSaxoUniverseButtonTitle}
            onPress={() => {
              if (saxoUserId && ssoUrl) {
                onOpenSaxoUniverse?.(saxoAgreement);
              }
            }}
          />
        </View>
        <View style={[styles.footer, { borderColor: shade2 }]}>
          <Owners owners={owners} />
          {totalValue && (
            <LabelValueUnitRow
              label={labels.custodyTotalAmount}
              value={formatCurrency(totalValue.amount, totalValue.currencyCode)}
              unit={totalValue.currencyCode}
              color={color}
            />
          )}
          <View style={styles.accounts}>
            <ButtonShy
              title={labels.openSaxoAccountsButtonTitle}
              iconRight="chevronRight"
              color={color}
              onPress={() =>
                navigateRequest(SceneProcedures.saxoAccountListScene({ saxoAgreement }))
              }
            />
          </View>
        </View>
      </InvestBoxContainer>
    );
  },
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly' },
  footer: {
    height: INVEST_BOX_FOOTER_HEIGHT,
    borderTopWidth: 1,
    paddingHorizontal: 20,
    justifyContent: 'flex-end',
  },
  owners: { position: 'absolute', top: -BADGE_SIZE / 2, left: 20, flexDirection: 'row' },
  owner: {
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The button has 20 around its text for fingers.
  accounts: { alignItems: 'flex-end', marginRight: -20 },
});
