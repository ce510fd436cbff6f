import { useEffect } from 'react';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { getNumberOfPanelRows } from '~/ui/scenes/payments/internal/paymentPanelRules';

const fields = [
  'giroDkName',
  'giroDkAddressLine1',
  'giroDkAddressLine2',
  'giroDkPostalCode',
  'giroDkCity',
];

/** Tells how many lines sum up who pays: the panel's header is as high as they need. */
export const InfoRowCounter = ({ onChange }: { onChange: (count: number) => void }) => {
  const { getValue } = useFormValues();
  const count = getNumberOfPanelRows(fields.map(getValue));
  useEffect(() => onChange(count), [count, onChange]);
  return null;
};
