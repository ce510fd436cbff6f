import { fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { assertExists } from '~/base/assertExists';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { DemoAdvisor } from '~/mocks/customer/messages/advisors';
import { createMessage, createThread } from '~/mocks/customer/messages/conversations';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { getAdvisorSelectOptionValue } from './shared/getAdvisorSelectOptionValue';

type Options = Parameters<typeof openMainArea>[0];
type Bank = Parameters<NonNullable<NonNullable<Options>['prepareBank']>>[0];

const { CREATE_MESSAGE, CREATE_THREAD, LIST_MESSAGES, LIST_THREADS } = tarnTestEndpoints;

/** Refuses the first request; the demo's bank takes the others. */
const failOnce = <Payload,>(
  bank: Bank,
  path: string,
  answer: (payload: Payload) => unknown,
  sent: unknown[],
) =>
  bank.onPost(path).reply(({ data }) => {
    const payload = JSON.parse(data);
    sent.push(payload);
    return sent.length === 1 ? [500] : [200, answer(payload)];
  });

const findField = () => screen.findByLabelText<HTMLTextAreaElement>('Skriv her...');

const isSendable = () =>
  screen.getByRole('button', { name: 'Godkend' }).getAttribute('aria-disabled') !== 'true';

/** Waits until an earlier message has been sent. */
const write = async (text: string) => {
  fireEvent.change(await findField(), { target: { value: text } });
  await waitFor(() => expect(isSendable()).toBe(true));
};

const send = async (text: string) => {
  await write(text);
  fireEvent.click(screen.getByRole('button', { name: 'Godkend' }));
};

const openThreads = async (options: Options) => {
  const app = await openMainArea(options);
  await app.send(
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_ACTION_CENTER_TAB),
  );
  await app.send(AppNavigationActions.navigateRequest(SceneProcedures.communicationEntryScene()));
  return app;
};

const openThread = async (options: Options) => {
  const app = await openThreads(options);
  fireEvent.click(await screen.findByRole('button', { name: /Lån til nyt køkken/ }));
  await screen.findByText('Lånetilbud.pdf');
  return app;
};

it('nobody is told that there are no messages while they can’t be read', async () => {
  await openThreads({ prepareBank: (bank) => bank.onPost(LIST_THREADS).reply(503) });
  expect(await screen.findByText('Fejl')).toBeTruthy();
  expect(screen.queryByText('Ingen beskeder')).toBeNull();
});

it('who listens hears which messages are unread or private', async () => {
  await openThreads({});
  expect(await screen.findByRole('button', { name: /Lån til nyt køkken.*Ulæst/ })).toBeTruthy();
  expect(screen.getByRole('button', { name: /Ukendt køb på kortet.*Privat/ })).toBeTruthy();
  expect(screen.queryByRole('button', { name: /Ukendt køb på kortet.*Ulæst/ })).toBeNull();
});

it('an answer that the bank doesn’t take returns to its field, is sent once, and then read out', async () => {
  const sent: unknown[] = [];
  await openThread({ prepareBank: (bank) => failOnce(bank, CREATE_MESSAGE, createMessage, sent) });
  await send('Ja tak');
  expect(await screen.findByRole('alert')).toBeTruthy();
  expect((await findField()).value).toBe('Ja tak');

  fireEvent.click(screen.getByRole('button', { name: 'Godkend' }));
  await waitFor(() => expect(sent).toHaveLength(2));
  await waitFor(() => expect(screen.queryByRole('alert')).toBeNull());
  expect((await findField()).value).toBe('');
  expect(document.activeElement).toBe(await findField());
  const bubbles = screen.getAllByText('Ja tak').filter((text) => !text.closest('[role="button"]'));
  expect(bubbles).toHaveLength(1);
  await waitFor(() => expect(document.getElementById('announcements')?.textContent).toBe('Ja tak'));
});

