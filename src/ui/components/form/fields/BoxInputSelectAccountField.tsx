import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TouchIcon, TouchIconContainer } from '~/ui/components/list-rows/TouchIconContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useRuledField } from '../adapter/useRuledField';
import { BoxInput, type BoxInputProps } from '../box-inputs/BoxInput';

/** Which accounts the screen offers. */
type AccountChoice = {
  /** By their combined keys. */
  disabledAccounts?: readonly string[];
  accountHolders?: readonly AccountHolder[];
  /** Only accounts in the currency of the bank's country. */
  localeCurrencyAccountsOnly?: boolean;
  state?: 'debit' | 'credit';
  accountProductTypeFilter?: readonly TarnAccount['productType'][];
};

type Props = Omit<
  BoxInputProps,
  'value' | 'title' | 'titleIcon' | 'error' | 'required' | 'onPress'
> &
  AccountChoice & {
    fieldId: string;
    icon?: IconN80Name;
    mandatoryFormField: MandatoryFieldConfig;
    onChange?: (account: TarnAccount) => void;
  };

/** A field of the surrounding form that holds one of the customer's accounts. */
export const BoxInputSelectAccountField = ({
  fieldId,
  icon,
  mandatoryFormField: { label, validationRules },
  onChange,
  disabledAccounts,
  accountHolders,
  localeCurrencyAccountsOnly,
  state,
  accountProductTypeFilter,
  ...boxProps
}: Props) => {
  const { navigateRequest } = useAppNavigation();
  const { formatAccountAndClearingNumber } = useIntl();
  const field = useRuledField<TarnAccount>(fieldId, validationRules);
  const account = field.value || undefined;
  const { colorPairBrandVariation } = boxProps;

  const openAccountScene = () =>
    navigateRequest(
      MutedSceneProcedures.inputSelectAllowedAccountScene(
        {
          selectedAccount: account?.accountCombinedKey,
          disabledAccounts,
          accountHolders,
          localeCurrencyAccountsOnly,
          colorPairBrandVariation,
          state,
          accountProductTypeFilter,
          onAccountPress: (chosen: TarnAccount) => {
            field.change(chosen);
            onChange?.(chosen);
          },
        },
        label,
      ),
    );

  return (
    <BoxInput
      {...boxProps}
      title={label}
      titleIcon={icon}
      value={
        account && [
          account.accountName,
          formatAccountAndClearingNumber(account.accountNumber, account.accountClearingNumber),
        ]
      }
      required={field.isRequired}
      error={field.errorMessage}
      onPress={openAccountScene}
      renderRightComponent={() => (
        <TouchIconContainer insideBox>
          <TouchIcon
            iconName="chevronDown"
            color={(colorPairBrandVariation?.fg ?? colorScheme.foregroundColors.dark).color}
          />
        </TouchIconContainer>
      )}
    />
  );
};
