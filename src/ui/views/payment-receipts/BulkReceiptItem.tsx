import {
  isInternalTransferOutboxReceiptItem,
  isOutboxBundleReceiptItem,
  isPaymentsFileItem,
} from '~/api/guards/signingReceiptGuards';
import { SigningOperationReceiptItemType } from '~/api/types/enums';
import type { ReceiptItem as Item, SigningOperationReceiptItem } from '~/api/types/signing';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useLookupErrorLabel } from '~/core/errors/useLookupErrorLabel';
import { OutboxBundleItem } from './OutboxBundleItem';
import { PaymentsFileReceiptItem } from './PaymentsFileReceiptItem';
import { ReceiptItem } from './ReceiptItem';
import {
  giroSigningOperationReceiptItemMapper,
  paymentAgreementSigningOperationReceiptItemMapper,
  paymentFileSigningOperationReceiptItemMapper,
  paymentSigningOperationReceiptItemMapper,
} from './signingReceiptItemMappers';

type Props<Operation> = { item: Operation; withBorder?: boolean };

/** Operations that move no money, such as consents, have no row. */
const SigningOperationItem = ({ item, withBorder }: Props<SigningOperationReceiptItem>) => {
  const intl = useIntl();
  const lookupErrorLabel = useLookupErrorLabel();
  const {
    labels: { paymentStatusTypes },
  } = useLabelProvider<{ paymentStatusTypes?: readonly LabelMapping[] }>(SceneType.OUTBOX_PAYMENT);
  switch (item.type) {
    case SigningOperationReceiptItemType.GIRO:
      return (
        <ReceiptItem
          {...giroSigningOperationReceiptItemMapper(intl, item, paymentStatusTypes)}
          withBorder={withBorder}
        />
      );
    case SigningOperationReceiptItemType.AVTALEGIRO:
    case SigningOperationReceiptItemType.AUTOGIRO:
      return (
        <ReceiptItem
          {...paymentAgreementSigningOperationReceiptItemMapper(
            item,
            paymentStatusTypes,
            lookupErrorLabel,
          )}
          withBorder={withBorder}
        />
      );
    case SigningOperationReceiptItemType.PAYMENTFILE:
      return (
        <PaymentsFileReceiptItem
          paymentsFileItem={paymentFileSigningOperationReceiptItemMapper(item)}
        />
      );
    case SigningOperationReceiptItemType.MONEYTRANSFER:
      return (
        <ReceiptItem
          {...paymentSigningOperationReceiptItemMapper(intl, item, paymentStatusTypes)}
          withBorder={withBorder}
        />
      );
    default:
      return null;
  }
};

export const BulkReceiptItem = ({
  item,
  withBorder,
  isRefused,
}: Props<Item> & { isRefused?: boolean }) => {
  if (isInternalTransferOutboxReceiptItem(item)) {
    const { type: _, ...texts } = item;
    return <ReceiptItem {...texts} withBorder={withBorder} />;
  }
  if (isPaymentsFileItem(item)) {
    return <PaymentsFileReceiptItem paymentsFileItem={item} />;
  }
  return isOutboxBundleReceiptItem(item) ? (
    <OutboxBundleItem item={item} withBorder={withBorder} isRefused={isRefused} />
  ) : (
    <SigningOperationItem item={item} withBorder={withBorder} />
  );
};
