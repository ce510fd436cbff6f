import { MutedSceneProcedures } from './MutedSceneProcedures';
import { SceneProcedures } from './SceneProcedures';

const recipientPayload = { onSelectRecipient: () => undefined };
const options = { options: [] };
const date = { date: '2024-02-29' };

it.each([
  [
    'cards from the menu',
    SceneProcedures.paymentCardsOverviewScene(),
    { root: false, standardHeaderBackground: true },
  ],
  [
    'cards as an overlay',
    SceneProcedures.paymentCardsOverviewScene(true),
    { root: true, standardHeaderBackground: false },
  ],
  [
    'face recognition',
    SceneProcedures.activateBiometricScene('Face'),
    { titleId: 'sceneTitleFaceId' },
  ],
  ['no biometrics', SceneProcedures.activateBiometricScene('None'), { titleId: '' }],
  [
    'title first',
    MutedSceneProcedures.recurringTransferRecipientScene('To', recipientPayload),
    { title: 'To', payload: recipientPayload },
  ],
  [
    'payload first',
    MutedSceneProcedures.selectScene(options, 'Choose'),
    { title: 'Choose', payload: options },
  ],
])('%s', (_, config, expected) => {
  expect(config).toMatchObject(expected);
});

it('copies the parameters of scenes that callers go on changing', () => {
  expect(MutedSceneProcedures.datePickerScene(date).payload).not.toBe(date);
  expect(MutedSceneProcedures.selectScene(options).payload).toBe(options);
});
