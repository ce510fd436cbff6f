import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import type { AuthApi } from '~/api/auth/AuthApi';
import type { BiometricManager } from '~/api/auth/createBiometriManager';
import type { VyxApi } from '~/api/client/VyxApi';
import { assertExists } from '~/base/assertExists';
import { ApiProvider } from './ApiContext';
import { queryClient } from './queryClient';

export const VyxApiProvider = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <ApiProvider value={VyxApiProvider.assertApis().api}>{children}</ApiProvider>
  </QueryClientProvider>
);

// The clients of this run of the app. Start-up sets them before any screen is drawn, and anew when
// the app starts over.
VyxApiProvider.api = undefined as VyxApi | undefined;
VyxApiProvider.authApi = undefined as AuthApi | undefined;
VyxApiProvider.biometricManager = undefined as BiometricManager | undefined;
VyxApiProvider.accessTokenRenewer = undefined as (() => Promise<string>) | undefined;

VyxApiProvider.assertApis = () => ({
  api: assertExists(VyxApiProvider.api, 'No API provided'),
  authApi: assertExists(VyxApiProvider.authApi, 'No auth API provided'),
});

export const useApis = () => VyxApiProvider.assertApis();

export const useBiometricManager = () =>
  assertExists(VyxApiProvider.biometricManager, 'BiometricManager not initilized');

export const useAccessTokenRenewer = () =>
  assertExists(VyxApiProvider.accessTokenRenewer, 'Expected accessTokenRenewer to be defined');
