import { StyleSheet } from 'react-native';
import type { Receiver, ReceiverType } from '~/api/types/receivers';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { LoadViewSlide } from '~/ui/components/loading/LoadViewSlide';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { usePaymentLabels } from '../internal/usePaymentLabels';
import { listReceivers } from './listedReceivers';
import { ReceiverUserItem } from './ReceiverUserItem';
import { useChangedReceiver } from './useChangedReceiver';
import { useInfiniteReceiversFromSelectedAccountHolders } from './useInfiniteReceiversFromSelectedAccountHolders';
import { useReceiverMenu } from './useReceiverMenu';

type Props = {
  onReceiverSelected: (receiver: Receiver) => unknown;
  receiverType: ReceiverType;
  /** The receiver that the form holds; marked only if it was chosen from this list. */
  receiverId?: number;
  isSavedReceiver: boolean;
  /** The receiver that the form holds has got another name or account. */
  onHeldReceiverChanged?: (receiver: Receiver) => void;
  /** The customer has deleted the receiver that the form holds, who must not be paid any more. */
  onHeldReceiverDeleted?: () => void;
  selectedGiroOcrValue?: string;
  noResultsLabelColor?: string;
  showMoreButtonColor?: string;
};

/** Whom the customer has saved, to choose from, change or delete. */
export const SavedReceiversView = ({
  onReceiverSelected,
  receiverType,
  receiverId,
  isSavedReceiver,
  onHeldReceiverChanged,
  onHeldReceiverDeleted,
  selectedGiroOcrValue,
  noResultsLabelColor = colorScheme.commonColors.payment.fg.shade5,
  showMoreButtonColor = colorScheme.commonColors.payment.fg.color,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { accountToSavedReceiversShowMore } = usePaymentLabels();
  const { data, error, isLoading, isFetching, hasNextPage, fetchNextPage } =
    useInfiniteReceiversFromSelectedAccountHolders(receiverType);
  const { openMenu, isDeleting } = useReceiverMenu(
    onHeldReceiverDeleted &&
      (({ id }) => {
        if (id === receiverId) {
          onHeldReceiverDeleted();
        }
      }),
  );
  const { bg, fg } = colorScheme.commonColors.payment;
  const receivers = listReceivers(
    data?.pages.flatMap(({ content }) => content) ?? [],
    receiverType,
  );
  useChangedReceiver(
    receivers.find(({ id }) => id === receiverId),
    onHeldReceiverChanged,
  );

  return (
    <LoadViewSlide loading={isLoading || isDeleting} offsetSpinnerTop={40}>
      {receivers.map((receiver) => (
        <ReceiverUserItem
          key={receiver.id}
          receiver={receiver}
          onPress={onReceiverSelected}
          onEditButtonPress={openMenu}
          selected={isSavedReceiver && receiver.id === receiverId}
          selectedGiroOcrValue={selectedGiroOcrValue}
          color={fg.color}
          backgroundColor={bg.variation3}
          initialsColor={fg.color}
          initialsColorBackground={bg.variation1}
        />
      ))}
      {!data && error && <FailedListPlaceholder error={error} color={showMoreButtonColor} />}
      {data && receivers.length === 0 && (
        <TextPlain
          text={generalLabels.noSearchResultsHeader}
          color={noResultsLabelColor}
          style={styles.empty}
        />
      )}
      {hasNextPage && (
        <ButtonShy
          title={accountToSavedReceiversShowMore}
          color={showMoreButtonColor}
          onPress={() => {
            if (!isFetching) {
              void fetchNextPage();
            }
          }}
        />
      )}
    </LoadViewSlide>
  );
};

const styles = StyleSheet.create({ empty: { textAlign: 'center' } });
