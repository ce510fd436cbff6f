import { MutedSceneProcedures } from './MutedSceneProcedures';
import { SceneProcedures } from './SceneProcedures';

const payload = { account: '42' };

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
    MutedSceneProcedures.recurringTransferRecipientScene('To', payload),
    { title: 'To', payload },
  ],
  [
    'payload first',
    MutedSceneProcedures.selectScene(payload, 'Choose'),
    { title: 'Choose', payload },
  ],
])('%s', (_, config, expected) => {
  expect(config).toMatchObject(expected);
});

it('copies the parameters of scenes that callers go on changing', () => {
  expect(MutedSceneProcedures.datePickerScene(payload).payload).not.toBe(payload);
  expect(MutedSceneProcedures.receiverEdit(payload).payload).toBe(payload);
});
