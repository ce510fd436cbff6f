import type { DescriptionEntry } from '~/ui/components/description/DescriptionEntry';
import { ReceiptDetails } from '~/ui/components/receipt/ReceiptDetails';

/** The figures of a mortgage loan. */
export const MortgageDetailsList = ({
  descriptionList,
}: {
  descriptionList: readonly DescriptionEntry[];
}) => <ReceiptDetails details={descriptionList} />;
