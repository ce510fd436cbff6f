import { View } from 'react-native';
import { useGetTarnAccountHolder } from '~/api/queries/accountHolders/useGetTarnAccountHolder';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelTitle } from '../../panels/PanelTitle';
import { FundCustodyAccountItem } from './FundCustodyAccountItem';
import { FundPanel } from './FundPanel';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  custodyInfos: readonly TradeInformation[];
  chosen?: TradeInformation;
  /** The sale began in this account: another can't be chosen. */
  lockSelectedCustody?: boolean;
  onChoose: (custodyAccountCombinedKey: string) => void;
};

/** Through which custody account the funds are traded. */
export const FundCustodyPanel = ({
  panel,
  isEnabled,
  custodyInfos,
  chosen,
  lockSelectedCustody = false,
  onChoose,
}: Props) => {
  const { labels } = useLabelProvider<'panelCustodyHeaderRowCustody' | 'panelCustodyTitle'>(
    SceneType.FUND_TRADE,
  );
  const getAccountHolder = useGetTarnAccountHolder();
  const { color } = colorScheme.commonColors.investment.fg;
  const agreements = [...new Set(custodyInfos.map((info) => info.agreementCombinedKey))];
  const summary = chosen && [
    {
      label: labels.panelCustodyHeaderRowCustody,
      value: [chosen.accountName, chosen.accountNumber].filter(Boolean).join(' - '),
    },
  ];
  return (
    <FundPanel panel={panel} isEnabled={isEnabled} variation="variation1" summary={summary}>
      {!lockSelectedCustody && (
        <>
          <PanelTitle text={labels.panelCustodyTitle} color={color} />
          {agreements.map((agreement) => (
            <View key={agreement}>
              <TextPlain
                text={getAccountHolder(agreement)?.name}
                fontSize={13}
                uppercase
                color={color}
                style={{ marginLeft: 20, marginVertical: 8 }}
              />
              {custodyInfos
                .filter((info) => info.agreementCombinedKey === agreement)
                .map((custodyInfo) => (
                  <FundCustodyAccountItem
                    key={custodyInfo.custodyAccountCombinedKey}
                    custodyInfo={custodyInfo}
                    active={custodyInfo === chosen}
                    onPress={() => onChoose(custodyInfo.custodyAccountCombinedKey)}
                  />
                ))}
            </View>
          ))}
        </>
      )}
    </FundPanel>
  );
};
