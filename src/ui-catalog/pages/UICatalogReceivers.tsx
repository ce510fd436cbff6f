/*
 * Draws one list of five stub receivers in two ways: whole in a ReceiverScrollView, then its first
 * three as single ReceiverUserItem elements with explicit payment colours. The list is built once
 * at module load, so both sections and later re-renders use the same objects.
 */
import { transferReceiverStub } from '~/mocks/stubs/receivers/receiverStubs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ReceiverScrollView } from '~/ui/scenes/payments/receivers/ReceiverScrollView';
import { ReceiverUserItem } from '~/ui/scenes/payments/receivers/ReceiverUserItem';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

const receivers = Array.from({ length: 5 }, () => transferReceiverStub());
/**
 * Index of the selected item and also the cut-off for the slice: with 2, items 0, 1 and 2 are
 * drawn and the last one is selected. It must stay below receivers.length, or no item is marked.
 */
const SELECTED = 2;

export const UICatalogReceivers = () => {
  const { bg, fg } = colorScheme.commonColors.payment;
  return (
    <CatalogPage>
      <UICatalogSection text="ReceiverScroll">
        <ReceiverScrollView
          receivers={receivers}
          onReceiverPress={doNothing}
          onShowAllButtonPress={doNothing}
          showAllLabel="Vis alle"
        />
      </UICatalogSection>
      <UICatalogSection text="ReceiverScroll" style={{ backgroundColor: bg.color }}>
        {receivers.slice(0, SELECTED + 1).map((receiver, index) => (
          <ReceiverUserItem
            // biome-ignore lint/suspicious/noArrayIndexKey: the samples never change
            key={index}
            receiver={receiver}
            selected={index === SELECTED}
            color={fg.color}
            initialsColor={fg.color}
            backgroundColor={bg.variation3}
            initialsColorBackground={bg.variation2}
            onPress={doNothing}
            onEditButtonPress={doNothing}
          />
        ))}
      </UICatalogSection>
    </CatalogPage>
  );
};
