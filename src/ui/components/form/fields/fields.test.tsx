/*
 * Runs the form's fields inside a real store and form, and checks what a customer sees and what
 * the form holds. Each test renders its fields through `renderForm`, types or presses, and then
 * reads messages, values or the submit mock. Fields that are edited on another screen are followed
 * through the store: the test takes the payload of the navigation action and calls its callbacks
 * itself, in place of that screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { ValidationRule } from '~/content/dataContext/MandatoryFieldConfig';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import type { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { Form } from '../adapter/Form';
import type { NumericKeyboardPayload } from '../numeric-keyboard/useNumericKeyboard';
import { BoxTextInputFields } from './BoxTextInputFields';
import { FieldAmountInputListRow } from './FieldAmountInputListRow';
import { FieldTextInput } from './FieldTextInput';
import { FieldTextInputListRow } from './FieldTextInputListRow';
import type { TextInputScenePayload } from './TextInputScenePayload';

/**
 * The position of a rule becomes its priority, counted from 0, and its message joins label and
 * type: `configure('Code', ['minLength', 3])` reports "Code minLength".
 */
const configure = (label: string, ...rules: [ValidationRule['type'], unknown][]) => ({
  label,
  validationRules: rules.map(([type, value], priority) => ({
    type,
    value,
    priority,
    validationErrorLabel: `${label} ${type}`,
  })),
});

const renderForm = (children: ReactNode, initialValues: object = {}) => {
  const { store, actions } = createTestStore();
  // Dispatched before the first render, so that the labels and other content are in the store when
  // the fields read them.
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const onSubmit = jest.fn();
  render(
    <Provider store={store}>
      <Form onSubmit={onSubmit} initialValues={initialValues}>
        {({ handleSubmit, values }) => (
          <>
            {children}
            <output>{JSON.stringify(values)}</output>
            <button type="submit" aria-label="Submit" onClick={() => handleSubmit()} />
          </>
        )}
      </Form>
    </Provider>,
  );
  return {
    onSubmit,
    // An `output` element has the role `status`. JSON leaves out keys whose value is undefined, so
    // an emptied field is missing here and not null.
    getValues: () => JSON.parse(screen.getByRole('status').textContent),
    // Takes the last recorded action for the navigation request, so call it right after the press
    // that opens the screen.
    getOpenedScene: <Payload extends object>() => {
      const { config } = actions.at(-1) as ReturnType<typeof AppNavigationActions.navigateRequest>;
      return { title: config.title, payload: config.payload as Payload };
    },
  };
};

const enter = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
/**
 * The message of an invalid text is looked for after a blur, and the focus comes first as it would
 * for a customer.
 */
const leave = (label: string) => {
  fireEvent.focus(screen.getByLabelText(label));
  fireEvent.blur(screen.getByLabelText(label));
};

test('a field that must equal another one can be submitted once it does', () => {
  const { onSubmit } = renderForm([
    <FieldTextInput key="1" id="mail.first" mandatoryFieldConfig={configure('Mail')} />,
    <FieldTextInput
      key="2"
      id="mail.again"
      mandatoryFieldConfig={configure('Again', ['equalsField', 'mail.first'])}
    />,
  ]);
  enter('Mail', 'a@b.dk');
  fireEvent.click(screen.getByLabelText('Submit'));
  // The second field is still absent here and its rule reports it all the same, whereas a length
  // rule passes over an absent text.
  expect(screen.getByText('Again equalsField')).toBeTruthy();
  expect(onSubmit).not.toHaveBeenCalled();

  enter('Again', 'a@b.dk');
  fireEvent.click(screen.getByLabelText('Submit'));
  // A dot in a field's name makes a nested value: `mail.first` ends up as `first` inside `mail`.
  expect(onSubmit.mock.calls[0][0]).toEqual({ mail: { first: 'a@b.dk', again: 'a@b.dk' } });
});

test('an optional field can be emptied again; only a valid text is formatted', () => {
  const { getValues } = renderForm(
    <FieldTextInput
      id="code"
      mandatoryFieldConfig={configure('Code', ['minLength', 3])}
      formatInactiveValue={(value) => `no. ${value}`}
    />,
  );
  enter('Code', '12');
  leave('Code');
  expect(screen.getByText('Code minLength')).toBeTruthy();
  // Two characters break the minimum of three, so the text stays as typed, without the "no." in
  // front.
  expect(screen.getByLabelText('Code')).toHaveProperty('value', '12');

  enter('Code', '123');
  // `enter` fires a change without a focus. The field therefore counts as inactive and shows the
  // formatted text at once.
  expect(screen.getByLabelText('Code')).toHaveProperty('value', 'no. 123');

  enter('Code', '');
  expect(screen.queryByText('Code minLength')).toBeNull();
  // The field turns an empty text into undefined before it reaches the form, which is why the
  // minimum length no longer complains and the key is gone.
  expect(getValues()).toEqual({});
});

// The form starts with "abc". A fixed length of 4 caps the input at 4 and counts "3 / 4"; with
// `overflowMaxLength` the cap becomes 6 while the counter still measures against 4. A `maxLength`
// rule of 2 sets no cap, which the DOM reports as -1, and the counter shows -1 because the text is
// one character too long.
test.each([
  { rules: [['fixedLength', 4]], props: {}, maxLength: 4, counter: '3 / 4' },
  {
    rules: [['fixedLength', 4]],
    props: { overflowMaxLength: true, maxLength: 6 },
    maxLength: 6,
    counter: '3 / 4',
  },
  { rules: [['maxLength', 2]], props: {}, maxLength: -1, counter: '-1' },
] as const)('the rules $rules with $props limit a text to $maxLength', (sample) => {
  renderForm(
    <FieldTextInput
      id="code"
      mandatoryFieldConfig={configure(
        'Code',
        ...sample.rules.map(([type, value]) => [type, value] as [typeof type, number]),
      )}
      {...sample.props}
    />,
    { code: 'abc' },
  );
  expect(screen.getByLabelText('Code')).toHaveProperty('maxLength', sample.maxLength);
  expect(screen.getByText(sample.counter)).toBeTruthy();
});

