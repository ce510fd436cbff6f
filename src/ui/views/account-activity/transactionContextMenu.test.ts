import { Country } from '~/api/types/Country';
import type { FuturePayment } from '~/api/types/futurePayments';
import { buildTransactionItemContextMenuV2 } from './transactionContextMenu';

type Item = Pick<FuturePayment, 'permissions' | 'scheduledPaymentType'>;

const labels = {
  transactionContextMenuDeleteTitle: 'delete',
  transactionContextMenuEditTitle: 'edit',
};
const texts = { labels, generalLabels: { dialogDetailButton: 'view' } };

test.each<[Country, Item, boolean, string[]]>([
  [
    Country.DK,
    { permissions: ['View', 'Edit', 'Reject'], scheduledPaymentType: 'MoneyTransfer' },
    false,
    ['delete', 'edit'],
  ],
  [Country.DK, { permissions: ['Edit', 'Reject'] }, false, ['delete']],
  [Country.NO, { permissions: ['Edit'], scheduledPaymentType: 'ScheduledPayment' }, false, []],
  [Country.SE, { permissions: [] }, true, ['view']],
  [Country.DK, { permissions: undefined }, false, []],
  [Country.SE, { permissions: ['Edit'], scheduledPaymentType: 'ForeignTransfer' }, false, []],
  [Country.NO, { permissions: ['Edit'], scheduledPaymentType: 'ForeignTransfer' }, false, ['edit']],
])('in %s, a payment with %j offers', (country, item, hasEInvoice, expected) => {
  const actions = buildTransactionItemContextMenuV2(item, hasEInvoice, texts, country);
  expect(actions.map(({ title }) => title)).toEqual(expected);
});
