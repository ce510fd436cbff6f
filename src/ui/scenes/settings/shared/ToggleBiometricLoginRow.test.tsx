import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { BiometricAuthenticationSupport } from '~/api/auth/BiometricAuthenticationSupport';
import { LoginStrategyChoice } from '~/core/login/LoginStrategyChoice';
import { ToggleBiometricLoginRow } from './ToggleBiometricLoginRow';

it.each([
  ['on', LoginStrategyChoice.PIN],
  ['off', LoginStrategyChoice.BIOMETRICS],
])('biometrics that can’t be switched %s stay as they were', async (_, choice) => {
  const toggle = jest.fn().mockRejectedValue(new Error('The key store is locked'));
  render(
    <ToggleBiometricLoginRow
      toggleBiometricLoginText="Face"
      biometricAuthenticationSupport={BiometricAuthenticationSupport.FACE}
      loginStrategyChoice={choice}
      toggleBiometricLogin={toggle}
      reconciliationEnabled={false}
    />,
  );
  const isOn = () => screen.getByRole('switch').getAttribute('aria-checked') === 'true';
  const wasOn = isOn();
  fireEvent.click(screen.getByRole('switch'));
  expect(isOn()).toBe(!wasOn);
  await waitFor(() => expect(isOn()).toBe(wasOn));
  expect(toggle).toHaveBeenCalledWith(!wasOn);
});
