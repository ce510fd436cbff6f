import { View } from 'react-native';
import { CustodyAccountTypeId, type TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import {
  useDebitAllowedAccounts,
  useGroupAccounts,
} from '~/core/accountHolders/usePayableAccounts';
import { useSelectedTarnAccountHoldersByAgreement } from '~/core/accountHolders/useSelectedTarnAccountHoldersByAgreement';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountListGroupV2 } from '~/ui/views/accounts/AccountListGroupV2';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import { PanelTitle } from '../../panels/PanelTitle';
import type { FundTradeValues } from '../fundTradeRules';
import { useCurrentDebitAccountValues } from '../useDebitAccount';
import { FundCustodyAccountItem } from './FundCustodyAccountItem';
import { FundPanel } from './FundPanel';

const ownMoneyLabelIds: Partial<
  Record<CustodyAccountTypeId, 'panelDebitAccountIPAccount' | 'panelDebitAccountISKAccount'>
> = {
  [CustodyAccountTypeId.IP]: 'panelDebitAccountIPAccount',
  [CustodyAccountTypeId.ISK]: 'panelDebitAccountISKAccount',
};

type Label =
  | 'panelDebitAccountHeaderDebitAccount'
  | 'panelDebitAccountHeaderDisposable'
  | 'panelDebitAccountTitle'
  | 'panelDebitAccountBankAccounts'
  | 'panelDebitAccountIPAccount'
  | 'panelDebitAccountISKAccount';

const useLabels = () => useLabelProvider<Label>(SceneType.FUND_TRADE).labels;

const Subtitle = ({ text }: { text: string }) => (
  <TextPlain
    text={text}
    fontWeight="bold"
    uppercase
    color={colorScheme.commonColors.investment.fg.color}
    style={{ textAlign: 'center', marginBottom: 20 }}
  />
);

type Choice = Pick<FundTradeValues, 'transferFromBankAccount' | 'accountCombinedKey'>;
type ChoiceProps = {
  values: FundTradeValues;
  custody: TradeInformation;
  onChoose: (choice: Choice) => void;
};

const BankAccounts = ({ values, custody, onChoose }: ChoiceProps) => {
  const accountHolders = useSelectedTarnAccountHoldersByAgreement(custody);
  const { accounts, error } = useDebitAllowedAccounts(accountHolders);
  const groups = useGroupAccounts(accounts) ?? [];
  return (
    <View style={{ paddingHorizontal: 10 }}>
      {error && (
        <FailedListPlaceholder error={error} color={colorScheme.commonColors.investment.fg.color} />
      )}
      {groups.map((group) => (
        <AccountListGroupV2
          key={group.accountHolder.id}
          group={group}
          singleGroup
          singleGroupTitle=""
          showHeader={false}
          hasSharedCurrencyCode={sharedCurrencyCode(accounts)}
          selectedAccountCombinedKey={values.accountCombinedKey}
          colorPairBrandVariation={colorScheme.commonColors.investment}
          testIdLocationDescription="FundDebitAccount"
          onAccountPress={({ accountCombinedKey }) =>
            onChoose({ transferFromBankAccount: true, accountCombinedKey })
          }
        />
      ))}
    </View>
  );
};

const Sources = (props: ChoiceProps) => {
  const { values, custody, onChoose } = props;
  const labels = useLabels();
  const ownMoneyLabelId = custody.accountTypeId && ownMoneyLabelIds[custody.accountTypeId];
  return (
    <>
      <PanelTitle
        text={labels.panelDebitAccountTitle}
        color={colorScheme.commonColors.investment.fg.color}
      />
      {ownMoneyLabelId && (
        <>
          <Subtitle text={labels[ownMoneyLabelId]} />
          <FundCustodyAccountItem
            custodyInfo={custody}
            active={values.transferFromBankAccount === false}
            onPress={() =>
              onChoose({ transferFromBankAccount: false, accountCombinedKey: undefined })
            }
          />
          <View style={{ height: 30 }} />
          <Subtitle text={labels.panelDebitAccountBankAccounts} />
        </>
      )}
      <BankAccounts {...props} />
    </>
  );
};

type Props = Omit<ChoiceProps, 'custody'> & {
  panel: PanelRecord;
  isEnabled: boolean;
  custody?: TradeInformation;
};

/** What the funds are paid from. */
export const FundDebitPanel = ({ panel, isEnabled, values, custody, onChoose }: Props) => {
  const labels = useLabels();
  const { safelyFormatCurrency } = useSafelyFormatting();
  const { accountName, currencyCode, balanceDisposable } = useCurrentDebitAccountValues(
    values,
    custody,
  );
  const summary = accountName
    ? [
        { label: labels.panelDebitAccountHeaderDebitAccount, value: accountName },
        {
          label: labels.panelDebitAccountHeaderDisposable,
          value: safelyFormatCurrency(balanceDisposable, currencyCode),
        },
      ]
    : undefined;
  return (
    <FundPanel panel={panel} isEnabled={isEnabled} variation="variation2" summary={summary}>
      {custody && <Sources values={values} custody={custody} onChoose={onChoose} />}
    </FundPanel>
  );
};
