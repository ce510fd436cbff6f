import { render } from '@testing-library/react';
import type { FormApi } from 'final-form';
import { Form } from '~/ui/components/form/adapter/Form';
import { useDefaultValues } from './useDefaultValues';

const Defaults = ({ values }: { values: object }) => {
  useDefaultValues(values);
  return null;
};

test('fields take new defaults, but for what the customer has entered, also in closed panels', () => {
  let form: FormApi<Record<string, unknown>> | undefined;
  const friday = '2026-02-27';
  const first = { date: new Date(friday), speed: 'EXPRESS', note: undefined };
  const draw = (defaults: object) => (
    <Form<Record<string, unknown>> initialValues={first} onSubmit={() => undefined}>
      {(props) => {
        form = props.form;
        return <Defaults values={defaults} />;
      }}
    </Form>
  );
  const { rerender } = render(draw(first));
  form?.change('speed', 'NORMAL');
  form?.change('receiver', 'Karen');
  // The same day as another object is still the default.
  form?.change('date', new Date(friday));

  const monday = new Date('2026-03-02');
  rerender(draw({ date: monday, speed: 'SAME_DAY', note: 'Rent' }));
  expect(form?.getState().values).toEqual({
    date: monday,
    speed: 'NORMAL',
    note: 'Rent',
    receiver: 'Karen',
  });
});
