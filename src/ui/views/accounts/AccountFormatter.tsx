/*
 * Formats an account and passes the result to a render function given as children. The kind of
 * account decides which of two small components is mounted, and each calls its own formatting
 * hook, so that no hook is called conditionally.
 */
import type { ReactNode } from 'react';
import { isTarnAccount } from '~/api/guards/accountGuards';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import {
  type FormattedAccount,
  useAccountFormatterTarn,
  useAccountFormatterTink,
} from './useAccountFormatter';

type Props<Account = TarnAccount | TinkAccount> = {
  account: Account;
  primaryBalanceWithCurrencyCode: boolean;
  children: (formatted: FormattedAccount) => ReactNode;
};

/**
 * The render function runs as a plain call during this component's render, so what it returns
 * becomes this component's output.
 */
const TarnAccountFormatter = ({
  account,
  primaryBalanceWithCurrencyCode,
  children,
}: Props<TarnAccount>) =>
  children(useAccountFormatterTarn(account, primaryBalanceWithCurrencyCode));

const TinkAccountFormatter = ({
  account,
  primaryBalanceWithCurrencyCode,
  children,
}: Props<TinkAccount>) =>
  children(useAccountFormatterTink(account, primaryBalanceWithCurrencyCode));

/** Gives an account's texts to whatever draws them. */
export const AccountFormatter = ({ account, ...props }: Props) =>
  isTarnAccount(account) ? (
    <TarnAccountFormatter account={account} {...props} />
  ) : (
    <TinkAccountFormatter account={account} {...props} />
  );
