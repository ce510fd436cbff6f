import type { TarnAccount } from '~/api/types/accounts';
import { assertExists } from '~/base/assertExists';
import { isDefined } from '~/base/helpers/values';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import type { PaymentPayload } from '../shared/PaymentPayload';
import { PaymentTransferType } from '../shared/PaymentTransferType';
import type { FieldsSupportEntry } from './PaymentStackProps';

/** A value of the payload counts also when it is empty. */
export const createInitialValues = <Defaults extends object>(
  defaults: Defaults,
  payload: PaymentPayload | undefined,
): Defaults => ({ ...defaults, ...payload?.values });

/** The panel in which the customer goes on; 0, the amount, without values. */
export const getfirstEmptyFieldPanelIndex = (
  payload: PaymentPayload | undefined,
  panelConfigs: readonly PanelConfiguration[],
  fieldsSupportList: readonly FieldsSupportEntry[],
) => {
  const values = payload?.values;
  if (!values) {
    return 0;
  }
  const firstEmpty = panelConfigs.findIndex(({ key }) => {
    const entry = fieldsSupportList.find(({ panelKey }) => panelKey === key);
    return assertExists(entry, `No fields for panel ${key}`).fields.some((field) => !values[field]);
  });
  return firstEmpty < 0 ? panelConfigs.length - 1 : firstEmpty;
};

/** Whether no field of the panels before this one has an error. */
export const panelsAreValidUntil = (
  panelKey: string,
  fieldsSupportList: readonly FieldsSupportEntry[],
  errors: Readonly<Record<string, unknown>> | undefined,
) => {
  const end = fieldsSupportList.findIndex((entry) => entry.panelKey === panelKey);
  return fieldsSupportList
    .slice(0, end)
    .every(({ fields }) => fields.every((field) => !errors?.[field]));
};

/** An account in another currency, or of unknown balance, never counts as short of money. */
export const hasInsufficientFunds = (
  account: Pick<TarnAccount, 'accountBalance'> | undefined,
  amount: number,
  currencyCode: string,
) =>
  account?.accountBalance?.currencyCode === currencyCode &&
  amount > (account.accountBalance.balanceDisposable?.decimalValue ?? Number.POSITIVE_INFINITY);

export const getNumberOfPanelRows = (rows: readonly unknown[]) => rows.filter(isDefined).length;

/** Without its gaps; a list of gaps alone is no list. */
export const cleanupList = <Item>(list: readonly Item[] | undefined) => {
  const items = list?.filter(isDefined);
  return items?.length ? items : undefined;
};

/** Room to scroll the end of a panel above those that are stacked over it. */
export const calculatePanelPaddingBottom = ({
  key,
  panelConfigurations,
}: Pick<PanelConfiguration, 'key'> & {
  readonly panelConfigurations: readonly PanelConfiguration[];
}) => {
  const index = panelConfigurations.findIndex((configuration) => configuration.key === key);
  return panelConfigurations
    .slice(index + 1)
    .reduce((total, { headerHeight }) => total + headerHeight, 60);
};

/** A receiver is saved under the name that the customer gives. */
export const shouldUpdateReceiver = (name?: string) => Boolean(name?.trim());

/** A payment that was opened for its kind brings its notes, which nobody overwrites. */
export const hasOwnNotes = (payload: PaymentPayload | undefined) =>
  Boolean(payload?.values) && payload?.type !== PaymentTransferType.UNDETERMINED;
