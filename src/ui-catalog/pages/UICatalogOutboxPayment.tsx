import { OutboxPaymentListItem } from '~/ui/scenes/outbox/shared/OutboxPaymentListItem';
import { CatalogPage } from '~/ui-catalog/kit/CatalogPage';
import { doNothing } from '~/ui-catalog/kit/sampleTexts';
import { Toggle } from '~/ui-catalog/kit/stateHolders';

const model = {
  title: 'Jord',
  subtitle: 'Bakkens Planteskole',
  amount: '5.200,00 EUR',
  date: '23/23/2005',
  icon: 'arrowTowards',
  paymentTypeLabel: 'Betaling',
  status: 'Status',
} as const;

const samples = [
  { isChoosable: true, title: 'Orkideer' },
  { isChoosable: true },
  { isChoosable: false },
  { isChoosable: false },
  { isChoosable: true, isSummary: true },
  { isChoosable: false, isSummary: true },
  { isChoosable: false, isSummary: true },
];

export const UICatalogOutboxPayment = () => (
  <CatalogPage>
    {samples.map(({ isChoosable, isSummary, title = model.title }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the samples never change
      <Toggle key={index}>
        {(isActive, flip) => (
          <OutboxPaymentListItem
            model={{ ...model, title }}
            active={isActive}
            onPress={isChoosable ? flip : undefined}
            onContextMenuPress={isSummary ? undefined : doNothing}
            contextMenuLabel="Menu"
            isSummary={isSummary}
          />
        )}
      </Toggle>
    ))}
  </CatalogPage>
);
