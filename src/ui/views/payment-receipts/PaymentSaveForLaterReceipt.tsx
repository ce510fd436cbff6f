import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { Spot } from '~/ui/components/spot/Spot';
import { SpotContentTitleIcon } from '~/ui/components/spot/SpotContentTitleIcon';

type Props = { title: string; buttonTitle: string; onPress: () => void };

/** Shown in place of a receipt when a payment waits for its approval. */
export const PaymentSaveForLaterReceipt = ({ title, buttonTitle, onPress }: Props) => {
  useAnnouncement(title);
  return (
    <Spot
      renderContent={() => <SpotContentTitleIcon title={title} icon="bell" />}
      buttons={[{ title: buttonTitle, onPress }]}
    />
  );
};
