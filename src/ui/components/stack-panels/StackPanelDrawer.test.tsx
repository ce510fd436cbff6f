import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import type { ValidationRule } from '~/content/dataContext/MandatoryFieldConfig';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { StackPanelDrawer } from './StackPanelDrawer';

const panels = ['From', 'To', 'Amount', 'Approve'].map((key) => ({
  key,
  headerHeight: 80,
  nextupHeight: 60,
}));

const tooShort: ValidationRule = {
  type: 'minLength',
  value: 3,
  priority: 1,
  validationErrorLabel: 'Too short',
};

type Props = { onSubmit: (values: object) => void; isCollapsed?: boolean };

const PaymentForm = ({ onSubmit, isCollapsed }: Props) => {
  const [currentIndex, setCurrentIndex] = useState(0);
  const [completedIndex, setCompletedIndex] = useState(0);
  return (
    <Form onSubmit={onSubmit}>
      {({ handleSubmit }) => (
        <>
          <StackPanelDrawer
            currentIndex={currentIndex}
            completedIndex={completedIndex}
            panelConfigurations={panels}
            collapsedStackEnabled={isCollapsed}
            renderPanel={({ key }) => (
              <FieldTextInput
                id={key}
                mandatoryFieldConfig={{ label: key, validationRules: [tooShort] }}
              />
            )}
            onChange={(_panel, index) => {
              setCurrentIndex(index);
              setCompletedIndex(Math.max(index, completedIndex));
            }}
            headerPressEnabled={({ key }) => key !== 'Approve'}
            accessibilityPanelNavigationLabel={(key) => `Go to ${key}`}
          />
          <button type="button" aria-label="Start again" onClick={() => setCompletedIndex(0)} />
          <button type="submit" aria-label="Submit" onClick={() => handleSubmit()} />
        </>
      )}
    </Form>
  );
};

const renderPayment = (isCollapsed = false) => {
  const { store } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const onSubmit = jest.fn();
  const draw = (height: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width: 375, height }}>
      <Provider store={store}>
        <PaymentForm onSubmit={onSubmit} isCollapsed={isCollapsed} />
      </Provider>
    </SafeAreaFrameContext>
  );
  const { rerender } = render(draw(812));
  return { onSubmit, resizeWindow: (height: number) => rerender(draw(height)) };
};

const enter = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }));
  // A second press in the same frame would be ignored.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
};
const getFields = () => screen.getAllByRole('textbox').map((field) => field.ariaLabel);

test('one form keeps every value while its panels open, close and come back', async () => {
  const { onSubmit } = renderPayment();
  enter('From', 'savings');
  await press('Go to To');
  enter('To', 'me');
  await press('Go to Amount');
  enter('Amount', '100');

  await press('Submit');
  expect(onSubmit).not.toHaveBeenCalled();
  expect(screen.getByText('Too short')).toBeTruthy();

  await press('Go to From');
  await press('Start again');
  expect(screen.queryByLabelText('Amount')).toBeNull();

  await press('Go to To');
  expect(screen.getByLabelText('To')).toHaveProperty('value', 'me');
  enter('To', 'mother');
  await press('Go to Amount');
  expect(screen.getByLabelText('Amount')).toHaveProperty('value', '100');

  await press('Submit');
  expect(onSubmit.mock.calls[0][0]).toEqual({ From: 'savings', To: 'mother', Amount: '100' });
});

test('a collapsed stack opens at its last panel; a panel that is closed stays closed', async () => {
  renderPayment(true);
  await press('Go to To');
  await press('Go to Amount');
  await press('Go to Approve');
  await press('Go to From');

  await press('Go to To');
  // Of the panels that are not current, only the next one can be read.
  expect(getFields()).toEqual(['Amount', 'Approve']);
});

test('the next panel stays at the lower edge of a window that is resized', async () => {
  const { resizeWindow } = renderPayment();
  const getTransform = () =>
    screen.getByTestId('panelHeaderTo').parentElement?.parentElement?.style.transform;
  expect(getTransform()).toBe('translateY(672px)');

  resizeWindow(600);
  await waitFor(() => expect(getTransform()).toBe('translateY(460px)'));
});