test('a field that cannot be edited keeps no form from being submitted', () => {
  const { onSubmit } = renderForm(
    <FieldTextInput
      id="code"
      editable={false}
      mandatoryFieldConfig={configure('Code', ['required', true])}
    />,
  );
  fireEvent.click(screen.getByLabelText('Submit'));
  // The required text is empty, but `editable={false}` makes the field's rules inactive, so they
  // do not hold the submit back.
  expect(onSubmit).toHaveBeenCalled();
});

test('texts typed on a screen of their own come back into the form, with their errors', () => {
  // Collects what both `onChangeValue` callbacks get, in the order in which they run.
  const changes: unknown[] = [];
  const fields = [
    {
      id: 'name',
      mandatoryFieldConfig: configure('Name', ['required', true]),
      onChangeValue: (value?: string) => changes.push(value),
    },
    {
      id: 'town',
      mandatoryFieldConfig: configure('Town', ['maxLength', 4]),
      onChangeValue: (value?: string) => changes.push(value),
    },
  ];
  // The row and the box share the same fields, so both show and edit the same two values of the
  // form.
  const { getOpenedScene, getValues } = renderForm(
    [
      <FieldTextInputListRow key="row" title="Receiver" sceneTitle="Who" fields={fields} />,
      <BoxTextInputFields key="box" sceneTitle="Where" fields={fields} />,
    ],
    { name: 'Ane' },
  );

  fireEvent.click(screen.getByText('Receiver'));
  const { title, payload } = getOpenedScene<TextInputScenePayload>();
  expect(title).toBe('Who');
  // The payload carries a copy of the form's values at the moment of the press; the town has none
  // yet.
  expect(payload.fields.map(({ value }) => value)).toEqual(['Ane', undefined]);

  // Stands for the submit on the other screen. It changes the form outside any event of the
  // testing library, hence the `act`.
  act(() => payload.onChangeValues({ name: 'Bo', town: 'Odense' }));
  expect(getValues()).toEqual({ name: 'Bo', town: 'Odense' });
  expect(changes).toEqual(['Bo', 'Odense']);
  // "Odense" has six characters where four are allowed. The form takes the text anyway and reports
  // the error without a submit.
  expect(screen.getByText('Town maxLength')).toBeTruthy();

  fireEvent.click(screen.getByText('Town'));
  // A box passes on the field that was pressed; the row opens the screen without a `focusField`.
  expect(getOpenedScene<TextInputScenePayload>().payload.focusField).toBe('town');
});

test('a box tells what is wrong with a text that the form was opened with', () => {
  const fields = ['Note', 'Name'].map((id) => ({
    id,
    mandatoryFieldConfig: configure(id, ['required', true], ['maxLength', 3]),
  }));
  // "Rent" has four characters against a maximum of three, so its message is there from the first
  // render.
  renderForm(<BoxTextInputFields sceneTitle="Texts" fields={fields} />, { Note: 'Rent' });
  expect(screen.getByText('Note maxLength')).toBeTruthy();
  // The empty required field stays quiet until the customer has had a chance to fill it in.
  expect(screen.queryByText('Name required')).toBeNull();
});

test('an amount is typed on the numeric keyboard, and shown with its currency', async () => {
  const { getOpenedScene, getValues } = renderForm(
    <FieldAmountInputListRow
      id="amount"
      currencyCode="DKK"
      minValue={1}
      mandatoryFieldConfig={configure('Amount')}
    />,
  );
  fireEvent.click(screen.getByText('Amount'));
  const { payload } = getOpenedScene<NumericKeyboardPayload>();
  expect(payload).toMatchObject({ label: 'Amount', minValue: 1, showCurrencySymbol: true });

  // The number goes straight to the callback, past the keyboard screen, so `minValue` does not
  // stop it here. The awaited `act` lets promise callbacks run before the form is read.
  await act(async () => payload.onSubmit?.(-1234.5));
  expect(getValues()).toEqual({ amount: -1234.5 });
  // Accepts the currency on either side of the amount and any single character between amount and
  // a trailing "DKK". The minus sign is not part of the match.
  expect(screen.getByText(/1\.234,50.DKK|DKK.*1\.234,50/)).toBeTruthy();
});

test('an amount that the bank does not allow says so before anything is submitted', async () => {
  const { getOpenedScene } = renderForm(
    <FieldAmountInputListRow
      id="amount"
      currencyCode="DKK"
      mandatoryFieldConfig={configure(
        'Amount',
        ['required', true],
        ['regex', '^[0-9]+$'],
        ['max', 1000],
      )}
    />,
  );
  expect(screen.queryByText('Amount required')).toBeNull();
  fireEvent.click(screen.getByText('Amount'));
  await act(async () => getOpenedScene<NumericKeyboardPayload>().payload.onSubmit?.(5000));
  // 5000 consists of digits, as the pattern asks, but exceeds 1000, so the message of `max` is the
  // one expected.
  expect(screen.getByText('Amount max')).toBeTruthy();
});
