/*
 * Tests fields with rules inside a real form, through what a user sees and what is submitted.
 * Field shows a value with its error, Writer changes a value from outside the field, and
 * renderForm puts them in a form whose button tells whether it is valid. The function it returns
 * draws other content in the same form, so that fields can go and come back while the form keeps
 * its state.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { ValidationRule } from '~/content/dataContext/MandatoryFieldConfig';
import { Form } from './Form';
import { useFormValues } from './useFormValues';
import { useRuledField } from './useRuledField';

/**
 * The label spells out the rule, such as "maxLength 4", so a test can find the error by its text.
 */
const rule = (type: ValidationRule['type'], value: unknown): ValidationRule => ({
  type,
  value,
  priority: 1,
  validationErrorLabel: `${type} ${value}`,
});

const Field = ({ name, rules }: { name: string; rules: ValidationRule[] }) => {
  const field = useRuledField<string>(name, rules);
  return (
    <>
      <input
        aria-label={name}
        value={field.value ?? ''}
        onChange={({ target }) => field.change(target.value || undefined)}
        onBlur={field.blur}
      />
      {field.errorMessage}
    </>
  );
};

/**
 * The value it writes has five characters, one more than the rule in the last test allows.
 */
const Writer = () => {
  const { getValue, setValue } = useFormValues();
  return (
    <button type="button" onClick={() => setValue('text', 'abcde')}>
      {String(getValue('text'))}
    </button>
  );
};

const onSubmit = jest.fn();

const renderForm = (children: ReactNode) => {
  // initialValues is a new object on each draw but has equal contents, so the form doesn't start
  // anew.
  const draw = (content: ReactNode) => (
    <Form onSubmit={onSubmit} initialValues={{ amount: '1', text: 'old' }}>
      {({ handleSubmit, hasValidationErrors }) => (
        <>
          {content}
          <button type="button" onClick={() => handleSubmit()}>
            {hasValidationErrors ? 'invalid' : 'valid'}
          </button>
        </>
      )}
    </Form>
  );
  const { rerender } = render(draw(children));
  return (next: ReactNode) => rerender(draw(next));
};

/**
 * Needs a label that occurs once; where two fields share a name, the test picks an input itself.
 */
const type = (name: string, value: string) =>
  fireEvent.change(screen.getByLabelText(name), { target: { value } });

// Also removes the return value that a test has set, so that no refusal carries over.
beforeEach(() => onSubmit.mockReset());

test('an entry survives that its panel closes and opens again', () => {
  // The keys keep the text field mounted while the one before it leaves the list.
  const amount = <Field key="amount" name="amount" rules={[]} />;
  const text = <Field key="text" name="text" rules={[]} />;
  const draw = renderForm([amount, text]);
  type('amount', '500');

  // The amount field is unmounted here, and another field changes before it returns.
  draw([text]);
  type('text', 'new');
  draw([amount, text]);

  expect(screen.getByLabelText('amount')).toHaveProperty('value', '500');
  fireEvent.click(screen.getByRole('button'));
  expect(onSubmit.mock.calls[0][0]).toEqual({ amount: '500', text: 'new' });
});

test('the rules of all components with one name count, and so do rules that change', () => {
  const draw = renderForm([
    <Field key="1" name="text" rules={[rule('minLength', 2)]} />,
    <Field key="2" name="text" rules={[rule('maxLength', 4)]} />,
  ]);
  // Both inputs edit the same value, so typing into one is enough.
  const [first] = screen.getAllByLabelText('text');
  const enter = (value: string) => {
    fireEvent.change(first as HTMLElement, { target: { value } });
    return screen.getByRole('button');
  };

  // "a" is shorter than 2, "abc" fits both rules, and "abcde" is longer than 4.
  expect(['a', 'abc', 'abcde', ''].map((value) => enter(value).textContent)).toEqual([
    'invalid',
    'valid',
    'invalid',
    'valid',
  ]);

  enter('abc');
  // No value is entered after this, so the changed rules alone must bring about the new check.
  draw(<Field key="1" name="text" rules={[rule('minLength', 9)]} />);
  expect(screen.getByRole('button').textContent).toBe('invalid');
});

test('a value written from elsewhere shows its error at once; a refused one until it changes', async () => {
  renderForm([
    <Field key="text" name="text" rules={[rule('maxLength', 4)]} />,
    <Writer key="writer" />,
  ]);

  // The writer's button still shows the initial text. The field never loses focus in this test, so
  // the error appears because setValue marks it as touched.
  fireEvent.click(screen.getByText('old'));
  expect(screen.getByText('abcde')).toBeTruthy();
  expect(screen.getByText('maxLength 4')).toBeTruthy();

  // An object returned from onSubmit is taken as errors by field name.
  onSubmit.mockReturnValue({ text: 'refused' });
  // The entry has to pass the rule first, since an invalid form would not call onSubmit.
  type('text', 'abc');
  // Waits until the result of the submission has been drawn.
  await act(async () => fireEvent.click(screen.getByText('valid')));
  expect(screen.getByText('refused')).toBeTruthy();
  // Four characters still pass the rule, so no other error takes the place of the refusal.
  type('text', 'abcd');
  expect(screen.queryByText('refused')).toBeNull();
});
