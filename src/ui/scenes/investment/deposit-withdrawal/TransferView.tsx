import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { CustodyAccount } from '~/api/types/custody';
import { ProductType } from '~/api/types/enums';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useSelectedTarnAccountHoldersByAgreement } from '~/core/accountHolders/useSelectedTarnAccountHoldersByAgreement';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { getStandardNumericKeyboardColorConfig } from '~/ui/components/form/numeric-keyboard/getStandardNumericKeyboardColorConfig';
import { Receipt } from '~/ui/components/receipt/Receipt';
import { ReceiptContainer } from '~/ui/components/receipt/ReceiptContainer';
import { SwipeApproveFrame } from '~/ui/components/swipe-approve/SwipeApproveFrame';
import type { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { CustodyInformation } from './CustodyInformation';
import type { DepositWithdrawalLabels } from './DepositWithdrawalLabels';
import { type Direction, directions } from './transferDirections';
import { type Transfer, type TransferForm, useMoneyTransfer } from './useMoneyTransfer';

const DEPOSIT_WITHDRAWAL_ACCOUNT_PRODUCT_TYPE_FILTER = [ProductType.CISP, ProductType.DPAR];

type Props = {
  direction: Direction;
  custodyAccount: CustodyAccount;
  currencyCode: string;
  swipeApproveState: SwipeApproveState;
  setSwipeApproveState: (state: SwipeApproveState) => void;
};

const Fields = ({
  direction,
  custodyAccount,
  currencyCode,
}: Omit<Props, 'swipeApproveState' | 'setSwipeApproveState'>) => {
  const { labels } = useLabelProvider<DepositWithdrawalLabels>();
  const accountHolders = useSelectedTarnAccountHoldersByAgreement(custodyAccount);
  const { accountField, amountField, accountState } = directions[direction];
  const { investment } = colorScheme.commonColors;
  return (
    <ScrollView contentContainerStyle={styles.fields}>
      <CustodyInformation custodyAccount={custodyAccount} />
      <BoxInputSelectAccountField
        fieldId={accountField}
        mandatoryFormField={labels.mandatoryFormFields[accountField]}
        accountHolders={accountHolders}
        localeCurrencyAccountsOnly
        state={accountState}
        accountProductTypeFilter={DEPOSIT_WITHDRAWAL_ACCOUNT_PRODUCT_TYPE_FILTER}
        colorPairBrandVariation={investment}
        backgroundColorVariation="variation1"
      />
      <FieldAmountInputListRow
        id={amountField}
        mandatoryFieldConfig={labels.mandatoryFormFields[amountField]}
        currencyCode={currencyCode}
        maximumFractionDigits={2}
        minValue={0.001}
        keyboardColorConfig={getStandardNumericKeyboardColorConfig(investment)}
        colorPairBrandVariation={investment}
        backgroundColorVariation="variation1"
      />
    </ScrollView>
  );
};

type ReceiptProps = Pick<Props, 'direction' | 'custodyAccount' | 'currencyCode'> & {
  transfer: Transfer;
};

const TransferReceipt = ({ direction, custodyAccount, currencyCode, transfer }: ReceiptProps) => {
  const { labels } = useLabelProvider<DepositWithdrawalLabels>();
  const intl = useIntl();
  const { typeLabel, accountLabel } = directions[direction];
  const { account, amount } = transfer;
  return (
    <ReceiptContainer>
      <Receipt
        badgeIcon="investment"
        title={custodyAccount.accountName}
        titleNumber={intl.formatAccountNumber(custodyAccount.accountNumber)}
        subtitle={formatMoney(intl, { amount, currencyCode })}
        details={[
          { term: labels.detailTermTransferType, detail: labels[typeLabel] },
          {
            term: labels[accountLabel],
            detail: intl.formatAccountAndClearingNumber(
              account.accountNumber,
              account.accountClearingNumber,
            ),
          },
        ]}
      />
    </ReceiptContainer>
  );
};

/** The form of a deposit or a withdrawal, with the swipe that approves it and its receipt. */
export const TransferView = ({ swipeApproveState, setSwipeApproveState, ...props }: Props) => {
  const { direction, custodyAccount } = props;
  const { labels } = useLabelProvider<DepositWithdrawalLabels>();
  const { navigateCloseOverlay } = useAppNavigation();
  const { submit, transfer } = useMoneyTransfer(direction, custodyAccount, setSwipeApproveState);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const { investment } = colorScheme.commonColors;
  return (
    <Form<TransferForm> onSubmit={submit}>
      {({ handleSubmit, hasValidationErrors = false }) => {
        const isSwipeShown = isConfirmed && !hasValidationErrors;
        return (
          <View style={styles.fill}>
            <SwipeApproveFrame
              swipeApproveState={swipeApproveState}
              backgroundColor={investment.bg.color}
              label={labels.submitApproveButton}
              show={isSwipeShown}
              onApprove={handleSubmit}
              receipt={transfer && <TransferReceipt {...props} transfer={transfer} />}
              onReceiptClosed={navigateCloseOverlay}
            >
              <Fields {...props} />
            </SwipeApproveFrame>
            <TransitionFade show={!isSwipeShown} durationOut={100} style={styles.footer}>
              <SceneFooterButton
                title={labels.submitButton}
                colorPairBrandVariation={investment}
                disabled={hasValidationErrors}
                onPress={() => setIsConfirmed(true)}
              />
            </TransitionFade>
          </View>
        );
      }}
    </Form>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fields: { paddingTop: 10, paddingBottom: 120 },
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
