import { renderHook } from '@testing-library/react';
import { AxiosError, AxiosHeaders } from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { type ErrorConfig, ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { usePaymentErrorHandler } from './usePaymentErrorHandler';

const refuse = (code: string, data?: object) => {
  const config = { headers: new AxiosHeaders() };
  const response = { status: 400, statusText: '', headers: {}, config, data };
  return new VyxApiError(
    'Refused',
    code,
    new AxiosError('Refused', undefined, config, {}, response),
  );
};

/** The dialog's title, and of each button its text and what it does. */
const explain = (error: unknown, lacksReference = false) => {
  const { store, actions } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.DA_DK));
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  const done: unknown[] = [];
  const form = {
    navigateToPanel: (panel: string) => void done.push(panel),
    setApproveState: (state: string) => void done.push(state),
  };
  const { result } = renderHook(() => usePaymentErrorHandler(form), { wrapper });
  const acceptDuplicate = () => void done.push('again');
  result.current(error, { acceptDuplicate, lacksReference });
  const told = actions.find(({ type }) => type === ErrorHandlerActions.THROW_ERROR);
  const {
    modalTitle,
    modalMessage,
    callbackButtons = [],
  } = Object(told).errorConfig as ErrorConfig;
  const buttons = callbackButtons.map(([{ title }, press]) => {
    const [countDone, countActions] = [done.length, actions.length];
    for (const callback of [press].flat()) {
      callback();
    }
    const opened = actions.slice(countActions).map((action) => Object(action).config.sceneType);
    return [title, ...done.slice(countDone), ...opened];
  });
  return { title: modalTitle, message: modalMessage, buttons };
};

const toApproval = ['Approve', 'SwipeIdle'];
const duplicate = [
  ['Annuller', ...toApproval],
  ['Fortsæt', 'again'],
];
const toAmount = [['Ok', 'Main', 'SwipeIdle']];
const toApprovalWith = (title: string) => [[title, ...toApproval]];

test.each([
  ['EB00999:KSOP651E', 'Betalingen er allerede foretaget', duplicate],
  ['EB00999:KSOP665E', 'Betalingen er allerede foretaget', duplicate],
  ['EB00999:KSOB155E', 'Betalingen er allerede foretaget', duplicate],
  [
    'EB00999:KSOB113E',
    'Beløbet overskrider din beløbsgrænse',
    [
      ['Tilbage til betalingen', ...toApproval],
      ['Ret beløbsgrænse', ...toApproval, 'TransferLimitScene'],
    ],
  ],
  ['EB00999:KSOB112E', 'Beløbet overskrider bankens beløbsgrænse', toAmount],
  ['EB00999:KSOB114E', 'Beløbet overskrider bankens beløbsgrænse', toAmount],
  [
    'EB00999:KSPS470E',
    undefined,
    [...toApprovalWith('Tilbake til betalingen'), ...toApprovalWith('Fullfør uten KID')],
  ],
  ['EB00999:KSPS480E', 'Tilbake til KID', toApprovalWith('Tilbake til KID')],
  ['EB00999:KSPR820E', 'Missing OCR', toApprovalWith('Ok')],
  ['EB00999:KSPR822E', 'Betalingsid felaktikt', toApprovalWith('Redigera')],
  ['EB0', undefined, toApprovalWith('Ok')],
  ['EB7', undefined, toApprovalWith('Ok')],
])('a payment refused with %s comes back where it can be mended', (code, title, buttons) => {
  expect(explain(refuse(code))).toMatchObject({ title, buttons });
});

test('a Swedish slip hears of its missing reference', () => {
  const { title, buttons } = explain(refuse('EB0'), true);
  expect([title, buttons]).toEqual(['Missing OCR or Message', toApprovalWith('Ok')]);
});

test.each([
  // The bank doesn't always write a code as its content does.
  [[{ code: 'amountRequired' }, { code: 'Other' }], 'Feltet skal udfyldes\n\nOther'],
  [[], undefined],
])('a payment abroad hears of each of its faults: %j', (errors, text) => {
  const { message, buttons } = explain(refuse('EB7', { foreignTransfer: {}, errors }));
  expect([message, buttons]).toEqual([text, toApprovalWith('Ok')]);
});