it('a conversation can be read although the bank has null for empty texts and lists', async () => {
  const message = { createdTimestamp: '2026-05-01T10:00:00Z', createdByMe: false };
  const messages = [
    { ...message, messageKey: '1', body: 'Vi ringer i morgen', attachments: null },
    {
      ...message,
      messageKey: '2',
      body: null,
      createdByName: null,
      attachments: [{ attachmentKey: '3', filename: 'Lånetilbud.pdf' }],
    },
  ];
  await openThread({ prepareBank: (bank) => bank.onGet(LIST_MESSAGES).reply(200, { messages }) });
  expect(await screen.findByText('Vi ringer i morgen')).toBeTruthy();
});

const openForm = async (options: Options, openApp = openMainArea) => {
  const app = await openApp(options);
  const agreement = MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A;
  await app.send(
    AppNavigationActions.navigateOverlayRequest(
      SceneProcedures.communicationCreateThreadFormScene({
        senderAgreementCombinedKey: agreement,
        initialAdvisorSelectOptionKey: getAdvisorSelectOptionValue(DemoAdvisor.OWN, agreement),
      }),
    ),
  );
  const press = async (name: string | RegExp) =>
    fireEvent.click(assertExists((await screen.findAllByRole('button', { name })).at(-1)));
  await press(/^Overskrift/);
  fireEvent.change(await screen.findByLabelText('Overskrift'), { target: { value: 'Ferie' } });
  await press('Godkend');
  await press(/^Kategori/);
  await press('Kort');
  await press('Ok');
  return app;
};

it('a new thread is made once; what is written next answers in it', async () => {
  const threads: unknown[] = [];
  const answers: { threadKey: string }[] = [];
  const { actions } = await openForm({
    prepareBank: (bank) => {
      failOnce(bank, CREATE_THREAD, createThread, threads);
      bank.onPost(CREATE_MESSAGE).reply(({ data }) => {
        answers.push(JSON.parse(data));
        return [500];
      });
    },
  });
  await send('Kan jeg bruge kortet i Italien?');
  await waitFor(() =>
    expect(actions.some(({ type }) => type === ErrorHandlerActions.THROW_ERROR)).toBe(true),
  );
  await waitFor(async () =>
    expect((await findField()).value).toBe('Kan jeg bruge kortet i Italien?'),
  );

  const button = screen.getByRole('button', { name: 'Godkend' });
  fireEvent.click(button);
  fireEvent.click(button);
  await screen.findByText('Kan jeg bruge kortet i Italien?');
  await write('Og i Schweiz?');
  expect(threads).toHaveLength(2);
  expect(threads[1]).toEqual({
    agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A,
    advisorKey: DemoAdvisor.OWN,
    categoryId: 2,
    subject: 'Ferie',
    messageBody: 'Kan jeg bruge kortet i Italien?',
    isPrivate: false,
    fileKeys: [],
  });

  await send('Og i Schweiz?');
  await waitFor(() => expect(answers).toHaveLength(1));
  expect(answers[0]?.threadKey).toMatch(/^thread-/);
});

it('a thread that exists stays open when its messages can’t be read back', async () => {
  await openForm({ prepareBank: (bank) => bank.onGet(LIST_MESSAGES).reply(503) });
  await send('Hej');
  await write('Er I der?');
  expect(screen.getByText('Hej')).toBeTruthy();
});

it('a text that the bank hasn’t taken returns at once, however slow the list of threads is', async () => {
  let isSilent = false;
  const prepareBank = (bank: Bank) => {
    bank
      .onPost(LIST_THREADS)
      .reply(() => (isSilent ? new Promise(() => undefined) : [200, { threads: [] }]));
    bank.onPost(CREATE_THREAD).reply(() => {
      isSilent = true;
      return [500];
    });
  };
  await openForm({ prepareBank }, openThreads);
  await send('Hej');
  await waitFor(async () => expect((await findField()).value).toBe('Hej'));
});
