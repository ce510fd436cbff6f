import { act, fireEvent, screen } from '@testing-library/react';
import { AuthStatusCode } from '~/api/auth/AuthApi';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { showAuthArea } from '~/app/testing/showAuthArea';
import { sleep } from '~/base/helpers/sleep';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const type = async (label: RegExp, value: string) =>
  fireEvent.change(await screen.findByLabelText(label), { target: { value } });

test.each([
  { isClosed: false, logins: 1 },
  { isClosed: true, logins: 0 },
])('nobody is logged in who has closed the form meanwhile: %j', async ({ isClosed, logins }) => {
  const { send, actions } = await showAuthArea();
  let answer = () => {};
  const reply = new Promise((resolve) => {
    answer = () => resolve({ code: AuthStatusCode.OK, message: 'code' });
  });
  Object.assign(VyxApiProvider.assertApis().authApi, { getAuthorizationCode: () => reply });
  await send(FeatureFlagsAction.setFlags({ SsnPinLogin: true }));
  press('Log ind pinkode');
  await type(/CPR-nummer/, '0101901234');
  await type(/Pinkode/, '1234');
  press('Log ind');
  if (isClosed) {
    press('Luk');
    await act(() => sleep(600));
  }
  answer();
  await act(() => sleep(100));
  // The code is exchanged once the app is covered.
  const { START_REQUEST } = GlobalActivityActions;
  expect(actions.filter((action) => action.type === START_REQUEST)).toHaveLength(logins);
});
