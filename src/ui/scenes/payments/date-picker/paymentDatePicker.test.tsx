import { fireEvent, screen, waitFor } from '@testing-library/react';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { openMainArea } from '~/app/testing/openMainArea';
import { dateUtc } from '~/base/helpers/dates';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DirtyCheckDialogResponse } from '~/ui/components/form/unsaved-changes/useDirtyCheckWarningDialog';

const { NORMAL, EXPRESS } = MoneyTransferPaymentSpeedType;
const day = (days: number) => dateUtc().add(days, 'day').format('YYYY-MM-DD');
const noRules = { label: '', validationRules: [] };

const openPicker = async (date?: string) => {
  const onChange = jest.fn();
  const { send } = await openMainArea();
  await send(
    AppNavigationActions.navigateRequest(
      MutedSceneProcedures.paymentDatePickerScene(
        {
          onChange,
          date,
          mandatoryFieldConfigDate: noRules,
          mandatoryFieldConfigMoneyTransferPaymentSpeed: noRules,
          paymentSpeedConfig: {
            options: [{ type: EXPRESS }, { type: NORMAL }],
            defaultType: NORMAL,
          },
          speedOptionLabels: {
            standardTransferLabel: 'Standard',
            standardTransferNote: '',
            expressTransferLabel: 'Express',
            expressTransferNote: '',
            sameDayTransferLabel: '',
            sameDayTransferNote: '',
          },
          speedOptionListRowTitle: 'Speed',
          disabledBankDays: [day(0), day(1)],
          internalTransfer: false,
        },
        'Date',
      ),
    ),
  );
  return onChange;
};

const chooseSpeed = async (current: string, speed: string) => {
  fireEvent.click(await screen.findByText(current));
  fireEvent.click(await screen.findByText(speed));
};

afterEach(() => jest.restoreAllMocks());

test('a speed moves the date to the first day on which it is possible', async () => {
  const onChange = await openPicker();
  await chooseSpeed('Standard', 'Express');
  await screen.findByText('Express');
  const marked = screen.getByTestId('calendarId').querySelector('[aria-pressed="true"]');
  expect(marked?.textContent).toBe(String(dateUtc().date()));
  await chooseSpeed('Express', 'Standard');
  await screen.findByText('Standard');
  fireEvent.click(await screen.findByRole('button', { name: 'Godkend' }));
  await waitFor(() => expect(onChange).toHaveBeenCalled());
  const { date, moneyTransferPaymentSpeed } = onChange.mock.calls[0][0];
  expect([dateUtc(date).format('YYYY-MM-DD'), moneyTransferPaymentSpeed]).toEqual([day(2), NORMAL]);
});

test('a date that the bank writes as its own midnight stays that day', async () => {
  const onChange = await openPicker(`${day(5)}T00:00:00+02:00`);
  fireEvent.click(await screen.findByRole('button', { name: 'Godkend' }));
  await waitFor(() => expect(onChange).toHaveBeenCalled());
  expect(dateUtc(onChange.mock.calls[0][0].date).format('YYYY-MM-DD')).toBe(day(5));
});

test.each([
  [DirtyCheckDialogResponse.SUBMIT, 1],
  [DirtyCheckDialogResponse.CANCEL, 0],
])('a customer who leaves with another date is asked: %s', async (buttonId, answers) => {
  const onChange = await openPicker();
  await chooseSpeed('Standard', 'Express');
  await screen.findByText('Express');
  jest.spyOn(Dialog, 'showModal').mockResolvedValue({
    dialogId: 0,
    payload: { status: 'ButtonPressed', buttonId },
  });
  fireEvent.click(screen.getAllByRole('button', { name: /luk/i }).at(-1) as HTMLElement);
  await waitFor(() => expect(screen.queryByText('Express')).toBeNull());
  expect(onChange).toHaveBeenCalledTimes(answers);
});
